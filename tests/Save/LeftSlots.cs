using Minigames;
using SaveSystem;
using Tests.SmartTestTests;

namespace Tests.SaveTests;

/// <summary>However the player leaves what they are doing, their saved game has what was answered and reached, and nothing goes on in the next one.</summary>
public sealed class LeftSlots : LearnerTest
{
    /// <summary>What is saved when the player leaves an activity, and when the game is killed in it.</summary>
    private static readonly (string Activity, string Left, string Killed)[] Outcomes =
    [
        // The words that a killed test hasn't asked are asked in the next one, which then counts.
        ("review", "1 right, 1 wrong, 1 test", "1 right, 1 wrong, 0 tests"),
        ("focus test", "1 right, 1 wrong, 1 test", "1 right, 1 wrong, 0 tests"),
        ("review without an answer", "0 right, 0 wrong, 0 tests", "0 right, 0 wrong, 0 tests"),
        ("battle", "1 right, 1 wrong, not won", "1 right, 1 wrong, not won"),
        // The last answer is still on the screen.
        ("battle to the end", "9 right, 1 wrong, won", "9 right, 1 wrong, not won"),
        ("lesson", "3 of 13", "3 of 13"),
        ("lesson to the end", "finished", "12 of 13"),
        // A killed minigame keeps the score that it had when it paused last.
        ("minigame", "50 points", "30 points"),
    ];

    private readonly string _slot;

    public LeftSlots() => _slot = Reviews.GetCurrentSaveDirectory();

    public static IEnumerable<object[]> Ways =>
        from outcome in Outcomes from way in (string[])["window", "signal", "other game", "kill"] select new object[] { outcome.Activity, way };

    private static LessonsSavedDataHolder Lessons => Assets.Load<LessonsSavedDataHolder>("Saves/Lessons");

    private static TestDataContainer TestScreen => Scenes.Find<TestStarterOnScreenOpened>()!.Get<TestDataContainer>()!;

    [Theory, MemberData(nameof(Ways))]
    public void What_was_answered_and_reached_is_there_afterwards(string activity, string way)
    {
        Begin(activity);
        Leave(way);

        Assert.Equal("", OpenScreens);
        var (_, left, killed) = Outcomes.First(outcome => outcome.Activity == activity);
        Assert.Equal(way == "kill" ? killed : left, OutcomeOf(activity));
    }

    private void Begin(string activity)
    {
        switch (activity)
        {
            case "review" or "review without an answer":
                Learn(1);
                ClickOn("Book");
                ClickOn("QuickReview");
                if (activity == "review")
                    Answer(TestScreen, false, true);
                break;
            case "focus test":
                Assets.Load<LanguageTestVariable>("Tests/Current").Value = KanjiTest();
                Open("Test");
                Answer(TestScreen, false, true);
                break;
            case "battle" or "battle to the end":
                // More than a battle asks, because it also asks words of lessons to come, which the next start forgets.
                Learn(8);
                BattleManager.Instance.StartBattle(Assets.Load<BattleData>("Story/Battles/rival1"));
                Seconds(6);
                var battle = BattleManager.Instance.Get<BattleDataContainer>()!;
                battle.StartTest();
                var rightAnswers = activity == "battle" ? 1 : 9;
                Answer(battle.Get<TestDataContainer>()!, [.. Enumerable.Repeat(true, rightAnswers), false]);
                break;
            case "lesson" or "lesson to the end":
                LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p1g1"));
                var lesson = LessonManager.Instance.Get<LessonDataContainer>()!;
                lesson.StartLesson();
                for (var steps = activity == "lesson" ? 3 : lesson.ExerciceSequence!.Count; steps > 0; steps--)
                {
                    lesson.CurrentExercice.Value!.AutoFinish();
                    Seconds(0.1);
                    while (steps > 1 && lesson.CurrentExercice.Value!.IsFinished())
                        Frames();
                }

                break;
            default:
                Assets.Load<MinigameData>("Story/Minigames/zephrin").Open();
                Seconds(5);
                var (events, score) = (Assets.Load<MinigameEvents>("Minigames/Events"), Assets.Load<GameScoreVariable>("Minigames/Score"));
                events.StartGame();
                score.Increment(30);
                events.PauseGame();
                events.ResumeGame();
                score.Increment(20);
                break;
        }

        Frames(3);
    }

    /// <summary>Leaves the game without waiting any longer, and goes on with it.</summary>
    private void Leave(string way)
    {
        if (way == "window")
        {
            Assert.True(App.DelaysClosing!());
            Frames();
            Assert.True(App.IsQuitting);
        }
        else if (way == "other game")
        {
            SaveManager.Instance.StartNewGame();
            Seconds(12);
            Assert.Equal((0, "", false), (Reviews.Count, OpenScreens, Lessons.IsLessonStarted("p1g1")));
            SaveManager.Instance.LoadFromFullDirectory(_slot);
            Seconds(12);
            return;
        }
        else if (way == "kill")
        {
            var remains = $"{Files.DataFolder}/Remains";
            FileUtils.CopyDirectoryContent(_slot, remains, deleteDestinationDirectoryContent: true);
            App.Close();
            FileUtils.CopyDirectoryContent(remains, _slot, deleteDestinationDirectoryContent: true);
        }

        // A signal closes the window too. When the system repeats it, the game ends at once, as it does here.
        Continue();
    }

    private static string OutcomeOf(string activity)
    {
        var tests = Assets.Load<SmartTestSavedDataHolder>("Saves/ReviewTests").SmartTestCount + Assets.Load<FocusTestSavedDataHolder>("Saves/FocusTests").TotalFocusTestCount;
        var answers = $"{Count(isRight: true)} right, {Count(isRight: false)} wrong";
        return activity.Split(' ')[0] switch
        {
            "review" or "focus" => $"{answers}, {tests} test{(tests == 1 ? "" : "s")}",
            "battle" => $"{answers}, {(Assets.Load<BattleSavedDataHolder>("Saves/Battles").HasWonBattle("rival1") ? "won" : "not won")}",
            "lesson" => Lessons.GetNotCompletedLesson("p1g1") is { } lesson ? $"{lesson.NStepFinished} of {lesson.Total}" : "finished",
            _ => $"{Assets.Load<MinigameSavedDataHolder>("Saves/Minigames").GetBestScore("zephrin")} points",
        };

        static int Count(bool isRight) => Reviews.GetAll().Count(word => word.GetDailyRecord(0)?.Success == isRight);
    }

    /// <summary>Goes on after each answer but the last, which stays on the screen.</summary>
    private static void Answer(TestDataContainer test, params bool[] answers)
    {
        foreach (var (index, isRight) in answers.Index())
        {
            if (index > 0)
                test.GoToNextQuestion();
            test.AnswerCurrentQuestion(isRight ? test.CurrentQuestion.Value!.Answer.GetFirstAnswer() : "wrong", waitBeforeGoingToNextQuestion: true);
        }
    }

    private static FocusKanjiTest KanjiTest()
    {
        var sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences");
        return new FocusKanjiTest(
            new FocusKanjiTestConfig(Enum.GetValues<TestQuestionType>(), 3, ['水', '人', '日']), Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues(), [],
            sentences.GetUnlockedExempleSentences(99, 99), [], Assets.Load<JapaneseWordsDictionaries>("Dictionary/All"), []);
    }
}
