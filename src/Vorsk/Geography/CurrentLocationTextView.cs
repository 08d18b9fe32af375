/*
 * Writes the shared current location's name, with a town's suffix where it applies, or an empty
 * text while no location is set.
 */
using TextTools;
using Tools;

/// <summary>Shows the name of the current location.</summary>
public sealed class CurrentLocationTextView : BasicText
{
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;

    protected override void OnStarted() =>
        _currentLocation.Property.AgainInNewLanguage().Subscribe(location => SetText(location?.GetLocationName(allowSuffix: true) ?? "")).AddTo(this);
}
