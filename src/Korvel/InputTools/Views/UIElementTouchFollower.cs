using InputSystemTools;

namespace InputTools;

/// <summary>Keeps its rectangle at the pointer. Its parent must fill the canvas.</summary>
public sealed class UIElementTouchFollower : Component
{
    private RectTransform _canvasTransform = null!;

    public void Refresh() => Rect.SetAtMousePosition(_canvasTransform);

    protected override void OnCreated()
    {
        _canvasTransform = this.GetAbove<Canvas>()!.Rect;
        Rect.AnchorMin = Rect.AnchorMax = Vector2.Zero;
    }

    protected override void OnEnabled() => Refresh();

    protected override void OnUpdate() => Refresh();
}
