namespace Tools;

/// <summary>A value that everything which refers to the asset shares, in all scenes, and whose changes it can follow.</summary>
public abstract class ReactiveVariable<T> : DataAsset, IResettable
{
    private readonly ReactiveValue<T> _property = new();

    public ReactiveValue<T> Property => _property;

    public T Value => _property.Value;

    /// <summary>Forced, subscribers also hear of a value that is the same as before.</summary>
    public void SetValue(T value, bool forceNotify = false) => _property.SetValue(value, forceNotify);

    public virtual void Reset() => SetValue(default!);
}

public class BoolReactiveVariable : ReactiveVariable<bool>;

public sealed class IntReactiveVariable : ReactiveVariable<int>;

public sealed class ReactiveLongVariable : ReactiveVariable<long>;

public sealed class StringArrayReactiveVariable : ReactiveVariable<string[]?>;

public sealed class Vector2ReactiveVariable : ReactiveVariable<Vector2>;
