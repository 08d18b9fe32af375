using MVVM;

/// <summary>Shows the name of the parent container's location.</summary>
public sealed class LocationNameView : ContainerTextView<LocationData>
{
    protected override string GetText(LocationData value) => value.GetLocationName(allowSuffix: false);
}
