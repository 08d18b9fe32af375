using Tools;

/// <summary>Holds the lesson for the views on its object and its children.</summary>
public sealed class LessonReactiveDataContainer : ReactivePropertyDataContainer<LessonData?>;

/// <summary>A word lesson shared between scenes.</summary>
public sealed class WordLessonReactiveVariable : ReactiveVariable<WordLessonData?>;

/// <summary>Copies the shared word lesson into the container on its object.</summary>
public sealed class WordLessonDataSetterFromVariable : Component
{
    [Authored] private WordLessonReactiveVariable _wordLesson = null!;

    protected override void OnCreated()
    {
        var container = this.Get<LessonReactiveDataContainer>()!;
        _wordLesson.Property.Subscribe(lesson => container.SetValue(lesson)).AddTo(this);
    }
}
