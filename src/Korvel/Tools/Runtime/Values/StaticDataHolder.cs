namespace Tools;

/// <summary>
/// An authored constant shared by everything that references the asset. It is loaded on first access, so that referencing a list
/// such as all quests doesn't load its entries.
/// </summary>
public abstract class StaticDataHolder<T> : DataAsset
{
    [Authored] private Lazy<T> _value = null!;

    public T Value => _value.Value;

    public static implicit operator T(StaticDataHolder<T> holder) => holder.Value;
}

public sealed class IntDataHolder : StaticDataHolder<int>;

public sealed class StringDataHolder : StaticDataHolder<string>;

public sealed class StringArrayDataHolder : StaticDataHolder<string[]>;
