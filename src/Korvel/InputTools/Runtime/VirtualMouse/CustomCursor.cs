using InputSystemTools;
using Tools;

namespace InputTools;

/// <summary>Sets the system cursor to the game's sprite at the size in the options, and confines it to the window if that option is on.</summary>
public sealed class CustomCursor : Component
{
    [Authored] private Sprite _cursor = null!;
    [Authored] private Sprite? _clickCursor;
    [Authored] private int _defaultScaleFactor = 3;

    /// <summary>As a fraction of the sprite's size, from its top left corner.</summary>
    [Authored] private Vector2 _hotspot;
    [Authored] private InputAction _clickAction = null!;
    [Authored] private bool _alwaysVisibleOnSteamDeck;

    private Texture? _cursorTexture, _clickCursorTexture;

    public static bool IsImpacted() => !Utils.IsMobilePlateform(runtime: true);

    protected override void OnEnabled()
    {
        _clickAction.Enable();
        if (_clickCursor == null)
            return;

        _clickAction.Started.Subscribe(_ => SetCursor(_clickCursorTexture)).AddToEnabled(this);
        _clickAction.Performed.Subscribe(_ => SetCursor(_cursorTexture)).AddToEnabled(this);
    }

    protected override void OnStarted()
    {
        var size = VirtualMouseOptions.Instance.CursorScaleSize;
        InitCursorTextures(size.Value);
        size.Property.Skip(1).Quiet(1).Subscribe(InitCursorTextures).AddTo(this);
        InputOptions.Instance.CursorLockedStatus.Property.Subscribe(HandledLockState).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (_alwaysVisibleOnSteamDeck && Utils.IsSteamDeck())
            Cursor.IsVisible = true;
    }

    protected override void OnDisabled() => _clickAction.Disable();

    private static void HandledLockState(int state) => Cursor.IsConfined = InputOptions.ToCursorLockMode(state) == InputOptions.CursorLock.Confined;

    private void InitCursorTextures(float scaleFactor)
    {
        if (!IsImpacted())
            return;

        // The stored size may have been edited by hand.
        var scale = Math.Clamp(_defaultScaleFactor * scaleFactor, 0.5f, 16);
        _cursorTexture = TextureUtils.ScaleTexture(_cursor.CopyTexture(), scale);
        _clickCursorTexture = _clickCursor == null ? null : TextureUtils.ScaleTexture(_clickCursor.CopyTexture(), scale);
        SetCursor(_cursorTexture);
    }

    private void SetCursor(Texture? texture)
    {
        if (texture != null)
            Cursor.SetPicture(texture, (_hotspot * new Vector2(texture.Width, texture.Height)).ToPoint());
    }
}
