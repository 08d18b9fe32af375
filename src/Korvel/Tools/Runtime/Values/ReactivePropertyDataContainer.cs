namespace Tools;

/// <summary>Holds one value for the components at and below its object.</summary>
public abstract class ReactivePropertyDataContainer<T> : Component
{
    private readonly ReactiveValue<T> _property = new();

    public ReadOnlyReactiveValue<T> Property => _property;

    public T Value => _property.Value;

    /// <summary>Forced, subscribers also hear of a value that is the same as before.</summary>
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

/// <summary>Keeps the number on its object equal to a shared one.</summary>
public sealed class IntDataSetterFromReactiveVariable : Component
{
    [Authored] private IntReactiveVariable _variable = null!;

    protected override void OnStarted()
    {
        var container = this.Get<ReactiveIntDataContainer>()!;
        _variable.Property.Subscribe(value => container.SetValue(value)).AddTo(this);
    }
}
