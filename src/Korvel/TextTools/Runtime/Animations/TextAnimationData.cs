/*
 * Provides text effects that displace one vertex per call. An effect keeps no state between calls:
 * it computes from the time, the indices and the positions it is given, and writes back into the
 * same vertices. Scaling works around a centre, while shaking and waving add an offset to the
 * position they find, so offsets add up unless positions are reset between frames.
 */
namespace TextTools;

/// <summary>An animation that texts request by its key: &lt;anim=key&gt;...&lt;/anim&gt;.</summary>
public abstract class TextAnimationData : DataAsset, ITextAnimation
{
    [Authored] private string _key = "";
    [Authored] private float _durationSec;

    public virtual float DurationSec => _durationSec;

    /// <summary>The name of the asset, unless it has a key of its own.</summary>
    public virtual string Key => _key.Length > 0 ? _key : Name;

    public abstract void Animation(
        int vertexIndex, float time, int wordIndex, in TextCharacter character, Span<Vertex> vertices,
        int totalVisibleChars, ReadOnlySpan<TextCharacter> layout, int startAnimIndex, int endAnimIndex);
}

/// <summary>Scales the text up and down, as a whole or per character.</summary>
public sealed class ScaleTextAnimation : TextAnimationData
{
    [Authored] private float _minScale = 2;
    [Authored] private float _maxScale = 2;
    [Authored] private float _frequency = 2;
    [Authored] private bool _perCharacter;

    public override void Animation(
        int vertexIndex, float time, int wordIndex, in TextCharacter character, Span<Vertex> vertices,
        int totalVisibleChars, ReadOnlySpan<TextCharacter> layout, int startAnimIndex, int endAnimIndex)
    {
        // Per character, the character is both first and last; otherwise the outermost visible
        // characters of the span set a common centre.
        var first = _perCharacter ? character : layout.GetClosestVisibleCharacter(startAnimIndex, after: true);
        var last = _perCharacter ? character : layout.GetClosestVisibleCharacter(endAnimIndex, after: false);
        var center = (vertices[first.FirstVertex].Position + vertices[last.FirstVertex + 2].Position) / 2;
        // The absolute sine runs between 0 and 1, so the scale starts at _minScale and swings to
        // _maxScale and back. With limits 1 and 2, a sine of -0.5 gives 1.5.
        var scale = float.Lerp(_minScale, _maxScale, MathF.Abs(MathF.Sin(_frequency * time)));
        ref var position = ref vertices[vertexIndex].Position;
        position = center + (position - center) * scale;
    }
}

/// <summary>Shakes the text, per character or per word.</summary>
public sealed class ShakeTextAnimation : TextAnimationData
{
    [Authored] private float _scale = 10;
    [Authored] private float _frequency = 15;
    [Authored] private bool _perWord;

    public override void Animation(
        int vertexIndex, float time, int wordIndex, in TextCharacter character, Span<Vertex> vertices,
        int totalVisibleChars, ReadOnlySpan<TextCharacter> layout, int startAnimIndex, int endAnimIndex)
    {
        // Vertices of one word or character share this value and so move together without
        // distortion. Word 1 at time 0 reads the noise that word 0 reaches at time 1.
        var at = _frequency * ((_perWord ? wordIndex : character.FirstVertex) + time);
        // Subtracting 0.5 centres noise that runs from 0 to 1, so a _scale of 10 moves each axis
        // by at most 5. The second coordinate, 0 or 1000, lets x and y differ.
        vertices[vertexIndex].Position += new Vector2(Noise.At(at, 0) - 0.5f, Noise.At(at, 1000) - 0.5f) * _scale;
    }
}

/// <summary>Moves the text in a vertical or horizontal wave.</summary>
public sealed class WaveTextAnimation : TextAnimationData
{
    [Authored] private float _frequency = 5;
    [Authored] private float _amplitude = 10;
    [Authored] private float _effectZone = 100;
    [Authored] private bool _isX = true;
    [Authored] private bool _isY = true;
    [Authored] private bool _byWord;
    [Authored] private bool _perCharacter;

    public override void Animation(
        int vertexIndex, float time, int wordIndex, in TextCharacter character, Span<Vertex> vertices,
        int totalVisibleChars, ReadOnlySpan<TextCharacter> layout, int startAnimIndex, int endAnimIndex)
    {
        ref var position = ref vertices[vertexIndex].Position;
        // Vertices with equal phase move together: a whole word, a whole character, or those at
        // the same x, which bends the letters. _byWord wins if both flags are set.
        var phase = _byWord ? wordIndex * MathF.PI : _perCharacter ? character.VisibleIndex() * MathF.PI : position.X;
        // A larger _effectZone stretches the wave: by position, 100 gives a wavelength of 2π ·
        // 100, about 628 units.
        var wave = _amplitude * MathF.Sin(phase / _effectZone + _frequency * time);
        // Both axes get the same offset, so with both flags set the text moves diagonally.
        position += new Vector2(_isX ? wave : 0, _isY ? wave : 0);
    }
}
