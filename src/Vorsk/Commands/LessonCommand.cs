using DevConsole;

public sealed class LessonCommand : ConsoleCommand
{
    [Authored] private LessonDataList _lessonList = null!;
    [Authored] private LessonsSavedDataHolder _savedLessons = null!;

    public override string Help =>
        "Start a lesson.\n"
        + $"To start a lesson: {CommandWord} lessonName\n"
        + $"To unlock a lesson: {CommandWord} unlock lessonName\n"
        + $"To unlock all the lessons: {CommandWord} unlock all\n"
        + $"To check the list of the lesson names: {CommandWord} -list.\n";

    public override int Process(string[] args) => args switch
    {
        null or [] or ["unlock"] => ErrorCodes.MissingArgument,
        ["-list", ..] => WriteList("lessons", _lessonList.Value.Select(static lesson => lesson.Name)),
        ["unlock", "all", ..] => Apply(_lessonList.Value, Complete),
        ["unlock", var name, ..] => Apply(Named(name), Complete),
        [var name, ..] => Apply(Named(name), static lesson => LessonManager.Instance.StartLesson(lesson)),
    };

    private static int Apply(LessonData[] lessons, Action<LessonData> action)
    {
        Array.ForEach(lessons, action);
        return lessons.Length > 0 ? ErrorCodes.OK : ErrorCodes.WrongArgument;
    }

    private LessonData[] Named(string name) => Array.FindAll(_lessonList.Value, lesson => lesson.Name == name);

    /// <summary>Also raises the event of a passed lesson, which gives its words and forms and moves the story on.</summary>
    private void Complete(LessonData lesson)
    {
        if (_savedLessons.IsLessonFinished(lesson))
            return;

        _savedLessons.CompleteLesson(lesson, save: true);
        LessonsEvents.Instance.LessonFinished(success: true, lesson);
    }
}
