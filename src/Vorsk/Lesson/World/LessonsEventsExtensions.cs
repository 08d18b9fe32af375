using Tools;

// What changes in a scene when the player passes a lesson.

public static class LessonsEventsExtensions
{
    /// <summary>Each time that the player gets to the end of the lesson.</summary>
    public static Observable<Unit> WhenPassed(this LessonsEvents events, LessonData lesson) =>
        events.OnLessonFinished.Where(end => end.Success && end.Lesson == lesson).AsUnitObservable();
}
