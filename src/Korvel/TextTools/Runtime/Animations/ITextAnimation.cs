namespace TextTools;

/// <summary>How a part of a text moves.</summary>
public interface ITextAnimation
{
    /// <summary>How long it goes on after its part was typed; 0 or less is for ever.</summary>
    float DurationSec { get; }

    string Key { get; }

    /// <summary>Moves one corner of a character, which belongs to a part of the text from one character to another.</summary>
    void Animation(
        int vertexIndex, float time, int wordIndex, in TextCharacter character, Span<Vertex> vertices,
        int totalVisibleChars, ReadOnlySpan<TextCharacter> layout, int startAnimIndex, int endAnimIndex);
}
