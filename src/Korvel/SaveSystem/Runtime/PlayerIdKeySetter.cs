using Analytics;

namespace SaveSystem;

/// <summary>Attaches the slot's player id to error reports.</summary>
public sealed class PlayerIdKeySetter : Component
{
    [Authored] private PlayerIdSavedData _savedData = null!;

    public void RefreshKey() => AnalyticsManager.CurrentPlatform.SetCustomKey("PlayerId", _savedData.Id);

    protected override void OnStarted() => _savedData.OnDataLoaded.Subscribe(_ => RefreshKey()).AddTo(this);
}
