using Tools;

namespace UITools;

/// <summary>Keeps a widget from being used too early, for some seconds each time it appears.</summary>
public sealed class ButtonActivatorDelayer : Component
{
    [Authored] private float _delaySec = 1;

    private Selectable _selectable = null!;

    protected override void OnCreated() => _selectable = this.Get<Selectable>()!;

    protected override void OnEnabled()
    {
        _selectable.Interactable = false;
        After.Seconds(_delaySec).Subscribe(_ => _selectable.Interactable = true).AddToEnabled(this);
    }
}

/// <summary>Focuses its button when enabled, depending on the bool in the parent container.</summary>
public sealed class ButtonSelectorAccordingToBoolVariableOnEnable : Component
{
    [Authored] private bool _selectedAtTrue;

    private IButtonSelector _selector = null!;
    private ReactiveBoolDataContainer _data = null!;
    private Button _button = null!;

    protected override void OnCreated()
    {
        _selector = this.GetAbove<IButtonSelector>()!;
        _data = this.GetAbove<ReactiveBoolDataContainer>()!;
        _button = this.Get<Button>()!;
    }

    protected override void OnEnabled() => After.Frames(1).Subscribe(_ => SelectIfWanted()).AddTo(this);

    private void SelectIfWanted()
    {
        if (_data.Value == _selectedAtTrue)
            _selector.Select(_button);
    }
}

/// <summary>Gives its image one of two materials, depending on the bool in the parent container.</summary>
public sealed class MaterialSwitcherAccordingToBoolData : Component
{
    [Authored] private bool _enableAtTrue;
    [Authored] private Material? _enableMaterial;
    [Authored] private Material? _disableMaterial;

    protected override void OnCreated()
    {
        var image = this.Get<Image>()!;
        this.GetAbove<ReactiveBoolDataContainer>()!.Property
            .Subscribe(value => image.Material = value == _enableAtTrue ? _enableMaterial : _disableMaterial)
            .AddTo(this);
    }
}
