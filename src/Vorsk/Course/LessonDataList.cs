using Tools;

/// <summary>Every lesson of the game.</summary>
public sealed class LessonDataList : StaticDataHolder<LessonData[]>
{
    /// <summary>The first lesson with the key.</summary>
    public LessonData? GetLesson(string key) => Array.Find(Value, lesson => lesson.Key == key);

    /// <summary>The last word lesson of the course.</summary>
    public WordLessonData GetLastWordLesson() =>
        Value.OfType<WordLessonData>().OrderByDescending(lesson => lesson.Prefecture).ThenByDescending(lesson => lesson.Group).First();
}
