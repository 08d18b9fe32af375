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
        OnPrefabInstantiated(appeared);
        After.Seconds(_apparitionDuration).Subscribe(_ => _pool.Release(appeared)).AddToEnabled(this);
    }
}

/// <summary>Chooses a text each time that one is needed.</summary>
public interface IStringSelector
{
    string? SelectString();
}

/// <summary>Spawns texts chosen by the <see cref="IStringSelector"/> on its object.</summary>
public sealed class StringVanishingInstantier : PrefabVanishingInstantier
{
    private IStringSelector _selector = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _selector = this.Get<IStringSelector>()!;
    }

    protected override void OnPrefabInstantiated(SceneObject obj) =>
        obj.GetBelow<ReactiveStringDataContainer>(includeInactive: true)?.SetValue(_selector.SelectString());
}

public sealed class RandomStringSelectorFromArray : Component, IStringSelector
{
    [Authored] private StringArrayDataHolder _data = null!;

    public string? SelectString() => _data.Value.PickOneRandomElement();
}
