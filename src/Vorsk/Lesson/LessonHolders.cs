using Tools;

/// <summary>The lesson that the views at and below its object show.</summary>
public sealed class LessonReactiveDataContainer : ReactivePropertyDataContainer<LessonData?>;

/// <summary>A word lesson that scenes share.</summary>
public sealed class WordLessonReactiveVariable : ReactiveVariable<WordLessonData?>;

/// <summary>Shows the shared word lesson at its object.</summary>
public sealed class WordLessonDataSetterFromVariable : Component
{
    [Authored] private WordLessonReactiveVariable _wordLesson = null!;

    protected override void OnCreated()
    {
        var container = this.Get<LessonReactiveDataContainer>()!;
        _wordLesson.Property.Subscribe(lesson => container.SetValue(lesson)).AddTo(this);
    }
}
