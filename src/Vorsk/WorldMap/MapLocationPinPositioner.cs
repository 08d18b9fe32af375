/*
 * Follows the related location and puts the pin on the center of its map rectangle, or deactivates
 * the pin where there is nothing to mark. The subscription, ForceRefresh and OnEnabled all end in
 * OnLocationChanged. That method activates its own object, which can trigger OnEnabled again, so
 * two flags keep the calls apart.
 */
using Tools;

/// <summary>Marks a location on the map of its prefecture.</summary>
public sealed class MapLocationPinPositioner : Component
{
    [Authored] private LocationDataReactiveDataHolder _relatedLocation = null!;
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;

    /// <summary>Hides the pin when the map opens on the player's own location.</summary>
    [Authored] private bool _dontShowIfFirstLocationIsCurrentLocation;
    [Authored] private RectTransform _mapTransform = null!;

    /// <summary>
    /// _isInit keeps OnEnabled idle until OnStarted has finished. _isShowing is set during the
    /// pin's own activation, because a forced refresh from there could hide the pin again at once.
    /// </summary>
    private bool _isInit, _isShowing;

    public void ForceRefresh() => OnLocationChanged(_relatedLocation.Value, isForceRefresh: true);

    protected override void OnStarted()
    {
        _relatedLocation.Property.Subscribe(location => OnLocationChanged(location, isForceRefresh: false)).AddTo(this);
        ForceRefresh();
        _isInit = true;
    }

    protected override void OnEnabled()
    {
        if (_isInit && !_isShowing)
            ForceRefresh();
    }

    /// <summary>
    /// The rule about the player's own location applies to forced refreshes alone: choosing that
    /// location later, through the subscription, does show the pin.
    /// </summary>
    private void OnLocationChanged(LocationData? location, bool isForceRefresh)
    {
        if (location is not { VisibleOnMap: true } || _dontShowIfFirstLocationIsCurrentLocation && isForceRefresh && location == _currentLocation.Value)
        {
            Object.SetActive(false);
            return;
        }

        _isShowing = true;
        Object.SetActive(true);
        _isShowing = false;
        Transform.LocalPosition = RectTransformUtils.GetLocalPositionInsideImage(location.GetMapIndicatorPixelRect().Center, location.Prefecture.MapSize, _mapTransform);
    }
}
