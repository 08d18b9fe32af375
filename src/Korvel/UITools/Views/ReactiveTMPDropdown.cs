/*
 * Keeps a dropdown's index and a reactive value equal in both directions, with subclasses
 * supplying the options, the value and the setter.
 */
namespace UITools;

/// <summary>A dropdown with a two-way binding to a reactive value.</summary>
public abstract class ReactiveTMPDropdown : Component
{
    private Dropdown _dropdown = null!;

    protected abstract string[] GetOptions();

    protected abstract ReadOnlyReactiveValue<int> ReactiveProperty { get; }

    protected abstract void SetValue(int value);

    protected override void OnCreated()
    {
        _dropdown = this.Get<Dropdown>()!;
        if (GetOptions() is { Length: > 0 } options)
            _dropdown.SetOptions(options);

        // Must precede the subscription below, which first emits the dropdown's current value and
        // would otherwise write a stale index through SetValue.
        OnValueChanged(ReactiveProperty.Value);
        _dropdown.OnValueChangedAsObservable().Subscribe(SetValue).AddTo(this);
        ReactiveProperty.Subscribe(OnValueChanged).AddTo(this);
    }

    private void OnValueChanged(int value) => _dropdown.Value = value;
}
