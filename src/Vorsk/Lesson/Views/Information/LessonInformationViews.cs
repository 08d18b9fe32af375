using MVVM;
using Tools;
using UITools;

// What goes with the lesson of the nearest container above.

/// <summary>Shows a sign in the colour of each category of the lesson.</summary>
public sealed class LessonCategoryIndicatorsDisplayer : Component
{
    [Authored] private Image[] _indicators = [];
    [Authored] private LessonCategoryDataLibrary _library = null!;

    protected override void OnEnabled() => this.GetAbove<LessonReactiveDataContainer>()!.Property.Subscribe(Refresh).AddToEnabled(this);

    private void Refresh(LessonData? lesson)
    {
        var categories = lesson == null ? [] : lesson.GetCategories();
        for (var i = 0; i < _indicators.Length; i++)
        {
            _indicators[i].Object.SetActive(i < categories.Count);
            if (i < categories.Count)
                _indicators[i].Material = _library.GetColorMaterial(categories[i]);
        }
    }
}

/// <summary>Shows how far the player has got in the lesson.</summary>
public sealed class LessonVisualIndicatorProgressBarView : ProgressBarView
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    private LessonReactiveDataContainer _data = null!;

    protected override void OnCreated()
    {
        _data = this.GetAbove<LessonReactiveDataContainer>()!;
        _data.Property.Subscribe(_ => Refresh()).AddTo(this);
        LessonsEvents.Instance.OnLessonFinished.QuietFrames(2).Subscribe(_ => Refresh()).AddTo(this);
    }

    private void Refresh()
    {
        if (_data.Value is { } lesson)
            SetValue(_lessonSavedData.GetLessonProgress(lesson));
    }
}

/// <summary>Gives the sentences of a lesson about one point to their places, and hides itself where there are none.</summary>
public sealed class SingleTopicLessonExempleSentencesDataSetter : Component
{
    [Authored] private ExempleSentenceDataContainer[] _dataList = [];

    protected override void OnStarted() => this.GetAbove<LessonReactiveDataContainer>()!.Property.Subscribe(Refresh).AddTo(this);

    private void Refresh(LessonData? lesson)
    {
        var sentences = lesson is SingleTopicLessonData topic ? topic.ExempleSentences : [];
        Object.SetActive(sentences.Length > 0);
        for (var i = 0; sentences.Length > 0 && i < _dataList.Length; i++)
            _dataList[i].SetValue(sentences.ElementAtOrDefault(i));
    }
}

public sealed class AnimationTriggerOnLessonChanged : ContainerAnimationTrigger<LessonData>;
