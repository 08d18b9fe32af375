using Tools;

namespace UITools;

public static class TMPDropdownExtensions
{
    /// <summary>The value at the time of the subscription, then each new one.</summary>
    public static Observable<int> OnValueChangedAsObservable(this Dropdown dropdown) =>
        Observable.Defer(() => dropdown.Changed.Prepend(dropdown.Value));
}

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

        OnValueChanged(ReactiveProperty.Value);
        _dropdown.OnValueChangedAsObservable().Subscribe(SetValue).AddTo(this);
        ReactiveProperty.Subscribe(OnValueChanged).AddTo(this);
    }

    private void OnValueChanged(int value) => _dropdown.Value = value;
}

/// <summary>Shows no choice while the window has a size that the display does not list.</summary>
public sealed class ScreenResolutionOptionDropdown : ReactiveTMPDropdown
{
    protected override string[] GetOptions() => [.. Screen.Resolutions.Select(static resolution => resolution.ToSimpleString())];

    protected override ReadOnlyReactiveValue<int> ReactiveProperty => DisplayOptions.Instance.Resolution.Property;

    protected override void SetValue(int value)
    {
        if (value >= 0)
            DisplayOptions.Instance.Resolution.Value = value;
    }
}
