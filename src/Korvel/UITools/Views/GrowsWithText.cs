namespace UITools;

/// <summary>Lets a layout make its object higher than it was authored, if a text that stretches across it needs more lines.</summary>
public sealed class GrowsWithText : Component, IMeasured
{
    [Authored] private Label _text = null!;

    private Vector2 _size;

    float IMeasured.PreferredWidth => _size.X;

    protected override void OnCreated() => _size = Rect.Size;

    float IMeasured.GetPreferredHeight(float width)
    {
        var margins = Rect.Size - _text.Rect.Size;
        return Math.Max(_size.Y, _text.GetPreferredHeight(width - margins.X) + margins.Y);
    }
}
