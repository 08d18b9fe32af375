public enum LessonState
{
    /// <summary>The lesson is set up and its start animation plays.</summary>
    Started = 0,
    Exercice = 1,
    LessonExplanationPage = 3,
    NotStarted = 4,
    /// <summary>The page of one word.</summary>
    WordLessonPage = 5,
}

public static class LessonStateExtensions
{
    public static bool IsLessonPage(this LessonState state) => state is LessonState.WordLessonPage or LessonState.LessonExplanationPage;
}
