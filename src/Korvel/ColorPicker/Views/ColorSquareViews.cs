using UITools;

namespace ColorPicker;

// The square in which saturation grows to the right and value upwards.

public sealed class SaturationAndValueSelectorView : Component
{
    protected override void OnCreated()
    {
        var (selector, data) = (this.Get<GraphicCoordinateSelector>()!, this.GetAbove<HSVColorPickerDataContainer>()!);
        data.S.CombineLatest(data.V, static (s, v) => new Vector2(s, v)).Subscribe(selector.SetRelativePosition).AddTo(this);
        selector.RelativePosition.Skip(1).Subscribe(position =>
        {
            data.SetSaturation(position.X);
            data.SetValue(position.Y);
        }).AddTo(this);
    }
}

/// <summary>Marks the colour in the square that is its parent: white on dark colours, black on light ones.</summary>
public sealed class SaturationAndValueSelectionIndicatorView : BasicImage
{
    private const float DarkBelow = 0.3f;

    protected override void OnStarted()
    {
        var data = this.GetAbove<HSVColorPickerDataContainer>()!;
        data.S.CombineLatest(data.V, static (s, v) => new Vector2(s, v)).Subscribe(Show).AddTo(this);
    }

    private void Show(Vector2 place)
    {
        SetColor(place.Y < DarkBelow ? Color.White : Color.Black);
        (Rect.AnchorMin, Rect.AnchorMax) = (place, place);
    }
}
