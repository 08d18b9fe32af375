using UIFlow;

/// <summary>Selects the player's location when the map opens, and shows its prefecture, or the country if that has no map.</summary>
public sealed class MapCurrentPrefectureAutoOpener : Component
{
    [Authored] private UIScreen _prefectureViewScreen = null!;
    [Authored] private UIScreen _japanViewScreen = null!;
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;
    [Authored] private LocationDataReactiveDataHolder _selectedLocation = null!;
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;

    public void InitSelectionWithCurrentLocation()
    {
        _selectedLocation.SetValue(_currentLocation.Value, forceNotify: true);
        _selectedPrefecture.SetValue(_currentLocation.Value?.Prefecture, forceNotify: true);
    }

    // A frame later, because the stack is still notifying about the screen that this one replaces.
    protected override void OnEnabled() => After.Frames(1).Subscribe(_ =>
    {
        InitSelectionWithCurrentLocation();
        (_selectedPrefecture.Value is { HasMap: true } ? _prefectureViewScreen : _japanViewScreen).OpenWithReplace();
    }).AddToEnabled(this);
}
