using Tools;

namespace InputSystemTools;

/// <summary>
/// The shared keyboard that any screen can open when the player has no physical one. A subscriber of <see cref="OnAskToClose"/>
/// must close it.
/// </summary>
[AssetPath("Singletons/OnScreenVirtualKeyboard")]
public sealed class OnScreenVirtualKeyboard : SingletonFromAsset<OnScreenVirtualKeyboard>, IOpenable
{
    [Authored] private VirtualKeyboardInputData _input = null!;
    [Authored] private VirtualKeyboardModeSwitcher _modeSwitcher = null!;

    /// <summary>Active while the keyboard is open.</summary>
    [Authored] private SceneObject _content = null!;

    /// <summary>Active when a click outside the keyboard may close it.</summary>
    [Authored] private SceneObject _background = null!;

    private readonly Subject<Unit> _onClose = new();
    private readonly Subject<Unit> _onAskToClose = new();
    private readonly SerialDisposable _askCloseDisposable = new();
    private bool _wasOpened;

    public bool Active => _content.ActiveInHierarchy;

    public ReadOnlyReactiveValue<string> ValueProperty => _input.ValueProperty;

    /// <summary>Emits the text when the player submits it.</summary>
    public Observable<string> OnSubmit => _input.OnInputSubmit;

    /// <summary>Emits in the first frame in which the keyboard is closed.</summary>
    public Observable<Unit> OnClose => _onClose;

    public Observable<Unit> OnAskToClose => _onAskToClose;

    /// <summary>Opens the keyboard with an initial text. If it is already open, only updates whether the layout may be switched.</summary>
    /// <param name="mode">The initial layout; null keeps the current one.</param>
    /// <param name="charLimit">The maximum number of characters; 0 for no limit.</param>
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

    /// <summary>Masks the text like a password, until the keyboard is next opened.</summary>
    public void Mask() => _input.SetMasked(true);

    /// <summary>Replaces a wrong answer by its correction, until the player types the next one.</summary>
    public void ReplaceInput(string newInput) => _input.Correct(newInput);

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
