public static class LessonsEventsExtensions
{
    /// <summary>Emits each time the player passes the lesson.</summary>
    public static Observable<Unit> WhenPassed(this LessonsEvents events, LessonData lesson) =>
        events.OnLessonFinished.Where(end => end.Success && end.Lesson == lesson).AsUnitObservable();
}
