/*
 * Loads a handwritten save into the holder of lessons, completes lessons and reads back the
 * events, the queries and the file. The constructor writes three small lessons, their list and the
 * holder as assets; the test has to write the save into the slot before it calls Load.
 */
using Tests.SaveSystemTests;

namespace Tests.LessonTests;

/// <summary>The slot remembers completed lessons, and how far the player got in others.</summary>
public sealed class CompletedLessons : SaveTest
{
    public CompletedLessons()
    {
        for (var group = 1; group <= 3; group++)
            Write($"Lessons/p1g{group}.json", $$"""{ "type": "WordLessonData", "prefecture": 1, "group": {{group}} }""");
        Write("Lessons/All.json", """{ "type": "LessonDataList", "value": ["Lessons/p1g1", "Lessons/p1g2", "Lessons/p1g3"] }""");
        Write("Lessons.json", """{ "type": "LessonsSavedDataHolder", "saveFileName": "lessons", "isCrypted": false, "gameLessons": "Lessons/All" }""");
    }

    [Fact]
    public void A_lesson_that_is_completed_runs_no_longer()
    {
        // C lists the completed lessons, R the running ones. p1g1 stands there twice.
        WriteInSlot("lessons.data", """{"C":["p1g3"],"R":[{"K":"p1g1","N":4,"T":9},{"K":"p1g2","N":0,"T":0},{"K":"p1g1","N":5,"T":10}]}""");
        var holder = Assets.Load<LessonsSavedDataHolder>("Lessons");
        var completed = new List<string>();
        holder.Load(Slot);
        holder.LessonCompletedObservable.Subscribe(lesson => completed.Add(lesson.Key));
        var lessons = Assets.Load<LessonDataList>("Lessons/All").Value;
        // p1g1 counts as 5 of 10, from its second entry. p1g2 with 0 of 0 gives 1 without being
        // finished.
        Assert.Equal([0.5f, 1, 1], lessons.Select(holder.GetLessonProgress));
        Assert.Equal([false, false, true], lessons.Select(holder.IsLessonFinished));
        Assert.True(lessons.All(holder.IsLessonStarted));

        holder.CompleteLesson(lessons[0], save: true);
        holder.CompleteLesson(lessons[0], save: true);
        holder.CompleteLesson(lessons[2], save: true);

        // Neither the second completion of p1g1 nor that of p1g3, already completed in the save,
        // is announced.
        Assert.Equal(["p1g1"], completed);
        Assert.Equal([lessons[0], lessons[2]], holder.GetLessonsFinished());
        // Completing p1g1 removed both of its running entries. The file keeps the order of
        // completion, while GetLessonsFinished above gave that of the lesson list.
        Assert.Equal("""{"C":["p1g3","p1g1"],"R":[{"K":"p1g2","N":0,"T":0}]}""", holder.ReadSaveFileContent(Slot));
    }
}
