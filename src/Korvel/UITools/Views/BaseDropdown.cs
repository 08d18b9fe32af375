namespace UITools;

/// <summary>Handles the dropdown's value when it appears and whenever the player changes it.</summary>
public abstract class BaseDropdown : Component
{
    protected Dropdown _dropdown = null!;

    public void SetOptions(IEnumerable<string>? options) => _dropdown.SetOptions(options);

    public void SetDropdownValue(int value) => _dropdown.Value = value;

    protected abstract void OnDropdownValueChanged(int value);

    protected override void OnCreated() => _dropdown = this.Get<Dropdown>()!;

    protected override void OnEnabled() =>
        _dropdown.OnValueChangedAsObservable().Subscribe(OnDropdownValueChanged).AddToEnabled(this);
}
