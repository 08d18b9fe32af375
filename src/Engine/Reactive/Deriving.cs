namespace Engine2D;

/// <summary>Creates values derived from other values.</summary>
public static class Deriving
{
    /// <summary>A value derived from this one, which notifies only when its own result changes. It is up to date even without subscribers.</summary>
    public static ReadOnlyReactiveValue<TResult> Derive<T, TResult>(this ReadOnlyReactiveValue<T> source, Func<T, TResult> derive) =>
        new DerivedValue<TResult>(() => derive(source.Value), source);

    /// <summary>A value derived from two others.</summary>
    public static ReadOnlyReactiveValue<TResult> Derive<T1, T2, TResult>(
        this ReadOnlyReactiveValue<T1> first, ReadOnlyReactiveValue<T2> second, Func<T1, T2, TResult> derive) =>
        new DerivedValue<TResult>(() => derive(first.Value, second.Value), first, second);

    /// <summary>A value that is recomputed whenever the stream emits.</summary>
    public static ReadOnlyReactiveValue<TResult> DeriveOn<T, TResult>(this Observable<T> changes, Func<TResult> derive) =>
        new DerivedValue<TResult>(derive, new AnnouncedChanges<T>(changes));
}

/// <summary>Counts as changed whenever its stream emits, and on every access while it is not subscribed.</summary>
internal sealed class AnnouncedChanges<T>(Observable<T> stream) : IChanging
{
    private int _version;
    private bool _isWatched;

    public int Version => _isWatched ? _version : ++_version;

    public IDisposable Watch(Action changed)
    {
        _isWatched = true;
        var subscription = stream.Subscribe(_ =>
        {
            _version++;
            changed();
        });
        return Disposable.Create(() =>
        {
            _isWatched = false;
            subscription.Dispose();
        });
    }
}
