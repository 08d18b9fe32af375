namespace TextTools;

public static class CharInfoExtensions
{
    /// <summary>The character's index among those that are drawn.</summary>
    public static int VisibleIndex(this in TextCharacter character) => character.FirstVertex / 4;

    /// <summary>Counts a space as visible too.</summary>
    public static bool IsTrullyVisible(this in TextCharacter character) => character.Code == ' ' || character.IsVisible;
}
