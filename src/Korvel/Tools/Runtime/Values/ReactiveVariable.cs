namespace Tools;

/// <summary>An observable value shared, across all scenes, by everything that references the asset.</summary>
public abstract class ReactiveVariable<T> : DataAsset, IResettable
{
    private readonly ReactiveValue<T> _property = new();

    public ReactiveValue<T> Property => _property;

    public T Value => _property.Value;

    /// <summary>With <paramref name="forceNotify"/>, subscribers are notified even if the value is unchanged.</summary>
    public void SetValue(T value, bool forceNotify = false) => _property.SetValue(value, forceNotify);

    public virtual void Reset() => SetValue(default!);
}

public class BoolReactiveVariable : ReactiveVariable<bool>;

public sealed class IntReactiveVariable : ReactiveVariable<int>;

public sealed class ReactiveLongVariable : ReactiveVariable<long>;

public sealed class StringArrayReactiveVariable : ReactiveVariable<string[]?>;

public sealed class Vector2ReactiveVariable : ReactiveVariable<Vector2>;
