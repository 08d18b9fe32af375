using FeatureUnlock;
using UITools;

// Parts of the lesson screen that come and go with what the lesson shows.

/// <summary>Shows everything but the opening.</summary>
public sealed class LessonCanvasDisplayer : WidgetWithContent
{
    protected override void OnStarted() => this.GetAbove<LessonDataContainer>()!.CurrentLessonState
        .Subscribe(state => Show(state == LessonState.Exercice || state.IsLessonPage()))
        .AddTo(this);
}

/// <summary>Shows its content in certain states. Its animations, if it has any, also play when the next topic comes.</summary>
public sealed class LessonStateWidgetDisplayer : WidgetWithContent
{
    [Authored] private LessonState _lessonState;
    [Authored] private LessonState[]? _otherStates;
    [Authored] private BasicReversedAnimator[] _animators = [];

    protected override void OnStarted()
    {
        var data = this.GetAbove<LessonDataContainer>()!;
        if (_animators.Length > 0)
            data.CurrentLessonState.CombineLatest(data.CurrentTopic, static (state, _) => state).Subscribe(Refresh).AddTo(this);
        else
            data.CurrentLessonState.Skip(1).Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(LessonState state)
    {
        var isShown = state == _lessonState || _otherStates?.Contains(state) == true;
        Show(isShown);
        if (isShown)
            foreach (var animator in _animators)
                animator.Animate();
    }
}

/// <summary>There is nowhere to go in a lesson that has only its page.</summary>
public sealed class LessonNavigationBarDisplayer : WidgetWithContent
{
    protected override void OnStarted() =>
        this.GetAbove<LessonDataContainer>()!.ExerciceSequenceProperty.Subscribe(sequence => Show(sequence is { Count: > 0 })).AddTo(this);
}

/// <summary>A lesson that has only its page is over when the player has read it.</summary>
public sealed class LessonOnlyPageDisplayer : WidgetWithContent
{
    protected override void OnStarted() =>
        this.GetAbove<LessonDataContainer>()!.ExerciceSequenceProperty.Subscribe(sequence => Show(sequence is { Count: 0 })).AddTo(this);
}

public sealed class LessonBackButtonDisplayer : WidgetWithContent
{
    private LessonDataContainer _data = null!;

    protected override void OnStarted()
    {
        _data = this.GetAbove<LessonDataContainer>()!;
        _data.CurrentLessonState.CombineLatest(_data.CurrentTopic, CanGoBack).Subscribe(Show).AddTo(this);
    }

    private bool CanGoBack(LessonState state, ILessonTopic? topic) =>
        state == LessonState.Exercice
        || (_data.HasLessonExplanationAndWords() ? state == LessonState.WordLessonPage : state.IsLessonPage() && !_data.IsFirstTopic(topic));
}

/// <summary>Lets the player skip the exercises of a word that they know already, once the feature on its object is open.</summary>
public sealed class LessonSkipTopicButtonDisplayer : WidgetWithContent
{
    private LessonDataContainer _data = null!;
    private FeatureObjectEnabler _featureEnabler = null!;

    protected override void OnCreated()
    {
        _data = this.GetAbove<LessonDataContainer>()!;
        _featureEnabler = this.Get<FeatureObjectEnabler>()!;
        _data.CurrentLessonState.CombineLatest(_data.CurrentTopic, CanSkip).Subscribe(Show).AddTo(this);
    }

    private bool CanSkip(LessonState state, ILessonTopic? topic) =>
        state.IsLessonPage()
        && _data.IsMostAdvancedTopic(topic)
        && _featureEnabler.ShouldBeShown()
        && _data is { HasNoExercice: false, CurrentExercice.Value.IsSkipable: true };
}
