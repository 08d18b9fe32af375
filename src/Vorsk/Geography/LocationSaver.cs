/// <summary>Saves each location that the player enters.</summary>
public sealed class LocationSaver : Component
{
    [Authored] private LocationSaveDataHolder _savedData = null!;
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;

    protected override void OnStarted() => _currentLocation.Property.Subscribe(location =>
    {
        // Null means there is no location to record. Entering a known location again writes no
        // save, because Unlock returns early for it.
        if (location != null)
            _savedData.Unlock(location, save: true);
    }).AddTo(this);
}
