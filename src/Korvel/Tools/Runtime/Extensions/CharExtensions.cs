namespace Tools;

public static class CharExtensions
{
    public static char ToUpper(this char character) => char.ToUpperInvariant(character);

    public static char ToLower(this char character) => char.ToLowerInvariant(character);

    /// <summary>True for a, e, i, o and u, but not y.</summary>
    public static bool IsVowel(this char character) => "aeiou".Contains(character.ToLower());

    public static bool IsConsonant(this char character) => char.IsLetter(character) && !character.IsVowel();
}
