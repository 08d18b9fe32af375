/*
 * Turns the typing events of ZephrinEvents into shuriken. A match goes to the nearest untargeted
 * kunai with that spelling, a failure to a random decoy, and both end in ThrowShuriken, which
 * needs a NinjaShurikenGenerator above this object.
 */
using Tools;

namespace Zephrin;

/// <summary>Throws a shuriken at the nearest kunai whose romaji was typed, and at a decoy after a wrong input.</summary>
public sealed class NinjaShurikenThrower : Component
{
    [Authored] private KunaiCollectionReactiveDataHolder _currentKana = null!;
    [Authored] private SceneObject[] _randomTargets = [];

    public void ThrowShurikensToTargets(string romanji)
    {
        var nearest = _currentKana.Value
            .Where(kunai => !kunai.IsTargeted && (kunai.Romanji == romanji || kunai.SecondaryRomanji == romanji))
            .MinBy(kunai => Vector2.Distance(kunai.Transform.Position, Transform.Position));
        if (nearest == null)
            return;

        // Marked before the throw, so that the next match skips it: with two "ka" kunai on the
        // field, typing "ka" twice sends one shuriken to each.
        nearest.SetIsTargeted();
        ThrowShuriken(nearest.Object);
    }

    public void OnInputFailed()
    {
        if (_randomTargets.PickOneRandomElement() is { } decoy)
            ThrowShuriken(decoy);
    }

    public void ThrowShuriken(SceneObject target)
    {
        this.GetAbove<NinjaShurikenGenerator>()!.InstanciateSuriken(target, Transform.Position);
        this.GetAbove<UITools.HopAnimator>()?.Animate();
    }

    protected override void OnStarted()
    {
        ZephrinEvents.Instance.InputSuccededObservable.Subscribe(match => ThrowShurikensToTargets(match.Romaji)).AddTo(this);
        ZephrinEvents.Instance.InputFailedObservable.Subscribe(_ => OnInputFailed()).AddTo(this);
    }
}
