using Tools;

namespace InputSystemTools;

/// <summary>
/// The keyboard that any screen opens over the game when a text is needed and the player has no other keyboard.
/// Whoever listens to <see cref="OnAskToClose"/> closes it.
/// </summary>
[AssetPath("Singletons/OnScreenVirtualKeyboard")]
public sealed class OnScreenVirtualKeyboard : SingletonFromAsset<OnScreenVirtualKeyboard>, IOpenable
{
    [Authored] private VirtualKeyboardInputData _input = null!;
    [Authored] private VirtualKeyboardModeSwitcher _modeSwitcher = null!;

    /// <summary>Active while the keyboard is open.</summary>
    [Authored] private SceneObject _content = null!;

    /// <summary>There when a click beside the keyboard may close it.</summary>
    [Authored] private SceneObject _background = null!;

    private readonly Subject<Unit> _onClose = new();
    private readonly Subject<Unit> _onAskToClose = new();
    private readonly SerialDisposable _askCloseDisposable = new();
    private bool _wasOpened;

    public bool Active => _content.ActiveInHierarchy;

    public ReadOnlyReactiveValue<string> ValueProperty => _input.ValueProperty;

    /// <summary>The text, when the player confirms it.</summary>
    public Observable<string> OnSubmit => _input.OnInputSubmit;

    /// <summary>In the first frame in which the keyboard is closed.</summary>
    public Observable<Unit> OnClose => _onClose;

    public Observable<Unit> OnAskToClose => _onAskToClose;

    /// <summary>Opens the keyboard on a text. One that is open already only takes the permission to change its layout.</summary>
    /// <param name="mode">The layout to begin with; none keeps the present one.</param>
    /// <param name="charLimit">The most characters that can be written, 0 for any number.</param>
    public void Open(
        string input,
        KeyboardMode? mode,
        int charLimit,
        bool allowModeSwitch,
        bool showPlaceHolder,
        bool allowBackgroundClickToClose,
        bool closeOnSubmit)
    {
        _modeSwitcher.AllowSwitch(allowModeSwitch);
        if (_content.ActiveSelf)
            return;

        if (mode != null)
            _modeSwitcher.Switch(mode);
        _input.SetMasked(false);
        _input.SetValue(input, appendCarret: true, fromInputField: false);
        _input.SetCharLimit(charLimit);
        _input.SetShowPlaceHolder(showPlaceHolder);

        _background.SetActive(allowBackgroundClickToClose);
        Show(true);
        _askCloseDisposable.Disposable = closeOnSubmit
            ? OnSubmit.Subscribe(_ => _onAskToClose.OnNext(Unit.Default))
            : null;
    }

    /// <summary>Hides what is written from whoever looks on, until the keyboard is opened again.</summary>
    public void Mask() => _input.SetMasked(true);

    public void ReplaceInput(string newInput) => _input.SetValue(newInput, appendCarret: true, fromInputField: false);

    public void AskToClose()
    {
        _onAskToClose.OnNext(Unit.Default);
        _askCloseDisposable.Disposable = null;
    }

    public void Close() => Show(false);

    public void Show(bool show) => _content.SetActive(show);

    public bool IsOpened() => Active;

    protected override void OnCreated() => _askCloseDisposable.AddTo(this);

    protected override void OnUpdate()
    {
        var wasOpened = _wasOpened;
        _wasOpened = Active;
        if (wasOpened && !_wasOpened)
            _onClose.OnNext(Unit.Default);
    }

    protected override void OnDisabled() => _askCloseDisposable.Disposable = null;
}
