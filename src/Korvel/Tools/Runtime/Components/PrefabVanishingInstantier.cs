/*
 * Runs a repeating timer while enabled; each tick takes an object from the PrefabBasedPoolHandler
 * found on creation, places it and schedules its return. Enabling and disabling both empty the
 * scene of active copies.
 */
namespace Tools;

/// <summary>Spawns pooled objects at random positions around the pool's container, and removes them after a while.</summary>
public class PrefabVanishingInstantier : Component
{
    [Authored] private float _apparitionRate = 5;
    [Authored] private float _apparitionDuration = 10;
    [Authored] private float _randomXPositionDelta = 1.5f;
    [Authored] private float _randomYPositionDelta = 1.5f;
    [Authored] private float _firstDelaySec;

    private PrefabBasedPoolHandler _pool = null!;

    protected override void OnCreated() => _pool = this.Get<PrefabBasedPoolHandler>()!;

    protected override void OnEnabled()
    {
        _pool.ReleaseActiveElements();
        // The first object appears after the first delay, the next ones at the fixed interval.
        Observable.Timer(TimeSpan.FromSeconds(_firstDelaySec), TimeSpan.FromSeconds(_apparitionRate))
            .Subscribe(_ => SpawnOneRandomKanji())
            .AddToEnabled(this);
    }

    protected override void OnDisabled() => _pool.ReleaseActiveElements();

    /// <summary>Called for each spawned object.</summary>
    protected virtual void OnPrefabInstantiated(SceneObject obj) { }

    private void SpawnOneRandomKanji()
    {
        var appeared = _pool.Get();
        appeared.Transform.LocalPosition = new Vector2(
            Chance.Between(-_randomXPositionDelta, _randomXPositionDelta), Chance.Between(-_randomYPositionDelta, _randomYPositionDelta));
        // Runs after placement, and also for reused copies, so an override must reset what an
        // earlier use changed.
        OnPrefabInstantiated(appeared);
        // With the defaults, an object lives 10 seconds and a new one comes every 5, so about two
        // are visible at once.
        After.Seconds(_apparitionDuration).Subscribe(_ => _pool.Release(appeared)).AddToEnabled(this);
    }
}
