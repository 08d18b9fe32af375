/*
 * Takes the player to the selected location or prefecture after a confirmation. A subclass's
 * ClickAction works out the name, the location and the spawn point, ShowConfirmation opens the
 * popup, and its confirm action runs GoTo with the SceneTeleporter of the same object. The
 * subclasses also watch their selection, to hide the button at the player's own place and to
 * handle focus.
 */
using Carriers;
using Popups;
using SceneTools;
using Tools;
using UIFlow;
using UITools;

/// <summary>
/// Asks for confirmation, then closes all screens and takes the player to the selected place, without the carrier that they ride.
/// </summary>
public abstract class TravelButton : BasicButton
{
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;
    [Authored] private PassengerCarrierSavedDataHolder _carrierSavedData = null!;
    [Authored] private UIScreenStack _screenStack = null!;
    [Authored] private PopupBlueprint _confirmationPopup = null!;
    [Authored] private GameText _confirmationText = null!;
    [Authored] private GameText _yes = null!;
    [Authored] private GameText _no = null!;
    [Authored] private Sprite? _travelIcon;

    protected LocationData? CurrentLocation => _currentLocation.Value;

    /// <summary>
    /// The scene and spawn point are fixed when the popup opens, so a later change of selection
    /// does not redirect the trip.
    /// </summary>
    protected void ShowConfirmation(string name, LocationData? location, int spawnPoint)
    {
        // A missing location or main scene ends the click without a popup.
        if (location?.GetMainScene() is not { } scene)
            return;

        PopupManager.Instance.Create(_confirmationPopup)
            .SetDescription(_confirmationText.Replace("#VALUE", name))
            .SetConfirmationButtonText(_yes)
            .SetCancelButtonText(_no)
            .SetConfirmAction(() => GoTo(scene, spawnPoint))
            .SetImage(_travelIcon)
            .Show();
    }

    /// <summary>
    /// Runs on confirmation alone, so cancelling keeps the screens and the carrier data. The
    /// destination has to be set before LoadScene, which takes no arguments and relies on it.
    /// </summary>
    private void GoTo(IScene scene, int spawnPoint)
    {
        var teleporter = this.Get<SceneTeleporter>()!;
        teleporter.OverrideScene(scene, spawnPoint);
        _screenStack.CloseAll();
        teleporter.LoadScene();
        _carrierSavedData.Clear();
    }
}

public sealed class TravelToLocationButton : TravelButton
{
    [Authored] private LocationDataReactiveDataHolder _selectedLocation = null!;
    [Authored] private bool _hideIfSelectedIsCurrentOne;

    public override void ClickAction()
    {
        if (_selectedLocation.Value is { } location)
            ShowConfirmation(location.GetLocationName(allowSuffix: true), location, location.SpawnPointValue);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // The current location is read when the selection notifies; a change of the current
        // location alone does not update the button.
        if (_hideIfSelectedIsCurrentOne)
            _selectedLocation.Property.Subscribe(location => Object.SetActive(location != CurrentLocation)).AddTo(this);
        TakeFocusAfter(_selectedLocation.Property);
    }
}

public sealed class TravelToPrefectureButton : TravelButton
{
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;
    [Authored] private LocationSaveDataHolder _locationSaveData = null!;
    [Authored] private bool _hideIfSelectedPrefectureIsCurrentOne;

    public override void ClickAction()
    {
        // Without a selected prefecture, or a default location in it, the click does nothing.
        if (_selectedPrefecture.Value is not { } prefecture || prefecture.GetDefaultLocation(_locationSaveData) is not { } location)
            return;

        // The prefecture's own spawn point belongs to its main location, so it is used just when
        // that is the destination. If the main location has point 4 there, the player arrives at
        // 4; with no such point, or at another location, the location's own value applies.
        var spawnPoint = location == prefecture.MainLocation ? prefecture.MainLocationSpawnPoint?.SpawnPointValue : null;
        ShowConfirmation(prefecture.GetPrefectureNameText(withIndex: false, withoutStyle: true), location, spawnPoint ?? location.SpawnPointValue);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // With no current location there is nothing to compare, so the button stays visible, and
        // the test also guards the access to Prefecture.
        if (_hideIfSelectedPrefectureIsCurrentOne)
            _selectedPrefecture.Property.Subscribe(prefecture => Object.SetActive(CurrentLocation == null || prefecture != CurrentLocation.Prefecture)).AddTo(this);
        TakeFocusAfter(_selectedPrefecture.Property);
    }
}
