namespace TextTools;

/// <summary>How the characters of a typed text appear.</summary>
public interface ITextTyperAnimation
{
    /// <summary>The length of a pause in a text, in seconds.</summary>
    float PauseDurationSec { get; }

    /// <summary>How long one character takes to appear, as a multiple of the delay between characters.</summary>
    float CharacterAnimationDurationMultiplier { get; }

    /// <summary>
    /// Moves and colours the four vertices of a character, starting from their laid-out state. <paramref name="t"/> is its
    /// progress from 0 to 1; it is revealed once <paramref name="visibleIndex"/> is not above
    /// <paramref name="currentVisibleCharacters"/>.
    /// </summary>
    void Animation(int visibleIndex, int currentVisibleCharacters, float t, Span<Vertex> vertices, in TextCharacter character);
}

/// <summary>Shows each character without animation. Used when text animations are disabled.</summary>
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
