/*
 * Shows a cursor image that can change while the click action is in progress and is rescaled to
 * the canvas every update. OnCreated must run first, because SetCursor and OnUpdate use the
 * components it finds.
 */
namespace InputTools;

/// <summary>Draws the virtual mouse cursor on devices without a system cursor.</summary>
public sealed class VirtualMouseCursorView : Component
{
    [Authored] private Sprite _cursorSprite = null!;
    [Authored] private Sprite? _cursorClickedSprite;
    [Authored] private InputAction _clickAction = null!;

    private Image _image = null!;
    private Canvas _canvas = null!;

    public void SetCursor(Sprite sprite) => _image.Sprite = sprite;

    protected override void OnCreated() => (_image, _canvas) = (this.Get<Image>()!, this.GetAbove<Canvas>()!);

    protected override void OnEnabled()
    {
        SetCursor(_cursorSprite);
        // Without a clicked sprite the cursor never changes on a click, so the action is neither
        // enabled nor observed.
        if (_cursorClickedSprite is not { } clicked)
            return;

        _clickAction.Enable();
        _clickAction.Started.Subscribe(_ => SetCursor(clicked)).AddToEnabled(this);
        _clickAction.Performed.Subscribe(_ => SetCursor(_cursorSprite)).AddToEnabled(this);
    }

    protected override void OnUpdate() => Transform.LocalScale = new Vector2(_canvas.Scale);
}
