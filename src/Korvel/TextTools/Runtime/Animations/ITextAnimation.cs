namespace TextTools;

/// <summary>An animation applied to a span of text.</summary>
public interface ITextAnimation
{
    /// <summary>How long it continues after its span was typed; 0 or less means forever.</summary>
    float DurationSec { get; }

    string Key { get; }

    /// <summary>Moves one vertex of a character in the span from <paramref name="startAnimIndex"/> to <paramref name="endAnimIndex"/>.</summary>
    void Animation(
        int vertexIndex, float time, int wordIndex, in TextCharacter character, Span<Vertex> vertices,
        int totalVisibleChars, ReadOnlySpan<TextCharacter> layout, int startAnimIndex, int endAnimIndex);
}
