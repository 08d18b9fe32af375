using System.Text;

namespace TextTools;

public static class TextUtils
{
    /// <summary>The player's answer with every wrong or missing character marked, compared position by position.</summary>
    public static string FormatWrongAnswer(string input, string correct, Color wrongColor, char missingChar)
    {
        var marked = new StringBuilder();
        for (var i = 0; i < Math.Max(input.Length, correct.Length); i++)
        {
            if (i < input.Length && i < correct.Length && input[i] == correct[i])
                marked.Append(input[i]);
            else
                marked.Append((i < input.Length ? input[i] : missingChar).ToString().Color(wrongColor));
        }

        return marked.ToString();
    }

    /// <summary>
    /// The visible-character index of the last visible character at or before <paramref name="index"/> in a text with tags. If
    /// there is none, the result is -1 with <paramref name="keepMinusOneIfNotFound"/>, otherwise 0.
    /// </summary>
    public static int GetVisibleCharacterIndex(string text, int index, bool keepMinusOneIfNotFound, bool includeSpace)
    {
        var (visible, inTag) = (-1, false);
        for (var i = 0; i <= index; i++)
        {
            if (text[i] == '<')
                inTag = true;
            else if (text[i] == '>')
                inTag = false;
            else if (inTag ? i + 6 < index && text.AsSpan(i).StartsWith("sprite") : includeSpace || text[i] != ' ')
                visible++;
        }

        return keepMinusOneIfNotFound ? visible : Math.Max(visible, 0);
    }
}
