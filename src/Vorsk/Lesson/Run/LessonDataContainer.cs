using Audio;
using Japanese;
using SaveSystem;
using UIFlow;

/// <summary>
/// The state of a running lesson: the current page or exercise, and what follows. An optional explanation comes first, then the pages and
/// exercises of each topic. It is on the root of the lesson screen.
/// </summary>
public sealed class LessonDataContainer : Component, IActivity, IExceptionInKanaPronunciation
{
    public const double DelayInSecBeforePassingToNextMinigame = 0.5;

    private readonly ReactiveValue<LessonState> _lessonState = new(LessonState.NotStarted);
    private readonly ReactiveValue<Exercice?> _currentExercice = new();
    private readonly ReactiveValue<ExerciceSequence?> _exerciceSequence = new();
    private readonly ReactiveValue<ILessonTopic?> _currentTopic = new();
    private readonly ReactiveValue<int> _explanationStep = new();
    private readonly SerialDisposable _exerciceDisposable = new();
    private List<ILessonTopic> _lessonTopics = [];
    private ILessonTopic? _mostAdvancedTopic;
    private UIScreen _lessonScreen = null!;

    /// <summary>The running lesson, or the last one that ran.</summary>
    public LessonData LessonData { get; set; } = null!;

    /// <summary>Notifies on every assignment, also when one exercise follows another.</summary>
    public ReadOnlyReactiveValue<LessonState> CurrentLessonState => _lessonState;

    public ReadOnlyReactiveValue<Exercice?> CurrentExercice => _currentExercice;

    /// <summary>Null before the first run.</summary>
    public ExerciceSequence? ExerciceSequence => _exerciceSequence.Value;

    public ReadOnlyReactiveValue<ExerciceSequence?> ExerciceSequenceProperty => _exerciceSequence;

    public ReadOnlyReactiveValue<ILessonTopic?> CurrentTopic => _currentTopic;

    /// <summary>Which step of the explanation its page shows.</summary>
    public ReadOnlyReactiveValue<int> ExplanationStep => _explanationStep;

    public bool HasNoExercice => ExerciceSequence is not { Count: > 0 };

    public void InitLesson(LessonData lesson, UIScreen screen)
    {
        if (_lessonState.Value == LessonState.Started)
            return;

        _lessonScreen = screen;
        screen.Open();
        LessonData = lesson;
        _explanationStep.Value = 0;
        ChangeState(LessonState.Started);
    }

    public void SetExerciceSequence(ExerciceSequence sequence)
    {
        _currentExercice.Value = null;
        _currentTopic.Value = null;
        _exerciceSequence.Value = sequence;
        _lessonTopics = [.. sequence.Exercices.Select(static exercice => exercice.Topic).Distinct()];
    }

    /// <summary>Shows the first page, after the start animation. Does nothing if the player has left the lesson meanwhile.</summary>
    public void StartLesson()
    {
        if (_lessonState.Value != LessonState.Started)
            return;

        if (!HasNoExercice)
        {
            GoToNextExercice(isIntro: true);
            return;
        }

        ChangeState(LessonState.LessonExplanationPage);
        _currentExercice.Value = null;
        LessonsEvents.Instance.IntroScreenDisplayed(LessonData, relatedExercice: null);
    }

    /// <summary>
    /// Moves to the next exercise, or to the page before it, and returns that exercise. Finishes the lesson and returns null when
    /// none is left.
    /// </summary>
    public Exercice? GoToNextExercice(bool isIntro)
    {
        if (HasNoExercice)
            return null;
        if (ExerciceSequence!.PickFirstNotFinished() is not { } next)
        {
            FinishLesson();
            return null;
        }

        var previous = _currentExercice.Value;
        next.Prepare();
        _currentExercice.Value = next;
        RefreshTopic(next);
        if (ShouldSkipLessonPageBetweenExercices(previous, next))
            ChangeState(LessonState.Exercice);
        else
        {
            var isExplanation = LessonData is not WordLessonData || isIntro && HasLessonExplanationAndWords();
            ChangeState(isExplanation ? LessonState.LessonExplanationPage : LessonState.WordLessonPage);
            LessonsEvents.Instance.IntroScreenDisplayed(LessonData, next);
        }

        ListenToEndOfCurrentExercice();
        return next;
    }

    /// <summary>Ends the run, whether or not the player has done everything.</summary>
    public void FinishLesson()
    {
        if (_lessonState.Value == LessonState.NotStarted)
            return;

        StopListeningToEndOfExercice();
        var success = ExerciceSequence!.IsFinished();
        ChangeState(LessonState.NotStarted);
        if (_lessonScreen.IsInStack.Value)
            _lessonScreen.Close();
        LessonsEvents.Instance.LessonFinished(success, LessonData);
    }

    void IActivity.End() => FinishLesson();

    /// <summary>Goes on from a page to the next one or to the exercise.</summary>
    public void ContinueLesson()
    {
        if (!_lessonState.Value.IsLessonPage() || HasNoExercice)
            return;

        if (_lessonState.Value == LessonState.LessonExplanationPage && _explanationStep.Value < ExplanationLine.CountSteps(LessonData.Description) - 1)
            _explanationStep.Value++;
        else if (_lessonState.Value == LessonState.LessonExplanationPage && HasLessonExplanationAndWords())
            ChangeState(LessonState.WordLessonPage);
        else if (IsMostAdvancedTopic(_currentTopic.Value))
        {
            ChangeState(LessonState.Exercice);
            LessonsEvents.Instance.StartExercice();
        }
        else
            _currentTopic.Value = _lessonTopics[_lessonTopics.IndexOf(_currentTopic.Value!) + 1];
    }

    /// <summary>Goes back from an exercise to its page, and from a page to the one before it. After the exercise, the next one comes by itself.</summary>
    public void BackAction()
    {
        if (_currentExercice.Value?.IsFinished() == true)
            return;

        if (_lessonState.Value == LessonState.Exercice)
            ChangeState(LessonData is WordLessonData { SkipWordPages: false } ? LessonState.WordLessonPage : LessonState.LessonExplanationPage);
        else if (_lessonState.Value == LessonState.LessonExplanationPage && _explanationStep.Value > 0)
            _explanationStep.Value--;
        else if (_lessonState.Value == LessonState.WordLessonPage && _currentTopic.Value is { } topic)
        {
            var index = _lessonTopics.IndexOf(topic);
            if (index > 0)
                _currentTopic.Value = _lessonTopics[index - 1];
            else if (index == 0 && HasLessonExplanationAndWords())
                ChangeState(LessonState.LessonExplanationPage);
        }
    }

    /// <summary>Auto-finishes the following exercises of the topic, up to the first that may not be skipped.</summary>
    public void SkipAllConsecutiveExerciceFromSameTopic(Exercice? exercice, ILessonTopic topic)
    {
        while (exercice is { IsSkipable: true } && ReferenceEquals(exercice.Topic, topic))
        {
            StopListeningToEndOfExercice();
            exercice.AutoFinish();
            NotifyExerciceFinished(justFinished: true);
            NotifyExerciceFinished(justFinished: false);
            exercice = GoToNextExercice(isIntro: false);
        }
    }

    public bool IsFirstTopic(ILessonTopic? topic) => topic != null && _lessonTopics.IndexOf(topic) == 0;

    /// <summary>Whether this is the topic of the next exercise; false while the player views an earlier topic's page.</summary>
    public bool IsMostAdvancedTopic(ILessonTopic? topic) => ReferenceEquals(topic, _mostAdvancedTopic);

    public bool HasLessonExplanationAndWords() => LessonData is WordLessonData { HasExplanation: true, SkipWordPages: false };

    /// <summary>
    /// A page comes only before the first exercise of each topic. Single-topic lessons and lessons without word pages show one only
    /// at the beginning.
    /// </summary>
    public bool ShouldSkipLessonPageBetweenExercices(Exercice? previous, Exercice next) =>
        previous != null && previous != next
        && (LessonData is SingleTopicLessonData or WordLessonData { SkipWordPages: true } || ReferenceEquals(previous.Topic, next.Topic));

    public bool IsHaException() => GetCurrentRelatedException()?.IsHaException() ?? false;

    public bool IsHeException() => GetCurrentRelatedException()?.IsHeException() ?? false;

    protected override void OnDestroyed() => _exerciceDisposable.Dispose();

    /// <summary>The pronunciation exceptions of the word being typed.</summary>
    private IExceptionInKanaPronunciation? GetCurrentRelatedException() => _currentExercice.Value switch
    {
        WriteEntryReadingExercice reading => reading.Entry,
        WriteConjugationFormExercice conjugation => conjugation.ConjugatedEntryAnswer,
        _ => null,
    };

    private void ChangeState(LessonState state) => _lessonState.SetValue(state, forceNotify: true);

    private void RefreshTopic(Exercice exercice) => _currentTopic.Value = _mostAdvancedTopic = exercice.Topic;

    private void ListenToEndOfCurrentExercice()
    {
        var isFinished = _currentExercice.Value!.IsFinishedObservable;
        _exerciceDisposable.Disposable = Disposable.Combine(
            isFinished.Subscribe(_ => NotifyExerciceFinished(justFinished: true)),
            isFinished.Delay(DelayInSecBeforePassingToNextMinigame).SelectMany(_ => WhenLastWordIsSaid()).Subscribe(_ =>
            {
                NotifyExerciceFinished(justFinished: false);
                GoToNextExercice(isIntro: false);
            }));
    }

    /// <summary>Cards say their word when it is matched. Whoever hears voices hears the last one to its end.</summary>
    private Observable<Unit> WhenLastWordIsSaid() =>
        _currentExercice.Value is FlashCardAssociationExercice && AudioOptions.AreVoicesHeard && AudioEvents.Instance.CurrentVoicesRunningCount > 0
            ? AudioEvents.Instance.OnAllVoiceStopped.Take(1)
            : Observable.Return(Unit.Default);

    private void StopListeningToEndOfExercice() => _exerciceDisposable.Disposable = null;

    private static void NotifyExerciceFinished(bool justFinished)
    {
        if (justFinished)
            LessonsEvents.Instance.ExerciceJustFinished();
        else
            LessonsEvents.Instance.ExerciceFinished();
    }
}
