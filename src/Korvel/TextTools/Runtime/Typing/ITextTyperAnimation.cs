namespace TextTools;

/// <summary>How the characters of a typed text appear.</summary>
public interface ITextTyperAnimation
{
    /// <summary>The length of a pause in a text, in seconds.</summary>
    float PauseDurationSec { get; }

    /// <summary>How long one character takes to appear, in delays between two characters.</summary>
    float CharacterAnimationDurationMultiplier { get; }

    /// <summary>
    /// Moves and colours the four corners of a character that stand at their places. Its appearing has come as far
    /// as t says, from 0 to 1; a character is due when its number is not above that of the revealed ones.
    /// </summary>
    void Animation(int visibleIndex, int currentVisibleCharacters, float t, Span<Vertex> vertices, in TextCharacter character);
}

/// <summary>Shows characters at once, for players who want letters to stand still.</summary>
public sealed class DefaultTextTyperAnimation : ITextTyperAnimation
{
    public float PauseDurationSec => 1;

    public float CharacterAnimationDurationMultiplier => 1;

    public void Animation(int visibleIndex, int currentVisibleCharacters, float t, Span<Vertex> vertices, in TextCharacter character)
    {
        if (currentVisibleCharacters < visibleIndex)
            vertices.Fade(character.FirstVertex, 0);
    }
}
