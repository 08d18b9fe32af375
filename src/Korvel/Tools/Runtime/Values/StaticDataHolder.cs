namespace Tools;

/// <summary>A value that an author sets once for all that refer to the asset.</summary>
public abstract class StaticDataHolder<T> : DataAsset
{
    [Authored] private T _value = default!;

    public T Value => _value;

    public static implicit operator T(StaticDataHolder<T> holder) => holder.Value;
}

public sealed class IntDataHolder : StaticDataHolder<int>;

public sealed class StringDataHolder : StaticDataHolder<string>;

public sealed class StringArrayDataHolder : StaticDataHolder<string[]>;
