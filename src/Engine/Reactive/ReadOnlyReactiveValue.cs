namespace Engine2D;

/// <summary>
/// An observable value. A subscriber receives the current value at once, then each new one, in the order of subscription and
/// before the setter returns. Use Skip(1) to ignore the current one.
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

    /// <summary>Called before each new subscription.</summary>
    private protected virtual void PrepareSubscription() { }

    /// <summary>Called when the last subscriber has gone.</summary>
    private protected virtual void LoseLastSubscriber() { }

    /// <summary>
    /// Notifies all subscribers. If one of them changes the value, all receive the newer value inside that change and this
    /// publication stops, so that none is left with the old value.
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

        /// <summary>The publication number at the time of subscribing. That value was already delivered on subscription.</summary>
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

        /// <summary>Stays set after disposal, so that a publication currently at this subscription can continue.</summary>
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
