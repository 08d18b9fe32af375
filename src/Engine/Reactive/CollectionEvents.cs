/*
 * Turns each change of a collection into an event of its kind, followed by a general change
 * signal. The owning collection alters its items first and then calls the matching Tell method.
 * Signal and version drive Count, which is derived from the delegate passed in and so is right
 * even without subscribers.
 */
namespace Engine2D;

/// <summary>The event streams of a reactive collection, each created on first use.</summary>
internal sealed class CollectionEvents<TItem, TReplacement>(Func<int> count) : IChanging
{
    private Subject<TItem>? _added;
    private Subject<TItem>? _removed;
    private Subject<TReplacement>? _replaced;
    private Subject<Unit>? _cleared;
    private Subject<Unit>? _changed;
    private int _version;

    public Observable<TItem> Added => _added ??= new();
    public Observable<TItem> Removed => _removed ??= new();
    public Observable<TReplacement> Replaced => _replaced ??= new();
    public Observable<Unit> Cleared => _cleared ??= new();
    public ReadOnlyReactiveValue<int> Count => field ??= new DerivedValue<int>(count, this);

    int IChanging.Version => _version;

    public void TellAdded(TItem item) => Tell(_added, item);

    public void TellRemoved(TItem item) => Tell(_removed, item);

    public void TellReplaced(TReplacement replacement) => Tell(_replaced, replacement);

    public void TellCleared() => Tell(_cleared, Unit.Default);

    IDisposable IChanging.Watch(Action changed) => (_changed ??= new()).Subscribe(changed, static (_, react) => react());

    private void Tell<T>(Subject<T>? subject, T what)
    {
        // Counted before emitting, so that a handler that reads Count meanwhile meets a new
        // version and gets a recomputed value.
        _version++;
        subject?.OnNext(what);
        _changed?.OnNext(Unit.Default);
    }
}
