/// <summary>The state of one exercise of a lesson, without its views.</summary>
/// <param name="isSkipable">Whether the player may skip it together with its topic.</param>
public abstract class Exercice(ILessonTopic topic, bool isSkipable)
{
    private readonly Subject<Unit> _isFinishedSubject = new();
    private bool _isFinished;

    public ILessonTopic Topic { get; } = topic;

    public bool IsSkipable { get; } = isSkipable;

    public Observable<Unit> IsFinishedObservable => _isFinishedSubject;

    /// <summary>What the player has to do.</summary>
    public abstract string Description { get; }

    /// <summary>Called each time the exercise is shown, also when the player returns to it.</summary>
    public abstract void Prepare();

    /// <summary>Solves it as the player would.</summary>
    public abstract void AutoFinish();

    public bool IsFinished() => _isFinished;

    public void Finish(bool notify)
    {
        _isFinished = true;
        if (notify)
            _isFinishedSubject.OnNext(default);
    }
}
