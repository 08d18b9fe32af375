using SceneTools;

/// <summary>Updates the current location and prefecture when the scene changes.</summary>
public sealed class CurrentLocationSetter : Component
{
    [Authored] private SceneTagSaveData _sceneSaveData = null!;
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;
    [Authored] private PrefectureDataReactiveDataHolder _currentPrefecture = null!;
    [Authored] private LocationDataList _allLocations = null!;

    protected override void OnStarted() => _sceneSaveData.SceneTagProperty.Subscribe(Follow).AddTo(this);

    /// <summary>Menus and cut-scenes belong to no location, so the last one is kept.</summary>
    private void Follow(string sceneTag)
    {
        if (_allLocations.GetLocationFromSceneTag(sceneTag) is not { } location)
            return;

        _currentLocation.SetValue(location);
        _currentPrefecture.SetValue(location.Prefecture);
    }
}
