/*
 * Plays the game's word reviews through its screens and checks the badges, texts, summary, charts
 * and reminders that follow. A test calls Learn to put words into Reviews, answers a review and
 * compares the screens with figures worked out from Reviews.Count. Time moves in two ways: Seconds
 * lets the game run, while Calendar.Now and ComeBackAfter shift the date that due times depend on.
 * The expected delays rest on one rule, 22 hours after a first right answer and 5.5 after a wrong
 * one. Steps build on the state left by those before them, so their order matters.
 */
using Graph;
using Tooltips;

namespace Tests.SmartTestTests;

/// <summary>Reviews from the badge to the summary, and the views that report on them.</summary>
public sealed class ReviewsInTheGame : LearnerTest
{
    [Theory, InlineData("mouse"), InlineData("keyboard"), InlineData("mouse and keyboard"), InlineData("gamepad")]
    public void Reviews_are_taken_until_nothing_waits(string device)
    {
        var hands = HandsWith(device);
        Learn(2);
        // N words at N - 3 questions a test make two tests once N is at least 6, hence the 2. This
        // badge counts tests, while the one on StartReview counts words.
        GameOptions.Instance.TestQuestionNumber.Value = Reviews.Count - 3;
        Assert.Equal("2", BadgeOn("Book"));

        UseHomeButton(hands, "Book", Key.V, static gamepad => gamepad.North);
        Use(hands, "ReviewsTab");
        Assert.Contains($"{Reviews.Count} words wait for you today.", Texts);
        Assert.Equal($"{Reviews.Count}", BadgeOn("StartReview"));
        Use(hands, "StartReview");
        // Kept before answering, because CurrentQuestion moves on. The predicate given to TakeTest
        // picks the words to get wrong, the reverse of AnswerWaitingWords, where true means a
        // right answer.
        var failed = (DictionaryEntry)RunningTest.CurrentQuestion!.Topic;
        TakeTest(hands, word => word == failed);
        Assert.Equal("Book TestSummary", OpenScreens);
        // One of the N - 3 questions was failed, which leaves N - 4 right at once: with 10 words,
        // 6 of 7.
        Assert.Contains($"Right on the first try:<br>{Reviews.Count - 4} of {Reviews.Count - 3}", Texts);
        Assert.Contains($"Mastery earned: {Reviews.Count - 4}", Texts);
        Assert.All(Scenes.FindAll<TestSummaryWordCorrectAnswerIndicatorView>(), mark =>
            Assert.Equal(mark.GetAbove<DictionaryEntryDataContainer>()!.Value == failed ? "cross" : "check", mark.Get<Image>()!.Sprite!.Name.Split('/')[^1]));

        Use(hands, "Again");
        // N - (N - 3) leaves 3. The failed word doesn't come back here, as it is due in 5.5 hours,
        // the time that the countdown shows below.
        Assert.Equal(3, RunningTest.TotalQuestions);
        TakeTest(hands);
        Use(hands, "Done");
        Assert.Contains("All done for today!", Texts);
        Assert.Contains(Texts, static text => text.StartsWith("Next review in 5h 30min", StringComparison.Ordinal));
        Assert.Null(BadgeOn("ReviewsTab"));
    }

    /// <summary>The focus stays where it was, so that each press of the confirm key could also answer the next question.</summary>
    [Theory, InlineData("keyboard"), InlineData("gamepad")]
    public void Every_question_can_be_read_before_it_is_answered(string device)
    {
        var hands = (SteppingHands)HandsWith(device);
        Learn(8);
        // Three reviews of 12 take 36 words, because a right answer puts a word off for 22 hours;
        // Learn(8) has to supply that many.
        GameOptions.Instance.TestQuestionNumber.Value = 12;
        for (var reviews = 0; reviews < 3; reviews++)
        {
            UseHomeButton(hands, "Book", Key.V, static gamepad => gamepad.North);
            Use(hands, "QuickReview");
            Assert.Equal(12, RunningTest.TotalQuestions);
            for (var asked = 0; asked < 12; asked++)
            {
                var question = RunningTest.CurrentQuestion!;
                // Zero answers here show that the confirm press of the round before went on to
                // this question without answering it too.
                Assert.Equal((asked, 0), (RunningTest.GetUniqueQuestionFinishedCount(), question.TotalAnswerCount));
                if (question.Answer is MultipleChoiceAnswer)
                    hands.Press(Scenes.FindAll<QuestionMultipleAnswerButton>().First(static choice => choice.HasCorrectAnswer).Button);
                else
                    hands.Answer(question);
                Seconds(0.4);
                // On the last question a tooltip lies on top when confirm is pressed. That one
                // press must still lead to the summary, with no tooltip left in the stack.
                if (asked == 11)
                    TooltipManager.Instance.Create(Assets.Load<TooltipBlueprint>("Tooltips/Text")).SetText("…").Show();
                Seconds(0.3);
                hands.Confirm();
                Seconds(1);
            }

            Assert.Equal("Book TestSummary", OpenScreens);
            Stack.CloseAll();
            Seconds(0.5);
        }
    }

    [Fact]
    public void Without_words_nothing_starts_and_a_stopped_review_counts_what_was_answered()
    {
        ClickOn("Book");
        ClickOn("QuickReview");
        Assert.Equal("Book", OpenScreens);
        // The wait would catch a test that starts late.
        Seconds(4);
        Assert.Null(Assets.Load<LanguageTestVariable>("Tests/Current").Value);

        Learn(1);
        ClickOn("QuickReview");
        new MouseHands().Answer(RunningTest.CurrentQuestion!);
        Seconds(0.3);
        ClickOn("Meaning");
        Assert.Equal("Book Test Tooltip", OpenScreens);
        Tap(Key.Escape);
        Seconds(0.5);
        ClickOn("Stop");
        Assert.Equal("Book TestSummary", OpenScreens);
        // Exactly one word may have one entry: the answer counts although the test was broken off,
        // and the open questions leave none.
        Assert.Single(Reviews.GetAll(), static word => word.HistoryCount == 1);
    }

    [Fact]
    public void A_review_that_was_left_goes_on_and_the_cheats_finish_it()
    {
        Learn(1);
        ClickOn("Book");
        ClickOn("QuickReview");
        // Kept from the first opening. The checks below read this same test object, so they fail
        // if the second QuickReview begins a new test instead of going on.
        var (test, runner) = (RunningTest, Scenes.Find<StopTestButton>()!.GetAbove<TestDataContainer>()!.Object);
        runner.AddComponent<Button>();
        runner.AddComponent<TestCheatButtonView>().ClickAction();
        Read();
        Tap(Key.Escape);
        Seconds(0.5);

        ClickOn("QuickReview");
        runner.AddComponent<TestSuperFailButton>().ClickAction();
        // One answer for the question that the first cheat settled and two for each of the others:
        // with 10 questions, 1 + 2 * 9 = 19. That first question is also the 1 in the summary.
        Assert.Equal(2 * test.TotalQuestions - 1, test.GetQuestions().Sum(static question => question.TotalAnswerCount));
        runner.AddComponent<TestSuperCheatButton>().ClickAction();
        Seconds(1);
        Assert.Contains($"Right on the first try:<br>1 of {test.TotalQuestions}", Texts);
    }

    [Fact]
    public void The_answers_of_a_review_that_stays_open_overnight_were_given_in_the_evening()
    {
        Learn(1);
        Open("Book");
        ClickOn("QuickReview");
        for (var answers = 0; answers < 2; answers++)
            new MouseHands().AnswerAndGoOn(RunningTest.CurrentQuestion!);
        // The calendar stands still while the answers are given, so both words carry exactly this
        // time. Closing the screens 14 hours later must not stamp them anew.
        var evening = Calendar.Now;
        ComeBackAfter(TimeSpan.FromHours(14));
        Stack.CloseAll();
        Seconds(0.5);
        Assert.Equal([evening, evening], Reviews.GetAll().Where(static word => !word.IsNew()).Select(static word => word.LastReviewedDate));
    }

    [Fact]
    public void The_countdown_runs_by_seconds_in_the_last_hour_and_then_the_words_wait()
    {
        Learn(1);
        AnswerWaitingWords(static _ => true);
        // The words are due after 22 hours, so this lands 10 seconds before. Moving the calendar
        // by 3 leaves 7, and 8 more pass the due time by one second.
        ComeBackAfter(TimeSpan.FromSeconds(22 * 3600 - 10));
        ClickOn("Book");
        ClickOn("ReviewsTab");
        Assert.Contains("Next review in 10s", Texts);
        Calendar.Now += TimeSpan.FromSeconds(3);
        // Longer than a second, so that a display that changes once a second has caught up.
        Seconds(1.1);
        Assert.Contains("Next review in 7s", Texts);

        Calendar.Now += TimeSpan.FromSeconds(8);
        Seconds(1.1);
        Assert.Contains($"{Reviews.Count} words wait for you today.", Texts);
    }

    [Fact]
    public void Words_that_fall_due_later_join_the_day_while_it_has_room()
    {
        Learn(1);
        AnswerWaitingWords(static _ => true);
        ComeBackAfter(TimeSpan.FromDays(1));
        var reviewed = Reviews.Count;
        Learn(1);
        var added = Reviews.Count - reviewed;
        // The words of yesterday are answered rightly and go off for 44 hours; the new ones fail
        // and come back in 5.5.
        AnswerWaitingWords(static word => !word.IsNew());
        ClickOn("Book");
        ClickOn("ReviewsTab");
        Assert.Contains("All done for today!", Texts);
        Assert.Contains("Next review in 5h 30min 0s", Texts);
        Assert.Equal(Calendar.Now.AddHours(5.5), FireTimes().First());

        // The day has already had the reviewed words, so a limit two higher leaves room for two of
        // the added ones. 5.51 hours is 36 seconds past their due time.
        GameOptions.Instance.NumberOfReviewPerDay.Value = reviewed + 2;
        ComeBackAfter(TimeSpan.FromHours(5.51));
        Assert.Contains("2 words wait for you today.", Texts);
        Assert.Equal(("1", "2"), (BadgeOn("ReviewsTab"), BadgeOn("StartReview")));

        AnswerWaitingWords(static _ => true);
        Assert.Contains("All done for today!", Texts);
        Assert.Contains($"{added - 2} more words are ready. \"Review\" goes on with them.", Texts);
        Assert.Equal((null, null), (BadgeOn("ReviewsTab"), BadgeOn("StartReview")));
        // A full day takes the badges away but not the review itself, which goes on with the rest
        // of the added words.
        ClickOn("StartReview");
        Assert.Equal(added - 2, RunningTest.TotalQuestions);
    }

    [Fact]
    public void Names_that_are_reviewed_take_nothing_from_the_undiscovered_words()
    {
        Learn(1);
        var undiscovered = CountUndiscovered();
        // Puts the names straight into Reviews. If the chart took the undiscovered words as the
        // dictionary less Reviews.Count, its last slice would shrink now.
        foreach (var name in Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues().Where(static word => word.IsProperNoun()))
            Reviews.AddNewWord(name.Key, save: false);
        Assert.Equal(undiscovered, CountUndiscovered());

        static double CountUndiscovered()
        {
            Open("Statistics");
            var count = Scenes.Find<PieChartDataContainer>()!.Data.Value![^1].Value;
            Stack.CloseAll();
            Seconds(0.5);
            return count;
        }
    }

    [Fact]
    public void Reminders_follow_the_due_dates_and_their_option()
    {
        var start = Calendar.Now;
        Learn(1);
        // New words wait at once, and the reminders fall one and two days after the lesson. A
        // failed word comes due sooner and takes the place of the first reminder, while the second
        // keeps its time.
        Assert.Equal([start.AddDays(1), start.AddDays(2)], FireTimes());

        AnswerWaitingWords(static _ => false);
        Assert.Equal([Calendar.Now.AddHours(5.5), start.AddDays(2)], FireTimes());

        NotificationOptions.Instance.SetSmartNotificationAndAskForPermissionIfNeeded(false);
        Learn(1);
        Assert.Empty(FireTimes());
    }

    [Fact]
    public void The_advice_to_rest_comes_once_a_day()
    {
        GameOptions.Instance.DisplayLearntTooMuchWarning.Value = true;
        Learn(1);
        // One above the words learnt so far, so that the first walk stays quiet and the next
        // lesson brings the advice.
        GameOptions.Instance.NumberOfReviewPerDay.Value = Reviews.Count + 1;
        GoTo("takamatsu_square");
        Assert.Equal("", OpenScreens);

        Learn(1);
        GoTo("takamatsu_square");
        ClickOn("Rest now");
        Assert.Equal("RestPopup ConfirmPopup", OpenScreens);
        Continue();
        Assert.Equal("", OpenScreens);

        ComeBackAfter(TimeSpan.FromDays(1));
        Learn(3);
        GoTo("takamatsu_square");
        ClickOn("Play on");
        Assert.Equal("", OpenScreens);
    }

    /// <summary>The test keeps its own record of when each word is due: 22 hours after its first success, then twice or half as long.</summary>
    [Fact]
    public void Badge_lists_and_charts_agree_through_three_weeks()
    {
        // The badge and charts are compared with the full set of due words, so the limit has to be
        // high enough to hold none back.
        GameOptions.Instance.NumberOfReviewPerDay.Value = 50;
        var (hands, expected) = (HandsWith("keyboard"), new Dictionary<string, (DateTime Due, double Hours)>());
        var streak = 0;
        for (var day = 1; day <= 21; day++, ComeBackAfter(TimeSpan.FromMinutes(24 * 60 + 1)))
        {
            // Days 6, 7 and 15 pass without play, so that reviews pile up; continue still runs the
            // loop's ComeBackAfter. With day 6 left out, the lessons fall on days 1, 11, 16 and
            // 21.
            streak = day is 6 or 7 or 15 ? 0 : streak + 1;
            if (streak == 0)
            {
                Calendar.Now += TimeSpan.FromMinutes(1);
                continue;
            }

            if (day % 5 == 1)
                Learn(1);
            // A word that was not answered yet is missing from expected. Its default tuple holds
            // the earliest DateTime, which makes it due at once.
            var due = Reviews.GetAll().Select(static word => word.Key).Where(key => expected.GetValueOrDefault(key).Due < Calendar.Now).ToHashSet();
            // Ten questions to a test, rounded up: 10 words give 1, 11 give 2, and none gives no
            // badge.
            Assert.Equal(due.Count == 0 ? null : $"{(due.Count + 9) / 10}", BadgeOn("Book"));
            CheckStatistics(due);

            // The asked words must be due and are then taken out of the set, so it shrinks with
            // each test until the loop ends.
            while (due.Count > 0)
            {
                Open("Book");
                ClickOn("QuickReview");
                var asked = RunningTest.GetQuestions().Select(static question => ((DictionaryEntry)question.Topic).Key).ToArray();
                Assert.Subset(due, asked.ToHashSet());
                TakeTest(hands, word => IsHard(word.Key));
                foreach (var key in asked)
                {
                    // From 11 hours a right answer leads to 22, then 44 and 88. A hard word goes
                    // to 5.5, 2.75, 1.375 and then stays at 1. This floor keeps failed words from
                    // falling due again in the same sitting, after which the badge must be gone.
                    var hours = Math.Max((expected.TryGetValue(key, out var before) ? before.Hours : 11) * (IsHard(key) ? 0.5 : 2), 1);
                    expected[key] = (Calendar.Now.AddHours(hours), hours);
                    Assert.Equal(expected[key].Due, Reviews.Get(key)!.GetLastDueDate(), TimeSpan.FromSeconds(1));
                }

                due.ExceptWith(asked);
                Stack.CloseAll();
                Seconds(0.5);
            }

            Assert.Null(BadgeOn("Book"));
        }

        // Shows that the three weeks were long enough for easy words to climb and hard ones to
        // sink.
        Assert.True(Reviews.GetElementsCount(LearningStatus.Mastered, allowOverlap: true) > 0);
        Assert.True(Reviews.GetElementsCount(LearningStatus.Difficult, allowOverlap: true) > 0);

        static bool IsHard(string key) => key[^1] == '3';
    }

    /// <summary>
    /// Sorted, because the tests compare the times by position.
    /// </summary>
    private static IEnumerable<DateTime> FireTimes() => NotificationService.Pending.Values.Select(static pending => pending.FireTime).Order();

    private static void CheckStatistics(HashSet<string> due)
    {
        Open("Statistics");
        var slices = Scenes.Find<PieChartDataContainer>()!.Data.Value!.Select(static slice => (int)slice.Value).ToArray();
        // The first five slices share out the words in Reviews, and those at 3 and 4 together are
        // the due ones. Undiscovered words lie in the last slice, outside this sum.
        Assert.Equal((Reviews.Count, due.Count), (slices[..5].Sum(), slices[3] + slices[4]));
        // On day 1 this runs before the first review, so the text is expected instead of the two
        // series. Later the ceiling is 5 points a word, and the line ends at the mastery reached,
        // capped at 5 for each word.
        if (Scenes.Find<AxisDataContainer>()!.DrawSeries.Select(static drawn => drawn.Serie).ToArray() is [UniqueYValueSerie ceiling, TimeSerie line])
        {
            Assert.Equal(5 * Reviews.Count, ceiling.Value);
            Assert.Equal(Reviews.GetAll().Where(static word => !word.IsNew()).Sum(static word => Math.Min(5, word.GetLastHistoryElement().FloatMasteryLevel)), line.YValues[^1], 0.01);
        }
        else
            Assert.Contains("The line begins with the first review.", Texts);

        // The list behind "Today" holds the words of slices 3 and 4 together, hence the comparison
        // with the whole of due.
        if (slices[3] > 0)
        {
            ClickOn("Today");
            Assert.Equal(due.Order(), Scenes.Find<WordLearnStatusDropdown>()!.GetAbove<WordListDataContainer>()!.WordList.Value!.Select(static word => word.Key).Order());
        }

        Stack.CloseAll();
        Seconds(0.5);
    }
}
