/*
 * Rebuilds the squares on the map when the selected prefecture changes. The active squares go back
 * to the pool first, then one is taken for each visible location, given its data through
 * LocationDataContainer and fitted to the drawn map.
 */
using Tools;

/// <summary>Puts a square for each location of the selected prefecture on its map.</summary>
public sealed class LocationsInPrefectureInstantier : Component
{
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;
    [Authored] private RectTransform _mapTransform = null!;

    protected override void OnStarted() => _selectedPrefecture.Property.Subscribe(OnPrefectureChanged).AddTo(this);

    private void OnPrefectureChanged(PrefectureData? prefecture)
    {
        var pool = this.Get<PrefabBasedPoolHandler>()!;
        pool.ReleaseActiveElements();
        // Without a prefecture the sequence is empty, so the map is just cleared.
        foreach (var location in (prefecture?.Locations ?? []).Where(static location => location.VisibleOnMap))
        {
            var pin = pool.Get();
            pin.Get<LocationDataContainer>()!.SetValue(location);
            SetSizeAndPosition(pin.Rect, location);
        }
    }

    /// <summary>
    /// The rectangle is in pixels of the map picture, so size and position are both converted to
    /// the local space of the map transform. The position comes from the Min corner, not the
    /// center, and the pin's pivot has to suit that.
    /// </summary>
    private void SetSizeAndPosition(RectTransform pin, LocationData location)
    {
        var (square, mapSize) = (location.GetMapIndicatorPixelRect(), location.Prefecture.MapSize);
        pin.SizeDelta = RectTransformUtils.GetLocalSizeInsideImage(square.Size, mapSize, _mapTransform);
        pin.LocalPosition = RectTransformUtils.GetLocalPositionInsideImage(square.Min, mapSize, _mapTransform);
    }
}
