namespace Tools;

/// <summary>
/// A value that an author sets once for all that refer to the asset. It is read when somebody needs it,
/// so that nobody waits for all quests and lessons only because something names their list.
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
