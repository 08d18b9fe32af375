using System.Text.RegularExpressions;

namespace TextTools;

/// <summary>A span of text, by its first and last character, and its animation.</summary>
public readonly record struct TextAnimationPositionInfo(int FirstCharIndex, int LastCharIndex, TextAnimationData Animation);

/// <summary>Parses and strips the pause and animation tags.</summary>
public static class TextAnimationUtils
{
    public const string AnimRegexpPattern = @"<anim=([^\s>]+)>(.*?)<\/anim>";

    /// <summary>The animated spans in text order; those with an unknown key are left out.</summary>
    public static List<TextAnimationPositionInfo> GetAnimationInfo(string text, TextAnimationLibrary library)
    {
        var found = new List<TextAnimationPositionInfo>();
        foreach (Match match in Regex.Matches(text, AnimRegexpPattern))
        {
            if (library.Get(match.Groups[1].Value) is not { } animation)
                continue;

            // The span may begin with another tag, so find the last visible character before it and add one.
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
    /// For each pause, the index of the visible character before it, offset by <paramref name="correction"/>. Pauses before the
    /// page's first character are left out, and adjacent pauses count as one.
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
