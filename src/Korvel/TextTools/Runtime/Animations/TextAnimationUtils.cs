using System.Text.RegularExpressions;

namespace TextTools;

/// <summary>A part of a text, by its first and last character, and how it moves.</summary>
public readonly record struct TextAnimationPositionInfo(int FirstCharIndex, int LastCharIndex, TextAnimationData Animation);

/// <summary>Reads the tags for pauses and motions, and takes them out.</summary>
public static class TextAnimationUtils
{
    public const string AnimRegexpPattern = @"<anim=([^\s>]+)>(.*?)<\/anim>";

    /// <summary>The parts that move, in the order of the text; those with an unknown key are left out.</summary>
    public static List<TextAnimationPositionInfo> GetAnimationInfo(string text, TextAnimationLibrary library)
    {
        var found = new List<TextAnimationPositionInfo>();
        foreach (Match match in Regex.Matches(text, AnimRegexpPattern))
        {
            if (library.Get(match.Groups[1].Value) is not { } animation)
                continue;

            // The part may begin with another tag, so its first character is the one after the last before it.
            var part = match.Groups[2];
            var first = TextUtils.GetVisibleCharacterIndex(text, part.Index - 1, keepMinusOneIfNotFound: true, includeSpace: true) + 1;
            var last = TextUtils.GetVisibleCharacterIndex(text, part.Index + part.Length - 1, keepMinusOneIfNotFound: false, includeSpace: true);
            found.Add(new TextAnimationPositionInfo(first, last, animation));
        }

        return found;
    }

    public static string RemoveAnimationBalises(string text) =>
        Regex.Replace(text.Replace(Balises.Pause, ""), AnimRegexpPattern, "$2");

    /// <summary>
    /// For each pause the number of the visible character before it, moved by the correction. What lies before the first
    /// character of the page is left out, and neighbouring pauses are one.
    /// </summary>
    public static HashSet<int> GetPausePositionsIndexes(string text, int correction)
    {
        var found = new HashSet<int>();
        for (var at = text.IndexOf(Balises.Pause, StringComparison.Ordinal); at >= 0;
            at = text.IndexOf(Balises.Pause, at + Balises.Pause.Length, StringComparison.Ordinal))
        {
            var index = TextUtils.GetVisibleCharacterIndex(text, at, keepMinusOneIfNotFound: true, includeSpace: false) + correction;
            if (index >= 0)
                found.Add(index);
        }

        return found;
    }
}
