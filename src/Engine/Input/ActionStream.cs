namespace Engine2D;

/// <summary>
/// A stream of an action's events, without the presses that are used up. A subscriber added while a frame's input is being handled
/// only receives the events of later frames; otherwise the key that opens a screen would also close it.
/// </summary>
internal sealed class ActionStream : Observable<ActionEvent>
{
    private readonly Subject<ActionEvent> _subject = new();

    public void Publish(ActionEvent news) => _subject.OnNext(news);

    protected override IDisposable SubscribeCore(Observer<ActionEvent> observer)
    {
        var unused = _subject.Where(static happened => !happened.IsUsedUp);
        if (!Input.IsPublishing)
            return unused.Subscribe(observer.Wrap());

        var frame = Time.Frame;
        return unused.SkipWhile(_ => Time.Frame == frame).Subscribe(observer.Wrap());
    }
}
