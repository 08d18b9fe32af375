using TextTools;

/// <summary>Names the place in which the player is.</summary>
public sealed class CurrentLocationTextView : BasicText
{
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;

    protected override void OnStarted() =>
        _currentLocation.Property.Subscribe(location => SetText(location?.GetLocationName(allowSuffix: true) ?? "")).AddTo(this);
}
