namespace Engine2D;

/// <summary>Is on or off, and the other way round after each click.</summary>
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

    /// <summary>Setting it announces a change, if it is one.</summary>
    public bool IsOn
    {
        get => _isOn;
        set => Set(value, silently: false);
    }

    /// <summary>The new state, whoever changed it.</summary>
    public Observable<bool> Changed => _changed.Skip(1);

    /// <summary>Every click of the player, also one that changes nothing because the group needs a toggle that is on.</summary>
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

    /// <summary>Sets the state without telling anybody.</summary>
    public void SetSilently(bool isOn) => Set(isOn, silently: true);

    /// <summary>Tells the listeners a state, whatever the toggle's own is.</summary>
    public void Announce(bool isOn)
    {
        (isOn ? _whenSwitchedOn : _whenSwitchedOff).Invoke();
        _changed.SetValue(isOn, forceNotify: true);
    }

    public void OnPointerClick(PointerEvent pointer) => Press();

    public void OnSubmit()
    {
        ShowPress();
        Press();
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
