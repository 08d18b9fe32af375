using Japanese;
using Minigames;

namespace Zephrin;

/// <summary>A flying knife with one kana.</summary>
public sealed class KunaiHandler : Component
{
    [Authored] private MinigameEvents _events = null!;

    private readonly Subject<Unit> _onThrown = new();
    private readonly Subject<Unit> _onDestroyed = new();
    private KanaDataContainer? _kanaData;
    private KanaKunaiGenerator _generator = null!;

    public KanaDataContainer KanaData => _kanaData ??= this.Get<KanaDataContainer>()!;

    public string? Kana => KanaData.Value?.Value;

    public string Romanji => KanaData.Value?.GetRomanji() ?? "";

    /// <summary>Empty when there is only one spelling.</summary>
    public string SecondaryRomanji => KanaData.Value?.GetSecondaryRomanji() ?? "";

    /// <summary>True while a shuriken is on its way to it.</summary>
    public bool IsTargeted { get; private set; }

    /// <summary>True while it waits at the limit in zen mode.</summary>
    public bool IsHeld { get; set; }

    /// <summary>True when it is about to reach the limit.</summary>
    public bool IsNearLimit { get; set; }

    /// <summary>Milliseconds since its ninja began to throw.</summary>
    public long SpawnTime { get; private set; }

    /// <summary>Emits each time it leaves the pool with a kana.</summary>
    public Observable<Unit> OnThrown => _onThrown;

    public Observable<Unit> OnHit => _onDestroyed;

    public void Init(string kana, KanaKunaiGenerator generator, long spawnTime)
    {
        (_generator, SpawnTime, IsTargeted, IsHeld, IsNearLimit) = (generator, spawnTime, false, false, false);
        KanaData.SetValue(new Kana(kana));
        _onThrown.OnNext(Unit.Default);
    }

    public void SetIsTargeted() => IsTargeted = true;

    /// <summary>Called when a shuriken hits it, which counts as a success.</summary>
    public void DestroySelf()
    {
        IsTargeted = false;
        _generator.Release(this);
        _events.NotifySuccess();
        _onDestroyed.OnNext(Unit.Default);
    }
}
