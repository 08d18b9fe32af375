/*
 * Starts a lesson from the console or, with the verb "unlock", marks it as passed without playing
 * it. CatalogCommand supplies the handling of arguments, and this class the lessons, the lookup by
 * name and the action. Starting goes through LessonManager, while unlocking writes the save data
 * and raises the event itself.
 */
using DevConsole;

public sealed class LessonCommand : CatalogCommand<LessonData>
{
    [Authored] private LessonDataList _lessonList = null!;
    [Authored] private LessonsSavedDataHolder _savedLessons = null!;

    public override string Help =>
        "Start a lesson.\n"
        + $"To start a lesson: {CommandWord} lessonName\n"
        + $"To unlock a lesson: {CommandWord} {Verb} lessonName\n"
        + $"To unlock all the lessons: {CommandWord} {Verb} {AllArg}\n"
        + $"To check the list of the lesson names: {CommandWord} {ListArg}.\n";

    protected override string Verb => "unlock";

    protected override IEnumerable<LessonData> All => _lessonList.Value;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("lessons", All.Select(static lesson => lesson.Name));

    protected override LessonData? Find(string key) => All.FirstOrDefault(lesson => lesson.Name == key);

    /// <summary>Only one lesson can run at a time.</summary>
    protected override bool Accepts(string[] args) => args[0] != AllArg;

    protected override void Apply(LessonData element, string[] args)
    {
        if (HasVerb(args))
            Complete(element);
        else
            LessonManager.Instance.StartLesson(element);
    }

    /// <summary>Also raises the event of a passed lesson, which gives its words and forms and moves the story on.</summary>
    private void Complete(LessonData lesson)
    {
        // A lesson that is already finished is left alone, so its event is not raised a second
        // time when all lessons are unlocked.
        if (_savedLessons.IsLessonFinished(lesson))
            return;

        // The lesson is saved before the event, so listeners that check the saved lessons already
        // find it finished.
        _savedLessons.CompleteLesson(lesson, save: true);
        LessonsEvents.Instance.LessonFinished(success: true, lesson);
    }
}
