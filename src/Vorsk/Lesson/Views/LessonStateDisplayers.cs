using FeatureUnlock;
using UITools;

// Parts of the lesson screen that are shown or hidden by the lesson's state.

/// <summary>Shows its content except during the start animation.</summary>
public sealed class LessonCanvasDisplayer : WidgetWithContent
{
    protected override void OnStarted() => this.GetAbove<LessonDataContainer>()!.CurrentLessonState
        .Subscribe(state => Show(state == LessonState.Exercice || state.IsLessonPage()))
        .AddTo(this);
}

/// <summary>Shows its content in certain states. Its animations, if it has any, also play when the next topic or page comes.</summary>
public sealed class LessonStateWidgetDisplayer : WidgetWithContent
{
    [Authored] private LessonState _lessonState;
    [Authored] private LessonState[]? _otherStates;
    [Authored] private BasicReversedAnimator[] _animators = [];

    protected override void OnStarted()
    {
        var data = this.GetAbove<LessonDataContainer>()!;
        if (_animators.Length > 0)
            data.CurrentLessonState.CombineLatest(data.CurrentTopic, data.ExplanationStep, static (state, _, _) => state).Subscribe(Refresh).AddTo(this);
        else
            data.CurrentLessonState.Skip(1).Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(LessonState state)
    {
        var isShown = state == _lessonState || _otherStates?.Contains(state) == true;
        Show(isShown);
        if (!isShown)
            return;

        foreach (var animator in _animators)
            animator.Animate();
        _content!.Get<HurriedPressGuard>()?.Restart();
    }
}

/// <summary>Hides the navigation bar in a lesson without exercises.</summary>
public sealed class LessonNavigationBarDisplayer : WidgetWithContent
{
    protected override void OnStarted() =>
        this.GetAbove<LessonDataContainer>()!.ExerciceSequenceProperty.Subscribe(sequence => Show(sequence is { Count: > 0 })).AddTo(this);
}

/// <summary>Shows its content in a lesson without exercises.</summary>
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
        _data.CurrentLessonState.CombineLatest(_data.CurrentTopic, _data.ExplanationStep, CanGoBack).Subscribe(Show).AddTo(this);
    }

    private bool CanGoBack(LessonState state, ILessonTopic? topic, int explanationStep) =>
        state == LessonState.Exercice
        || state == LessonState.LessonExplanationPage && explanationStep > 0
        || state == LessonState.WordLessonPage && (_data.HasLessonExplanationAndWords() || !_data.IsFirstTopic(topic));
}

/// <summary>Shows the button that skips a word's exercises, once the feature on its object is unlocked.</summary>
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
