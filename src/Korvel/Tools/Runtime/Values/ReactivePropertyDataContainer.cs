namespace Tools;

/// <summary>Holds one observable value for the components on its object and its children.</summary>
public abstract class ReactivePropertyDataContainer<T> : Component
{
    private readonly ReactiveValue<T> _property = new();

    public ReadOnlyReactiveValue<T> Property => _property;

    public T Value => _property.Value;

    /// <summary>With <paramref name="forceNotify"/>, subscribers are notified even if the value is unchanged.</summary>
    public void SetValue(T value, bool forceNotify = false) => _property.SetValue(value, forceNotify);
}

public sealed class ReactiveBoolDataContainer : ReactivePropertyDataContainer<bool>
{
    [Authored] private Optional<bool> _startValue;

    protected override void OnStarted()
    {
        if (_startValue.Enabled)
            SetValue(_startValue.Value);
    }
}

public sealed class ReactiveIntDataContainer : ReactivePropertyDataContainer<int>
{
    [Authored] private Optional<int> _startValue;

    protected override void OnCreated()
    {
        if (_startValue.Enabled)
            SetValue(_startValue.Value);
    }
}

public sealed class ReactiveSpriteDataContainer : ReactivePropertyDataContainer<Sprite?>;

public sealed class ReactiveStringDataContainer : ReactivePropertyDataContainer<string?>;
