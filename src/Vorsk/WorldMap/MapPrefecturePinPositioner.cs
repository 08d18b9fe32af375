/*
 * Follows the prefecture in its holder and moves the pin to its minimap position, or hides the pin
 * for null and for a prefecture that is not on the map.
 */
using Tools;

/// <summary>Marks a prefecture on the map of the country.</summary>
public sealed class MapPrefecturePinPositioner : Component
{
    /// <summary>
    /// The space in which MinimapPosition is measured. The position is scaled from it to the drawn
    /// map, so these two must change together.
    /// </summary>
    public static readonly Vector2 JapanMapSpriteSize = new(50, 50);

    [Authored] private PrefectureDataReactiveDataHolder _prefecture = null!;
    [Authored] private RectTransform _mapTransform = null!;

    protected override void OnStarted() => _prefecture.Property.Subscribe(OnPrefectureChanged).AddTo(this);

    private void OnPrefectureChanged(PrefectureData? prefecture)
    {
        Object.SetActive(prefecture is { IsOnMap: true });
        if (prefecture is { IsOnMap: true })
            Transform.LocalPosition = RectTransformUtils.GetLocalPositionInsideImage(prefecture.MinimapPosition, JapanMapSpriteSize, _mapTransform);
    }
}
