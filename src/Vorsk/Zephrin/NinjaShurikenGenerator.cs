/*
 * Hands out pooled shuriken that are already aimed and placed, and passes itself to each one so
 * that it can return here on arrival.
 */
namespace Zephrin;

/// <summary>The pool of shuriken.</summary>
public sealed class NinjaShurikenGenerator : FieldPool<ShurikenTargetDestroyer>
{
    public ShurikenTargetDestroyer InstanciateSuriken(SceneObject target, Vector2 startPosition)
    {
        var shuriken = Get();
        shuriken.SetTarget(target, this);
        shuriken.Transform.Position = startPosition;
        return shuriken;
    }

    public void DestroyShuriken(ShurikenTargetDestroyer shuriken) => Release(shuriken);
}
