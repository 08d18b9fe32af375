namespace Engine2D;

/// <summary>Makes values that follow other values.</summary>
public static class Deriving
{
    /// <summary>A value that follows this one and announces only when its own result changes. It is current without any subscriber.</summary>
    public static ReadOnlyReactiveValue<TResult> Derive<T, TResult>(this ReadOnlyReactiveValue<T> source, Func<T, TResult> derive) =>
        new DerivedValue<TResult>(() => derive(source.Value), source);

    /// <summary>A value that follows two others.</summary>
    public static ReadOnlyReactiveValue<TResult> Derive<T1, T2, TResult>(
        this ReadOnlyReactiveValue<T1> first, ReadOnlyReactiveValue<T2> second, Func<T1, T2, TResult> derive) =>
        new DerivedValue<TResult>(() => derive(first.Value, second.Value), first, second);
}
