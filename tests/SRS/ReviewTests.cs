/*
 * Plays the review test from discovery to saved due dates. Discover makes words known,
 * SmartTestGenerationUtils picks the ones to ask, the runner on the test screen takes the answers,
 * and these become reviews in the slot. The constructor sets a calendar that moves only by hand,
 * loads the three saves from one folder and adds the screen and a reward that counts completed
 * tests. Tests often load Reviews again, to see what was really written rather than what is in
 * memory.
 */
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
        // The calendar comes first because due dates are measured against it as soon as the saves
        // load.
        Time.Calendar = _calendar;
        Scenes.OpenOnTopNow("Scenes/Start");
        Directory.CreateDirectory($"{Files.DataFolder}/slot");
        foreach (var holder in (BasicSaveData[])[Known, Reviews, Count])
            holder.Load($"{Files.DataFolder}/slot");
        var screen = Assets.Load<Template>("Templates/Screens/Test").Copy();
        Scenes.Add(screen);
        _runner = screen.Get<TestDataContainer>()!;

        var reward = new SceneObject("Reward");
        // The action is set before the triggering component is added, because Told has nothing to
        // call until then.
        reward.AddComponent<Told>().OnTriggered = () => _completed++;
        reward.AddComponent<TriggerAfterSmartTestCompleted>();
        Scenes.Add(reward);
        Frames(2);
    }

    private static WordsSavedDataHolder Known => Assets.Load<WordsSavedDataHolder>("Saves/Words");

    private static LearningWordsSaveDataHolder Reviews => Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");

    private static SmartTestSavedDataHolder Count => Assets.Load<SmartTestSavedDataHolder>("Saves/ReviewTests");

    private static JapaneseWordDictionary Dictionary => Assets.Load<JapaneseWordDictionary>("Text/Words");

    /// <summary>
    /// Chosen afresh at each read, so it reflects the answers given just before.
    /// </summary>
    private static string[] WordsToAsk => [.. SmartTestGenerationUtils.GetWordsForSmartTest(Reviews, Dictionary).Select(word => word.Key)];

    [Fact]
    public void New_words_come_first_then_due_ones_then_any()
    {
        Assert.Empty(WordsToAsk);
        string[] words = [.. Discover("p1g1").Concat(Discover("p1g2"))];
        // All words are new here, and the default number of questions takes the first ten in the
        // order of discovery.
        Assert.Equal(words[..10], WordsToAsk);

        // One success each leaves no word new or due. With room for more questions than there are
        // words, the test falls back to all of them, in an order that does not matter.
        foreach (var word in words)
            Reviews.NotifySuccess(word, isSuccess: true, save: false);
        GameOptions.Instance.TestQuestionNumber.Value = words.Length + 1;
        Assert.Equal(words.Order(), WordsToAsk.Order());

        GameOptions.Instance.NumberOfReviewPerDay.Value = 1;
        foreach (var word in new[] { "K00040", "K00041" })
            Reviews.NotifySuccess(word, isSuccess: false, save: false);
        // A failed first review is due after 5.5 hours, so both words are due now, but the daily
        // limit of 1 lets only K00040 wait.
        _calendar.Now += TimeSpan.FromHours(6);
        Reviews.RefreshWordsToReviewTodayIfNeeded();
        Assert.Equal(["K00040"], WordsToAsk);
        Reviews.NotifySuccess("K00040", isSuccess: true, save: false);
        // The day's share is done and K00041 is merely counted as more due. It is still asked,
        // because due words beyond the limit come before words that are not due.
        Assert.Equal((0, 1), (Reviews.ToReviewNow.Value.Waiting, Reviews.ToReviewNow.Value.MoreDue));
        Assert.Equal(["K00041"], WordsToAsk);
        // A new word pushes the due K00041 out of the test altogether.
        Reviews.AddNewWord("K00042", save: false);
        Assert.Equal(["K00042"], WordsToAsk);
    }

    [Fact]
    public void Answers_move_the_due_dates()
    {
        var words = Discover("p1g1");
        Open();
        // Read before answering, since Answer moves on to the next question.
        var mistaken = ((DictionaryEntry)_runner.CurrentQuestion.Value!.Topic).Key;
        Answer("wrong");
        while (_runner.IsTestRunning)
            Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());

        Assert.Equal((1, 1), (_completed, Count.SmartTestCount));
        // Both delays fit a start of 11 hours: a success doubles it to 22, a failure halves it to
        // 5.5.
        Assert.Equal(TimeSpan.FromHours(5.5), Reviews.Get(mistaken)!.ReviewDeadline);
        Assert.All(words.Where(word => word != mistaken), word => Assert.Equal(TimeSpan.FromHours(22), Reviews.Get(word)!.ReviewDeadline));
        Assert.Equal(words.Length - 1, _runner.TestResult.Value!.AnsweredTopics.Count(topic => !_runner.TestResult.Value.MadeMistakeOn(topic)));
        // The test itself never saves here, so an empty waiting list after loading shows that
        // finishing the test wrote the reviews.
        Reviews.Load($"{Files.DataFolder}/slot");
        Assert.Equal(0, Reviews.ToReviewNow.Value.Waiting);
    }

    [Fact]
    public void A_test_that_is_left_reviews_only_what_it_asked()
    {
        var words = Discover("p1g1");
        Open();
        // Left without an answer, the test does not count and no word is lost.
        _runner.FinishTest();
        Assert.Equal((0, words.Length), (Count.SmartTestCount, Reviews.Count));

        Assets.Load<UIScreen>("Screens/TestSummary").Close();
        Open();
        Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());
        // One answer is enough for the test to count, but not for the reward, which needs a
        // completed test. The words not asked keep waiting.
        _runner.FinishTest();

        Assert.Equal((0, 1), (_completed, Count.SmartTestCount));
        Assert.Equal(words.Length - 1, Reviews.ToReviewNow.Value.Waiting);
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

        // Loading drops what is only in memory, so closing the screen must have saved both the
        // answer and the count.
        Reviews.Load($"{Files.DataFolder}/slot");
        Assert.Equal((0, 1, words.Length - 1), (_completed, Count.SmartTestCount, Reviews.ToReviewNow.Value.Waiting));

        // After two days the first word is due again. Its history still holds one review, so
        // resuming neither repeats the old answer nor counts a second test.
        _calendar.Now += TimeSpan.FromDays(2);
        Open();
        while (_runner.IsTestRunning)
            Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());
        Assert.Equal((1, 1, 1), (_completed, Count.SmartTestCount, Reviews.Get(first)!.HistoryCount));
    }

    [Fact]
    public void Who_plays_at_the_same_hour_finds_each_word_after_1_2_4_and_8_days()
    {
        // High enough that the daily limit never holds a due word back.
        GameOptions.Instance.NumberOfReviewPerDay.Value = 50;
        var (evening, asked) = (_calendar.Now, new Dictionary<string, (int Day, double DaysToNext)>());
        for (var (day, answers) = (0, 0); day < 30; day++)
        {
            _calendar.Now = evening.AddDays(day);
            Reviews.Load($"{Files.DataFolder}/slot");
            // A new lesson every third day: day 0 brings lesson 1, day 27 lesson 10.
            if (day % 3 == 0)
                Discover($"p1g{day / 3 + 1}");
            // One test asks only part of the waiting words, so the choice is repeated until none
            // waits.
            while (Reviews.ToReviewNow.Value.Waiting > 0)
                foreach (var key in WordsToAsk)
                {
                    // Answers drift later within an evening, so a word may be met again a little
                    // under 24 hours on. The delay of 22 hours for a day leaves room for that.
                    _calendar.Now += TimeSpan.FromSeconds(15);
                    if (asked.TryGetValue(key, out var last))
                        Assert.Equal(last.Day + Math.Max(1, last.DaysToNext), day);
                    var isRight = ++answers % 10 != 0;
                    // An unknown word leaves the default 0 in last, which is replaced by 0.5.
                    // Right answers then give 1, 2, 4 and 8 days; a failure at 4 gives 2.
                    asked[key] = (day, (last.DaysToNext > 0 ? last.DaysToNext : 0.5) * (isRight ? 2 : 0.5));
                    Reviews.NotifySuccess(key, isRight, save: false);
                }

            Reviews.Save();
        }

        Assert.InRange(Reviews.GetElementsCount(LearningStatus.Mastered, allowOverlap: true), asked.Count / 3, asked.Count / 2);
    }

    /// <summary>Saved games hold the answers, not the levels. Four more wrong than right answers are the most that a word has to make good.</summary>
    [Fact]
    public void Mastery_is_the_greatest_lead_of_right_answers()
    {
        var timing = Assets.Load<SRSData>("Dictionary/ReviewTiming");
        // Runs through all 4096 patterns of twelve answers; bit i tells whether answer i was
        // right.
        for (var answers = 0; answers < 1 << 12; answers++)
        {
            var successes = Enumerable.Range(0, 12).Select(i => (answers >> i & 1) == 1).ToArray();
            var (lead, greatest) = (0, 0);
            foreach (var success in successes)
            {
                // Nine failures leave the lead at -4, not -9, so five successes bring it to 1. For
                // answers = 7, three right ones come first and the greatest lead stays 3.
                lead = Math.Max(lead + (success ? 1 : -1), -4);
                greatest = Math.Max(greatest, lead);
            }

            var word = WordToLearn.FromSerializableData(new SerializableWordWithDueDate { K = "K00017", I = _calendar.Now.ToSeconds(), T = new long[12], S = successes }, timing);
            // However long the lead, mastery ends at 5 points.
            Assert.Equal(Math.Min(greatest, 5), word.GetMaxedMasteryPoints(isPrevious: false));
        }
    }

    [Fact]
    public void The_answers_of_a_killed_test_become_reviews_once_with_the_date_when_they_were_given()
    {
        Discover("p1g1");
        // The slot has to know the words before the test starts, as the later loads read them from
        // there.
        Reviews.Save();
        Open();
        var failed = ((DictionaryEntry)_runner.CurrentQuestion.Value!.Topic).Key;
        Answer("wrong");
        var known = ((DictionaryEntry)_runner.CurrentQuestion.Value!.Topic).Key;
        Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());
        // Until the test ends or the slot is loaded, the answers are not reviews yet.
        Assert.All(Reviews.GetAll(), static word => Assert.True(word.IsNew()));
        var asked = _calendar.Now;

        // The first load turns the answers into reviews dated when they were given, not three days
        // later. The second load must not add them again.
        for (var starts = 0; starts < 2; starts++)
        {
            _calendar.Now += TimeSpan.FromDays(3);
            Reviews.Load($"{Files.DataFolder}/slot");
            Assert.Equal(
                [(failed, false, asked), (known, true, asked)],
                Reviews.GetAll().SelectMany(static word => word.GetReviewHistory(), static (word, review) => (word.Key, review.Success, review.Date)).OrderBy(static review => review.Success));
        }
    }

    /// <summary>
    /// Unlocks and adds the lesson's words without saving, and returns their keys in lesson order.
    /// The lesson must exist.
    /// </summary>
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
        // The generated test is stored in the shared variable before the screen that plays it
        // opens.
        Assets.Load<LanguageTestVariable>("Tests/Current").SetValue(SmartTestGenerationUtils.GenerateTest(
            Known, Assets.Load<JapaneseWordsDictionaries>("Dictionary/All"), Assets.Load<ConjugationSaveDataHolder>("Saves/ConjugationForms"),
            Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences"), Reviews, Dictionary));
        Assets.Load<UIScreen>("Screens/Test").Open();
        Seconds(0.5);
    }

    private void Answer(string? answer)
    {
        // The runner is told to wait on the answered question, so the step to the next one is made
        // here and no time has to pass.
        _runner.AnswerCurrentQuestion(answer, waitBeforeGoingToNextQuestion: true);
        _runner.GoToNextQuestion();
    }

    private sealed class Told : Component, ITriggerable
    {
        public Action OnTriggered { get; set; } = null!;

        public void Trigger(SceneObject? source = null) => OnTriggered();
    }
}
