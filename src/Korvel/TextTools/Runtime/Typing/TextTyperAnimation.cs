/*
 * Computes how a typed character looks at one moment of its appearance. TypedPage calls Animation
 * for each visible character in every frame, after the mesh was restored, so the changes start
 * from the laid-out vertices and don't pile up. The settings here also time the page.
 */
namespace TextTools;

/// <summary>An authored animation for typed characters.</summary>
public abstract class TextTyperAnimation : DataAsset, ITextTyperAnimation
{
    /// <summary>
    /// Counted in character delays: with 3 and a delay of 0.05 s, a character takes 0.15 s to
    /// appear.
    /// </summary>
    [Authored] private float _characterAnimationDurationMultiplier = 3;
    [Authored] private float _pauseDurationSec = 1;

    public float PauseDurationSec => _pauseDurationSec;

    public float CharacterAnimationDurationMultiplier => _characterAnimationDurationMultiplier;

    public abstract void Animation(int visibleIndex, int currentVisibleCharacters, float t, Span<Vertex> vertices, in TextCharacter character);
}

/// <summary>Characters fade in while they drop into their place, and may grow meanwhile.</summary>
public sealed class StandardTextTyperAnimation : TextTyperAnimation
{
    /// <summary>The height of the drop, relative to the character's size.</summary>
    [Authored] private float _offsetScale = 0.1f;
    [Authored] private bool _animatedScale;

    public override void Animation(int visibleIndex, int currentVisibleCharacters, float t, Span<Vertex> vertices, in TextCharacter character)
    {
        var first = character.FirstVertex;
        if (currentVisibleCharacters < visibleIndex)
        {
            vertices.Fade(first, 0);
            return;
        }

        // A quarter turn: alpha rises from 0 to 1 while the height falls from 1 to 0. At t = 0.5
        // both are about 0.71.
        var (shown, above) = MathF.SinCos(t * MathF.PI / 2);
        vertices.Fade(first, shown);

        var center = (vertices[first].Position + vertices[first + 2].Position) / 2;
        var scale = _animatedScale ? t : 1;
        var drop = new Vector2(0, above * _offsetScale * character.Size);
        foreach (ref var vertex in vertices.Slice(first, 4))
            vertex.Position = center + (vertex.Position - center) * scale + drop;
    }
}
