/*
 * Covers the flight of a shuriken from throw to hit. The thrower listens to ZephrinEvents, picks a
 * kunai or a decoy and asks the generator above it for a pooled shuriken, which receives its
 * target and its pool in the same call. While the game is being played the shuriken follows that
 * target, then releases itself and lets the target react through whichever component it has.
 */
using Minigames;
using Tools;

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

/// <summary>Throws a shuriken at the nearest kunai whose romaji was typed, and at a decoy after a wrong input.</summary>
public sealed class NinjaShurikenThrower : Component
{
    [Authored] private KunaiCollectionReactiveDataHolder _currentKana = null!;
    [Authored] private SceneObject[] _randomTargets = [];

    public void ThrowShurikensToTargets(string romanji)
    {
        // MinBy gives null when no kunai passes the filter, and then nothing is thrown.
        var nearest = _currentKana.Value
            .Where(kunai => !kunai.IsTargeted && (kunai.Romanji == romanji || kunai.SecondaryRomanji == romanji))
            .MinBy(kunai => Vector2.Distance(kunai.Transform.Position, Transform.Position));
        if (nearest == null)
            return;

        // The flag has to be set while the shuriken is still in flight, or a second match would
        // choose the same kunai again.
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

/// <summary>A shuriken: it follows its target until it arrives, destroys a kunai and shakes a decoy.</summary>
public sealed class ShurikenTargetDestroyer : MinigameComponent
{
    [Authored] private ZephrinConfig _config = null!;

    private SceneObject _target = null!;
    private NinjaShurikenGenerator _generator = null!;

    public void SetTarget(SceneObject target, NinjaShurikenGenerator generator) => (_target, _generator) = (target, generator);

    protected override void OnUpdate()
    {
        if (!IsPlaying)
            return;

        // The target is read anew on each update because kunai move, and is converted to the space
        // of the shuriken's parent, in which LocalPosition is measured.
        var way = Transform.Parent!.FromWorld(_target.Transform.Position) - Transform.LocalPosition;
        var step = _config.SurikenSpeed * ZephrinConfig.UnitSize * Time.Delta;
        // A way no longer than one step counts as arrival, so the shuriken doesn't overshoot and
        // Normalize isn't given a zero vector. At speed 5 and a frame of 0.02 s, a step is 5 * 64
        // * 0.02 = 6.4.
        if (way.Length() > step)
        {
            Transform.LocalPosition += Vector2.Normalize(way) * step;
            return;
        }

        _generator.DestroyShuriken(this);
        _target.Get<KunaiHandler>()?.DestroySelf();
        _target.Get<UITools.ShakingAnimator>()?.Animate();
    }
}
