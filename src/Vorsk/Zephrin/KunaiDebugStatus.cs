using Tools;

namespace Zephrin;

/// <summary>For developers: logs the kunai on the field whenever their number changes.</summary>
public sealed class KunaiDebugStatus : Component
{
    [Authored] private KunaiCollectionReactiveDataHolder _currentKunai = null!;

    protected override void OnStarted() => _currentKunai.Value.ReactiveCount
        .DelayFrames(1)
        .Subscribe(_ => DevLog.Log("[Debug] Kunai: " + string.Join(',', _currentKunai.Value.Select(Describe))))
        .AddTo(this);

    private static string Describe(KunaiHandler kunai) => $"{kunai.Kana} ({(kunai.IsTargeted ? 'T' : 'F')},{(kunai.IsRunning ? 'T' : 'F')})";
}
