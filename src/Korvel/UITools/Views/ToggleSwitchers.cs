using Tools;

namespace UITools;

/// <summary>Updates a visual whenever the toggle on its object or a parent changes. The initial state is left as authored.</summary>
public abstract class ToggleSwitcher : Component
{
    protected override void OnStarted() => this.GetAbove<Toggle>()!.Changed.Subscribe(Show).AddTo(this);

    protected abstract void Show(bool isOn);
}

/// <summary>Shows an object while the toggle is on.</summary>
public sealed class ShownByToggle : ToggleSwitcher
{
    [Authored] private SceneObject _object = null!;

    protected override void Show(bool isOn) => _object.SetActive(isOn);
}

public sealed class ToggleColorSwitcher : ToggleSwitcher
{
    [Authored] private GameColor _enableColor = null!;
    [Authored] private GameColor _disableColor = null!;

    protected override void Show(bool isOn) => this.Get<GameColorApplier>()!.OverrideColor(isOn ? _enableColor : _disableColor);
}

public sealed class ToggleImageSwitcher : ToggleSwitcher
{
    [Authored] private Sprite? _enableSprite;
    [Authored] private Sprite? _disableSprite;

    protected override void Show(bool isOn) => this.Get<Image>()!.Sprite = isOn ? _enableSprite : _disableSprite;
}

/// <summary>Gives its image one of two materials according to the parent toggle, including its initial state.</summary>
public sealed class ToggleMaterialSwitcher : Component
{
    [Authored] private Material? _enableMaterial;
    [Authored] private Material? _disableMaterial;

    private Image _image = null!;
    private Toggle _toggle = null!;

    protected override void OnCreated()
    {
        _image = this.Get<Image>()!;
        _toggle = this.GetAbove<Toggle>()!;
        _toggle.Changed.Subscribe(Show).AddTo(this);
    }

    protected override void OnEnabled() => Show(_toggle.IsOn);

    protected override void OnStarted() => Show(_toggle.IsOn);

    private void Show(bool isOn) => _image.Material = isOn ? _enableMaterial : _disableMaterial;
}
