namespace Engine2D;

/// <summary>A value that notifies subscribers of changes. Setting an equal value doesn't notify, unless forced.</summary>
public sealed class ReactiveValue<T>(T value) : ReadOnlyReactiveValue<T>
{
    private T _value = value;
    private int _version;

    /// <summary>Begins with the default of the type.</summary>
    public ReactiveValue() : this(default!) { }

    public new T Value
    {
        get => _value;
        set => SetValue(value);
    }

    public void SetValue(T value, bool forceNotify = false)
    {
        if (!forceNotify && Sameness<T>.Comparer.Equals(_value, value))
            return;

        _value = value;
        ForceNotify();
    }

    /// <summary>Announces the current value once more.</summary>
    public void ForceNotify()
    {
        _version++;
        Publish(_value);
    }

    private protected override T Read() => _value;

    private protected override int ReadVersion() => _version;
}
