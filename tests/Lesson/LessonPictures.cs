/*
 * Walks through three lessons and the list of finished lessons and saves pictures on the way;
 * nothing is asserted. LookAt follows the state of the running lesson until it is no longer
 * started, turning pages and letting exercises finish by themselves. The pauses give each screen
 * time to settle before its picture.
 */
using UIFlow;

namespace Tests.LessonTests;

/// <summary>Every page and kind of exercise, for people to look at.</summary>
public sealed class LessonPictures : GameTest
{
    private static LessonDataContainer Run => LessonManager.Instance.Get<LessonDataContainer>()!;

    [PictureFact]
    public void Can_be_looked_at()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Frames(2);
        foreach (var lesson in (string[])["p1g1", "p1g7", "mashita"])
            LookAt(lesson);
    }

    [PictureFact]
    public void The_list_can_be_looked_at()
    {
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        Frames(2);
        foreach (var lesson in Assets.Load<LessonDataList>("Lessons/All").Value.Take(14))
            Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").CompleteLesson(lesson, save: false);
        Assets.Load<UIScreen>("Screens/Lessons").Open();
        Seconds(0.5);
        SavePicture("lessons");
        Scenes.FindAll<Toggle>().First(toggle => toggle.Object.Name == "FilterTab").IsOn = true;
        Seconds(0.5);
        SavePicture("lessons, filters");
    }

    private static void LookAt(string lesson)
    {
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>($"Lessons/{lesson}"));
        // Still within the opening; the further second below leads past it to the first page.
        Seconds(2.4);
        SavePicture($"lesson, {lesson} begins");
        Seconds(1);
        var seen = new HashSet<string>();
        // The state is read once per round, so the picture and the step that follows refer to the
        // same one.
        while (Run.CurrentLessonState.Value is var state and not LessonState.NotStarted)
        {
            Seconds(0.4);
            // An exercise is known by its type and photographed once per lesson. A page is known
            // by its state and its dictionary entry, so each word gets its own; a topic of another
            // kind leaves that part empty.
            var shown = state == LessonState.Exercice ? Run.CurrentExercice.Value!.GetType().Name : $"{state} {Run.CurrentTopic.Value as DictionaryEntry}";
            if (seen.Add(shown))
                SavePicture($"lesson, {lesson} {shown}");
            if (state.IsLessonPage())
                Run.ContinueLesson();
            else
                Run.CurrentExercice.Value!.AutoFinish();
            Seconds(0.6);
        }
    }
}
