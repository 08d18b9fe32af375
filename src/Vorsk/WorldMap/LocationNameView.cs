using MVVM;

/// <summary>Names the location of the container above it.</summary>
public sealed class LocationNameView : ContainerTextView<LocationData>
{
    protected override string GetText(LocationData value) => value.GetLocationName(allowSuffix: false);
}
