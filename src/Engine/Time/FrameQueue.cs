namespace Engine2D;

/// <summary>Counts frames for streams, at one fixed point of the frame. A wait of N frames begun anywhere in frame F ends in frame F + N.</summary>
internal sealed class FrameQueue : FrameProvider
{
    private readonly List<(IFrameRunnerWorkItem? Item, long From)> _items = [];

    public override long GetFrameCount() => Time.Frame;

    public override void Register(IFrameRunnerWorkItem callback) => _items.Add((callback, Time.Frame + 1));

    /// <summary>Registers an item so that it also runs in the current frame, if this queue has not run yet.</summary>
    public void RegisterForThisFrame(IFrameRunnerWorkItem item) => _items.Add((item, Time.Frame));

    public void Run()
    {
        for (var i = 0; i < _items.Count; i++)
        {
            var (item, from) = _items[i];
            if (from <= Time.Frame && !GoesOn(item!))
                _items[i] = default;
        }

        _items.RemoveAll(static entry => entry.Item == null);
    }

    public void Reset() => _items.Clear();

    private static bool GoesOn(IFrameRunnerWorkItem item)
    {
        try
        {
            return item.MoveNext(Time.Frame);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "frame wait");
            return false;
        }
    }
}
