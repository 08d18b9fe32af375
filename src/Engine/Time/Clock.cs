namespace Engine2D;

/// <summary>One of the game's clocks as a <see cref="TimeProvider"/> for streams. Its timers fire at the start of a frame.</summary>
internal sealed class Clock(Func<double> seconds) : TimeProvider
{
    private readonly PriorityQueue<Alarm, (long Due, long Order)> _alarms = new();
    private long _order;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override TimeZoneInfo LocalTimeZone => Time.Calendar.LocalTimeZone;

    public override long GetTimestamp() => (long)Math.Round(seconds() * TimeSpan.TicksPerSecond);

    public override DateTimeOffset GetUtcNow() => Time.Calendar.GetUtcNow();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var alarm = new Alarm(this, callback, state);
        alarm.Change(dueTime, period);
        return alarm;
    }

    /// <summary>Fires all due timers, the earliest first. Repeating timers catch up after a long frame.</summary>
    public void Fire()
    {
        var now = GetTimestamp();
        while (_alarms.TryPeek(out var next, out var when) && when.Due <= now)
        {
            _alarms.Dequeue();
            next.Fire(when.Due);
        }
    }

    public void Reset() => _alarms.Clear();

    private sealed class Alarm(Clock clock, TimerCallback callback, object? state) : ITimer, IFrameRunnerWorkItem
    {
        private bool _isQueued;
        private bool _isDueNextFrame;
        private TimeSpan _period;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            Cancel();
            _period = period;
            if (dueTime > TimeSpan.Zero)
                Set(clock.GetTimestamp() + dueTime.Ticks);
            else if (dueTime == TimeSpan.Zero)
                FireNextFrame();
            return true;
        }

        public void Fire(long due)
        {
            _isQueued = _isDueNextFrame = false;
            if (_period > TimeSpan.Zero)
                Set(due + _period.Ticks);
            try
            {
                callback(state);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, "timer");
            }
        }

        public void Dispose() => Cancel();

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }

        bool IFrameRunnerWorkItem.MoveNext(long frame)
        {
            if (_isDueNextFrame)
                Fire(clock.GetTimestamp());
            return false;
        }

        private void Set(long due)
        {
            clock._alarms.Enqueue(this, (due, clock._order++));
            _isQueued = true;
        }

        /// <summary>Leaves the queue at once: until it was due, the alarm would keep its listener in memory, and with it a whole closed scene.</summary>
        private void Cancel()
        {
            if (_isQueued)
                clock._alarms.Remove(this, out _, out _);
            _isQueued = _isDueNextFrame = false;
        }

        /// <summary>A timer with no delay fires in the next frame, even while game time is paused.</summary>
        private void FireNextFrame()
        {
            _isDueNextFrame = true;
            Timers.FrameStarts.Register(this);
        }
    }
}
