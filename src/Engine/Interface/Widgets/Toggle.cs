namespace Engine2D;

/// <summary>A widget that switches between on and off with each click.</summary>
public sealed class Toggle : Selectable, IPointerClick, ISubmit
{
    [Authored] private bool _isOn;
    [Authored] private Sprite? _onFace;
    [Authored] private SceneObject? _check;
    [Authored] private ToggleGroup? _group;
    [Authored] private EventCalls _whenSwitchedOn = new();
    [Authored] private EventCalls _whenSwitchedOff = new();

    private readonly ReactiveValue<bool> _changed = new();
    private readonly Subject<Unit> _clicked = new();

    /// <summary>Setting a different state notifies subscribers.</summary>
    public bool IsOn
    {
        get => _isOn;
        set => Set(value, silently: false);
    }

    /// <summary>Emits each new state, whether set by the player or by code.</summary>
    public Observable<bool> Changed => _changed.Skip(1);

    /// <summary>Emits on every click, even one that changes nothing because the group requires one toggle to be on.</summary>
    public Observable<Unit> Clicked => _clicked;

    /// <summary>The toggles of which only one is on at a time.</summary>
    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Leave(this);
            _group = value;
            _group?.Join(this);
        }
    }

    private protected override Sprite? NormalFace => _isOn && _onFace != null ? _onFace : base.NormalFace;

    /// <summary>Sets the state without notifying subscribers.</summary>
    public void SetSilently(bool isOn) => Set(isOn, silently: true);

    /// <summary>Notifies subscribers of a state without changing the toggle's own.</summary>
    public void Announce(bool isOn)
    {
        (isOn ? _whenSwitchedOn : _whenSwitchedOff).Invoke();
        _changed.SetValue(isOn, forceNotify: true);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!PointerEvents.IsDoubleClick)
            Press();
    }

    public bool OnSubmit()
    {
        if (!IsInteractable)
            return false;

        ShowPress();
        Press();
        return true;
    }

    protected override void OnCreated()
    {
        _group?.Join(this);
        _check?.SetActive(_isOn);
    }

    protected override void OnDestroyed() => _group?.Leave(this);

    private void Press()
    {
        if (!IsInteractable)
            return;

        if (!_isOn || _group is not { AllowsNone: false })
            IsOn = !_isOn;
        _clicked.OnNext(Unit.Default);
    }

    private void Set(bool isOn, bool silently)
    {
        if (_isOn == isOn)
            return;

        _isOn = isOn;
        _check?.SetActive(isOn);
        if (isOn)
            _group?.SwitchOffOthers(this, silently);
        if (!silently)
            Announce(isOn);
    }
}
