using SaveSystem;
using Tools;
using UIFlow;

namespace Tests.SRSTests;

/// <summary>The review test asks for the most urgent words, and its answers move their due dates.</summary>
public sealed class ReviewTests : GameTest
{
    private readonly TestCalendar _calendar = new(new DateTime(2031, 4, 1, 12, 0, 0));
    private readonly TestDataContainer _runner;
    private int _completed;

    public ReviewTests()
    {
        Time.Calendar = _calendar;
        Scenes.OpenOnTopNow("Scenes/Start");
        Directory.CreateDirectory($"{Files.DataFolder}/slot");
        foreach (var holder in (BasicSaveData[])[Known, Reviews, Count])
            holder.Load($"{Files.DataFolder}/slot");
        var screen = Assets.Load<Template>("Templates/Screens/Test").Copy();
        Scenes.Add(screen);
        _runner = screen.Get<TestDataContainer>()!;

        var reward = new SceneObject("Reward");
        reward.AddComponent<Told>().OnTriggered = () => _completed++;
        reward.AddComponent<TriggerAfterSmartTestCompleted>();
        Scenes.Add(reward);
        Frames(2);
    }

    private static WordsSavedDataHolder Known => Assets.Load<WordsSavedDataHolder>("Saves/Words");

    private static LearningWordsSaveDataHolder Reviews => Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");

    private static SmartTestSavedDataHolder Count => Assets.Load<SmartTestSavedDataHolder>("Saves/ReviewTests");

    private static JapaneseWordDictionary Dictionary => Assets.Load<JapaneseWordDictionary>("Text/Words");

    private static string[] WordsToAsk => [.. SmartTestGenerationUtils.GetWordsForSmartTest(Reviews, Dictionary).Select(word => word.Key)];

    [Fact]
    public void New_words_come_first_then_due_ones_then_any()
    {
        Assert.Empty(WordsToAsk);
        string[] words = [.. Discover("p1g1").Concat(Discover("p1g2"))];
        Assert.Equal(words[..10], WordsToAsk);

        foreach (var word in words)
            Reviews.NotifySuccess(word, isSuccess: true, save: false);
        GameOptions.Instance.TestQuestionNumber.Value = words.Length + 1;
        Assert.Equal(words.Order(), WordsToAsk.Order());

        _calendar.Now += TimeSpan.FromHours(12);
        Reviews.AddNewWord("K00040", save: false);
        Reviews.NotifySuccess("K00040", isSuccess: false, save: false);
        _calendar.Now += TimeSpan.FromHours(11);
        Assert.Equal(["K00040"], WordsToAsk);
        Reviews.AddNewWord("K00041", save: false);
        Assert.Equal(["K00041"], WordsToAsk);
    }

    [Fact]
    public void Answers_move_the_due_dates()
    {
        var words = Discover("p1g1");
        Open();
        var mistaken = ((DictionaryEntry)_runner.CurrentQuestion.Value!.Topic).Key;
        Answer("wrong");
        while (_runner.IsTestRunning)
            Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());

        Assert.Equal((1, 1), (_completed, Count.SmartTestCount));
        Assert.Equal(TimeSpan.FromHours(6), Reviews.Get(mistaken)!.ReviewDeadline);
        Assert.All(words.Where(word => word != mistaken), word => Assert.Equal(TimeSpan.FromDays(1), Reviews.Get(word)!.ReviewDeadline));
        Assert.Equal(words.Length - 1, _runner.TestResult.Value!.AnsweredTopics.Count(topic => !_runner.TestResult.Value.MadeMistakeOn(topic)));
        Reviews.Load($"{Files.DataFolder}/slot");
        Assert.Equal(0, Reviews.GetWordsToReviewTodayTotalCount());
    }

    [Fact]
    public void A_test_that_is_left_reviews_only_what_it_asked()
    {
        var words = Discover("p1g1");
        Open();
        Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());
        _runner.FinishTest();

        Assert.Equal((0, 1), (_completed, Count.SmartTestCount));
        Assert.Equal(words.Length - 1, Reviews.GetWordsToReviewTodayTotalCount());
    }

    [Fact]
    public void A_test_that_is_closed_counts_at_once_and_not_again_when_it_is_resumed()
    {
        var words = Discover("p1g1");
        Open();
        var first = ((DictionaryEntry)_runner.CurrentQuestion.Value!.Topic).Key;
        Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());
        Read();
        Tap(Key.Escape);
        Seconds(0.5);

        Reviews.Load($"{Files.DataFolder}/slot");
        Assert.Equal((0, 1, words.Length - 1), (_completed, Count.SmartTestCount, Reviews.GetWordsToReviewTodayTotalCount()));

        _calendar.Now += TimeSpan.FromDays(2);
        Open();
        while (_runner.IsTestRunning)
            Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());
        Assert.Equal((1, 1, 1), (_completed, Count.SmartTestCount, Reviews.Get(first)!.HistoryCount));
    }

    private static string[] Discover(string lesson)
    {
        var words = Dictionary.GetWordsFromLesson(lesson)!;
        foreach (var word in words)
        {
            Known.UnlockWord(word.Key, save: false);
            Reviews.AddNewWord(word.Key, save: false);
        }

        return Array.ConvertAll(words, static word => word.Key);
    }

    private void Open()
    {
        Assets.Load<LanguageTestVariable>("Tests/Current").SetValue(SmartTestGenerationUtils.GenerateTest(
            Known, Assets.Load<JapaneseWordsDictionaries>("Dictionary/All"), Assets.Load<ConjugationSaveDataHolder>("Saves/ConjugationForms"),
            Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences"), Reviews, Dictionary));
        Assets.Load<UIScreen>("Screens/Test").Open();
        Seconds(0.5);
    }

    private void Answer(string? answer)
    {
        _runner.AnswerCurrentQuestion(answer, waitBeforeGoingToNextQuestion: true);
        _runner.GoToNextQuestion();
    }

    private sealed class Told : Component, ITriggerable
    {
        public Action OnTriggered { get; set; } = null!;

        public void Trigger(SceneObject? source = null) => OnTriggered();
    }
}
