using SaveSystem;
using Tests.SmartTestTests;

namespace Tests.SaveTests;

/// <summary>What runs when the player leaves a saved game is saved there, and doesn't go on in the next one.</summary>
public sealed class LeftSlots : LearnerTest
{
    private readonly string _slot;

    public LeftSlots() => _slot = Reviews.GetCurrentSaveDirectory();

    private static LessonsSavedDataHolder Lessons => Assets.Load<LessonsSavedDataHolder>("Saves/Lessons");

    private static LessonDataContainer Lesson => LessonManager.Instance.Get<LessonDataContainer>()!;

    [Theory]
    [InlineData(3, false, null, 3)]
    [InlineData(3, true, null, 3)]
    [InlineData(int.MaxValue, false, "p1g1", 0)]
    [InlineData(int.MaxValue, true, "p1g1", 0)]
    public void A_lesson_ends_in_the_slot_where_it_began(int exercices, bool closesWindow, string? finished, int steps)
    {
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p1g1"));
        Lesson.StartLesson();
        foreach (var exercice in Lesson.ExerciceSequence!.Exercices.Take(exercices))
            exercice.AutoFinish();

        if (closesWindow)
        {
            Assert.True(App.DelaysClosing!());
            Frames();
            Assert.True(App.IsQuitting);
            Restart();
        }
        else
        {
            SaveManager.Instance.StartNewGame();
            Seconds(12);
        }

        Assert.Equal("", OpenScreens);
        Assert.False(Lessons.IsLessonStarted("p1g1"));
        Assert.Equal(0, Reviews.Count);
        var left = Lessons.ReadData(_slot)!;
        Assert.Equal((finished, steps), (left.C?.LastOrDefault(), left.R?.LastOrDefault()?.N ?? 0));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_answers_of_a_review_are_kept_where_they_were_given(bool closesWindow)
    {
        Learn(1);
        ClickOn("Book");
        ClickOn("QuickReview");
        new MouseHands().Answer(RunningTest.CurrentQuestion!);
        Seconds(0.2);

        if (closesWindow)
            Continue();
        else
        {
            SaveManager.Instance.StartNewGame();
            Seconds(12);
            Assert.Equal((0, ""), (Reviews.Count, OpenScreens));
            SaveManager.Instance.LoadFromFullDirectory(_slot);
            Seconds(12);
        }

        Assert.Single(Reviews.GetAll(), static word => word.HistoryCount == 1);
        Assert.Equal(1, Assets.Load<SmartTestSavedDataHolder>("Saves/ReviewTests").SmartTestCount);
    }
}
