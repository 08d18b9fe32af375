namespace Engine2D;

/// <summary>
/// A value that tells its subscribers when it changes: the current one at once, then each new one,
/// in the order of subscription and before the setter returns. Skip(1) leaves the current one out.
/// </summary>
public abstract class ReadOnlyReactiveValue<T> : Observable<T>, IChanging
{
    private Subscription? _first;
    private Subscription? _last;
    private int _publication;

    public T Value => Read();

    int IChanging.Version => ReadVersion();

    IDisposable IChanging.Watch(Action changed) => this.Subscribe(changed, static (_, react) => react());

    public override string ToString() => $"{Read()}";

    private protected abstract T Read();

    private protected abstract int ReadVersion();

    /// <summary>Called before somebody subscribes.</summary>
    private protected virtual void PrepareSubscription() { }

    /// <summary>Called when the last subscriber has gone.</summary>
    private protected virtual void LoseLastSubscriber() { }

    /// <summary>
    /// Tells everybody. When a subscriber changes the value meanwhile, all hear the newer one inside that change
    /// and this publication stops, so that nobody ends with the old value.
    /// </summary>
    private protected void Publish(T value)
    {
        var publication = ++_publication;
        for (var subscription = _first; subscription != null && publication == _publication; subscription = subscription.Next)
            if (subscription.Since < publication)
                subscription.Observer.OnNext(value);
    }

    protected sealed override IDisposable SubscribeCore(Observer<T> observer)
    {
        PrepareSubscription();
        var subscription = new Subscription(this, observer);
        observer.OnNext(Read());
        return subscription;
    }

    private sealed class Subscription : IDisposable
    {
        public readonly Observer<T> Observer;

        /// <summary>The publication during or after which it began: that value it got when it subscribed.</summary>
        public readonly int Since;

        private readonly ReadOnlyReactiveValue<T> _value;
        private Subscription? _previous;
        private bool _isOver;

        public Subscription(ReadOnlyReactiveValue<T> value, Observer<T> observer)
        {
            _value = value;
            Observer = observer;
            Since = value._publication;
            _previous = value._last;
            if (_previous == null)
                value._first = this;
            else
                _previous.Next = this;
            value._last = this;
        }

        /// <summary>Stays set after the end, for a publication that stands here.</summary>
        public Subscription? Next { get; private set; }

        public void Dispose()
        {
            if (_isOver)
                return;

            _isOver = true;
            if (_previous == null)
                _value._first = Next;
            else
                _previous.Next = Next;
            if (Next == null)
                _value._last = _previous;
            else
                Next._previous = _previous;
            if (_value._first == null)
                _value.LoseLastSubscriber();
        }
    }
}
