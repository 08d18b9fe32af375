/*
 * Turns the location in the square's LocationDataContainer into the model that its ModelContainer
 * displays. While the square is enabled, a new location goes through Show to GenerateViewModel,
 * which returns null, a locked model or a selectable one. A click on a selectable square writes to
 * the shared selected-location holder, and this component reads the same holder back to decide
 * whether keys start here.
 */
using Tools;
using Tooltips;

/// <summary>Sets the model of a map square: a selectable location, or a lock with a tooltip.</summary>
public sealed class LocationOnMapViewModelSetter : Component
{
    /// <summary>Smaller squares get a wider area for clicks.</summary>
    private const int EasySize = 3;

    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private Optional<int> _tooltipOffset;
    [Authored] private GameText _lockText = null!;
    [Authored] private Sprite _lockIcon = null!;
    [Authored] private GameText _devText = null!;
    [Authored] private Sprite _developmentIcon = null!;
    [Authored] private LocationSaveDataHolder _locationSavedData = null!;
    [Authored] private LocationDataReactiveDataHolder _selectedLocation = null!;
    /// <summary>Shows the name, except that of a locked place.</summary>
    [Authored] private SceneObject _namePlate = null!;

    protected override void OnEnabled()
    {
        var location = this.Get<LocationDataContainer>()!.Property;
        location.Subscribe(Show).AddToEnabled(this);
        // Keys and gamepad begin on the selected location.
        location.CombineLatest(_selectedLocation.Property, static (own, selected) => own == selected)
            .Subscribe(isSelected => this.Get<Button>()!.KeyReach = isSelected ? KeyReach.First : KeyReach.Full)
            .AddToEnabled(this);
    }

    private void Show(LocationData? location)
    {
        var model = GenerateViewModel(location);
        this.Get<ModelContainer>()!.SetValue(model);
        // A null model hides the plate as well, since the type test fails for it.
        _namePlate.SetActive(model is LocationOnMapViewModel);
    }

    private object? GenerateViewModel(LocationData? location)
    {
        if (location == null)
            return null;
        // Development is tested first, so a place in development stays locked, with its own icon
        // and text, even if the player has found it.
        if (location.IsInDevelopment || !_locationSavedData.IsLocationFound(location))
            return new LocationOnMapLockedViewModel(location.IsInDevelopment ? _developmentIcon : _lockIcon, () => OpenLockTooltip(location.IsInDevelopment));

        // The forced notification lets a second click on the selected square reach the listeners
        // again. A square of size 3 keeps the default padding, while one of size 2 gets -50 on
        // each side.
        return new LocationOnMapViewModel(
            () => _selectedLocation.SetValue(location, forceNotify: true),
            location.IsTown ? location.GetLocationName(allowSuffix: false) : "",
            location.RealSizeOnMap >= EasySize ? default : new Padding(-50, -50, -50, -50));
    }

    /// <summary>
    /// Without an authored offset, the height of the square at the time of the click is used, cut
    /// to a whole number.
    /// </summary>
    private void OpenLockTooltip(bool isInDev) => LockTooltip.Show(_tooltip, isInDev ? _devText : _lockText, _tooltipOffset.Or((int)Rect.Size.Y));
}
