namespace Engine2D;

/// <summary>
/// A stream of input events. A subscriber added while a frame's events are being published only receives those of later frames;
/// otherwise the key that opens a screen would also close it.
/// </summary>
internal sealed class InputStream<T> : Observable<T>
{
    private readonly Subject<T> _subject = new();

    public void Publish(T news) => _subject.OnNext(news);

    protected override IDisposable SubscribeCore(Observer<T> observer)
    {
        if (!Input.IsPublishing)
            return _subject.Subscribe(observer.Wrap());

        var frame = Time.Frame;
        return _subject.SkipWhile(_ => Time.Frame == frame).Subscribe(observer.Wrap());
    }
}
