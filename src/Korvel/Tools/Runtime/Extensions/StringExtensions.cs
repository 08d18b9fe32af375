using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Tools;

public static partial class StringExtensions
{
    private const string ZeroWidthSpace = "\u200B";

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? str) => string.IsNullOrEmpty(str);

    public static char GetLastChar(this string str) => str[^1];

    public static string AppendSpace(this string str) => str + " ";

    public static string RemoveZeroWidthSpace(this string str) => str.Replace(ZeroWidthSpace, "");

    /// <summary>True with any character other than a plain letter, a digit or white space.</summary>
    public static bool ContainsAtLeastOneSpecialCharacter([NotNullWhen(true)] this string? input) =>
        !input.IsNullOrEmpty() && SpecialCharacter().IsMatch(input);

    public static bool IsEmailAddress([NotNullWhen(true)] this string? email) => !email.IsNullOrEmpty() && EmailAddress().IsMatch(email);

    [return: NotNullIfNotNull(nameof(input))]
    public static string? RemoveContentInBrackets(this string? input) => input.IsNullOrEmpty() ? input : Brackets().Replace(input, "");

    /// <summary>The text without tags such as "&lt;b&gt;".</summary>
    public static string WithoutBBCode(this string str) => AngleTag().Replace(str, "");

    /// <summary>Unlike the generic ContainsAnyInRange, this allocates nothing before the runtime has optimised it.</summary>
    public static bool HasAnyBetween(this string text, int first, int last)
    {
        foreach (var character in text)
            if (character >= first && character <= last)
                return true;

        return false;
    }

    /// <summary>Removes "[tag]", "[/tag]" and what stands between them.</summary>
    public static string WithoutTextInBrakets(this string str, string tag) =>
        str.Contains('[') ? Regex.Replace(str, $@"\[{tag}\].+?\[\/{tag}\]", "") : str;

    /// <summary>Removes "[tag]" and "[/tag]" only.</summary>
    public static string WithoutBrakets(this string str, string tag) => Regex.Replace(str, $@"\[{tag}\]|\[\/{tag}\]", "");

    public static string BetweenBrakets(this string str, string bracketTag) => $"[{bracketTag}]{str}[/{bracketTag}]";

    /// <summary>Replaces each old text by its new one, pair after pair.</summary>
    [return: NotNullIfNotNull(nameof(str))]
    public static string? Replace(this string? str, IEnumerable<(string Old, string New)> values)
    {
        if (str.IsNullOrEmpty())
            return str;

        foreach (var (old, @new) in values)
            if (old.Length > 0)
                str = str.Replace(old, @new);
        return str;
    }

    public static string ToEscapeURL(this string url) => Uri.EscapeDataString(url);

    /// <summary>The characters in random order.</summary>
    public static string Shuffle(this string input)
    {
        var characters = input.ToCharArray();
        characters.Shuffle();
        return new string(characters);
    }

    [GeneratedRegex(@"[^a-zA-Z0-9\s]")]
    private static partial Regex SpecialCharacter();

    [GeneratedRegex(@"^[^\s@]+@[^\s@]+\.[^\s@]+$")]
    private static partial Regex EmailAddress();

    [GeneratedRegex(@"\[[^\]]*\]")]
    private static partial Regex Brackets();

    [GeneratedRegex("<[^>]*>")]
    internal static partial Regex AngleTag();
}
