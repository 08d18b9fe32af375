/*
 * Holds values back until a timer or the end of a frame releases them, or fails a stream that
 * stays silent. Subscribing creates a new Waiter, so pending values, timers and frame counts
 * belong to one subscription. When debouncing or batching, OnNextCore stores the value and arms
 * the wait, and the timer callback or MoveNext delivers later. Completion first delivers what is
 * pending.
 */
namespace Engine2D;

/// <summary>Holds the last value until the stream has been quiet for long enough; completion emits it at once.</summary>
internal abstract class LastValueObserver<T>(Observer<T> observer) : Observer<T>
{
    private T? _last;

    protected bool HasValue { get; private set; }

    protected override void OnNextCore(T value)
    {
        _last = value;
        HasValue = true;
    }

    protected override void OnErrorResumeCore(Exception error) => observer.OnErrorResume(error);

    protected override void OnCompletedCore(Result result)
    {
        Deliver();
        observer.OnCompleted(result);
    }

    protected void Deliver()
    {
        if (!HasValue)
            return;

        // Emptied before emitting, so that a value the observer sends back into the stream stays
        // pending instead of being erased.
        var value = _last!;
        _last = default;
        HasValue = false;
        observer.OnNext(value);
    }
}

internal sealed class QuietTime<T>(Observable<T> source, TimeSpan span, TimeProvider clock) : Observable<T>
{
    protected override IDisposable SubscribeCore(Observer<T> observer) => source.Subscribe(new Waiter(observer, span, clock));

    private sealed class Waiter : LastValueObserver<T>
    {
        private readonly TimeSpan _span;
        private readonly ITimer _timer;

        public Waiter(Observer<T> observer, TimeSpan span, TimeProvider clock) : base(observer)
        {
            _span = span;
            _timer = clock.CreateTimer(static waiter => ((Waiter)waiter!).Deliver(), this, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        }

        protected override void OnNextCore(T value)
        {
            base.OnNextCore(value);
            // Starts the span afresh: with 0.5 s, values at 0 and 0.3 s give one emission, of the
            // second value, at 0.8 s.
            _timer.Change(_span, Timeout.InfiniteTimeSpan);
        }

        protected override void DisposeCore() => _timer.Dispose();
    }
}

internal sealed class QuietFrames<T>(Observable<T> source, int frames) : Observable<T>
{
    protected override IDisposable SubscribeCore(Observer<T> observer) => source.Subscribe(new Waiter(observer, frames));

    private sealed class Waiter(Observer<T> observer, int frames) : LastValueObserver<T>(observer), IFrameRunnerWorkItem
    {
        private long _due;
        private long _delivered = -1;
        private bool _isWaiting;

        protected override void OnNextCore(T value)
        {
            base.OnNextCore(value);
            // A newer value moves the due frame: with 2 frames, values in frames 10 and 11 make it
            // 12 and then 13. The registration already made serves both.
            _due = Time.Frame + frames;
            if (_isWaiting)
                return;

            _isWaiting = true;
            Timers.FrameEnds.RegisterForThisFrame(this);
        }

        bool IFrameRunnerWorkItem.MoveNext(long frame)
        {
            if (!IsDisposed && HasValue)
            {
                // Returning true keeps the registration. The second test limits delivery to once
                // per frame: with 0 frames, a value that arrives during the delivery of frame 10
                // is also due in 10, yet waits for a later frame.
                if (frame < _due || frame == _delivered)
                    return true;

                _delivered = frame;
                Deliver();
            }

            // Matches the return value, so that the next value registers again once the runner has
            // dropped this item. A value sent during Deliver keeps it registered.
            _isWaiting = HasValue && !IsDisposed;
            return _isWaiting;
        }
    }
}

internal sealed class Batch<T>(Observable<T> source) : Observable<T[]>
{
    protected override IDisposable SubscribeCore(Observer<T[]> observer) => source.Subscribe(new Waiter(observer));

    private sealed class Waiter(Observer<T[]> observer) : Observer<T>, IFrameRunnerWorkItem
    {
        private readonly List<T> _values = [];

        protected override void OnNextCore(T value)
        {
            _values.Add(value);
            // Only the first value of a batch registers; MoveNext returns false, so the next batch
            // has to register anew.
            if (_values.Count == 1)
                Timers.FrameEnds.Register(this);
        }

        protected override void OnErrorResumeCore(Exception error) => observer.OnErrorResume(error);

        protected override void OnCompletedCore(Result result)
        {
            Deliver();
            observer.OnCompleted(result);
        }

        bool IFrameRunnerWorkItem.MoveNext(long frame)
        {
            if (!IsDisposed)
                Deliver();
            return false;
        }

        private void Deliver()
        {
            if (_values.Count == 0)
                return;

            // Copied and cleared before emitting, so that values arriving during OnNext begin a
            // new batch.
            var values = _values.ToArray();
            _values.Clear();
            observer.OnNext(values);
        }
    }
}

internal sealed class Within<T>(Observable<T> source, TimeSpan span, TimeProvider clock) : Observable<T>
{
    protected override IDisposable SubscribeCore(Observer<T> observer) => source.Subscribe(new Waiter(observer, span, clock));

    private sealed class Waiter : Observer<T>
    {
        private readonly Observer<T> _observer;
        private readonly TimeSpan _span;
        private readonly ITimer _timer;

        public Waiter(Observer<T> observer, TimeSpan span, TimeProvider clock)
        {
            _observer = observer;
            _span = span;
            _timer = clock.CreateTimer(static waiter => ((Waiter)waiter!).GiveUp(), this, span, Timeout.InfiniteTimeSpan);
        }

        protected override void OnNextCore(T value)
        {
            // The first value lifts the limit for good; later gaps aren't timed.
            _timer.Dispose();
            _observer.OnNext(value);
        }

        /// <summary>
        /// Leaves the timer running, as an error doesn't count as a value.
        /// </summary>
        protected override void OnErrorResumeCore(Exception error) => _observer.OnErrorResume(error);

        protected override void OnCompletedCore(Result result) => _observer.OnCompleted(result);

        protected override void DisposeCore() => _timer.Dispose();

        /// <summary>
        /// Goes through this observer's own OnCompleted, which also ends the subscription to the
        /// source.
        /// </summary>
        private void GiveUp() => OnCompleted(Result.Failure(new TimeoutException($"Nothing came within {_span.TotalSeconds} s.")));
    }
}
