/*
 * Plays through the player's menu as a learner would and compares what its screens show with the
 * saved reviews and battle scores. The tests first build up a history by learning, answering and
 * letting days pass, then open the screens and read labels, lists and open screen names. Two of
 * them run with mouse, keyboard and gamepad, where the hands object turns the same steps into
 * input of that device. The exact dates and values expected depend on the order of learning,
 * answering and coming back.
 */
using Graph;
using Tests.SmartTestTests;

namespace Tests.PlayerMenuTests;

public sealed class MenuOfThePlayer : LearnerTest
{
    [Theory, InlineData("mouse"), InlineData("keyboard"), InlineData("gamepad")]
    public void Statistics_show_each_word_and_are_exported(string device)
    {
        var hands = HandsWith(device);
        Learn(1);
        AnswerWaitingWords(static _ => false);
        ComeBackAfter(TimeSpan.FromDays(1));
        AnswerWaitingWords(static _ => true);
        var first = Assets.Load<JapaneseWordDictionary>("Text/Words").Get(Reviews.GetAll().First().Key)!;
        // Counted before more words are learnt, because the "Learning" list below must hold just
        // these and leave out the unanswered newcomers.
        var learning = Reviews.Count;
        Learn(1);

        UseHomeButton(hands, "PlayerMenu", Key.C, static gamepad => gamepad.LeftTrigger);
        Use(hands, "Statistics");
        Use(hands, "Export");
        // The export travels as the escaped body of the one link opened so far; Single fails if
        // there were none or several.
        var rows = Uri.UnescapeDataString(Assert.Single(OpenedLinks).Split("&body=")[1]).Split(Environment.NewLine);
        // One line stands before the words and one after them, so the words fill rows[1] to
        // rows[^2].
        Assert.Equal(Reviews.Count + 2, rows.Length);
        // This word was learnt on the first day and answered wrongly, then rightly a day later.
        // The last word is new: its second date is empty and its numbers are zero.
        Assert.Equal($"{first.Word.Word};{first.ShortDefinition};2031-04-01;2031-04-02;0.07;False;False;2;1", rows[1]);
        Assert.EndsWith(";2031-04-02;;0.00;False;False;0;0", rows[^2]);

        // With no way to open a link, the same rows must land in the clipboard and a text must
        // tell the player so.
        Links.Opener = static _ => throw new InvalidOperationException("There is no mail program.");
        Use(hands, "Export");
        Assert.Equal(rows, Clipboard.Text.Split(Environment.NewLine));
        Assert.Contains(Texts, static text => text.Contains("clipboard", StringComparison.Ordinal));

        Use(hands, "Learning");
        Assert.Equal(learning, Scenes.Find<WordLearnStatusDropdown>()!.GetAbove<WordListDataContainer>()!.WordList.Value!.Length);
        hands.Press(Scenes.FindAll<WordSelectionButton>()[1].Button);
        Seconds(0.2);
        // The wrong answer leaves the curve at 0 and the right one lifts it to 0.07, the value
        // that the export gave for the first word.
        Assert.Equal([0, 0, 0.07], ((TimeSerie)Scenes.Find<AxisDataContainer>()!.DrawSeries[1].Serie).YValues.Select(static value => Math.Round(value, 2)));
        // The option's label contains the count, so choosing it already checks that number.
        Choose(hands, "Status", $"All ({Reviews.Count})");
        Assert.Equal(Reviews.Count, Scenes.Find<WordLearnStatusDropdown>()!.GetAbove<WordListDataContainer>()!.WordList.Value!.Length);
        Use(hands, "Done");
        Assert.Equal("PlayerMenu", OpenScreens);
    }

    [Theory, InlineData("mouse"), InlineData("keyboard"), InlineData("gamepad")]
    public void A_battle_is_fought_again_from_the_records_and_the_totals_follow(string device)
    {
        var (hands, results) = (HandsWith(device), Assets.Load<BattleSavedDataHolder>("Saves/Battles"));
        var battle = Assets.Load<BattleDataList>("Story/Battles").Value[0];
        Learn(6);
        // A score of 800 is worth 1 of 3 in the records, which leaves room for the fight to raise
        // it to 3.
        results.SaveBattleScore(battle.Key, 800, save: true);
        Seconds(20);
        Open("PlayerMenu");
        Use(hands, "Battles");
        Assert.Contains(Texts, static text => text.StartsWith("1 / 3 ", StringComparison.Ordinal));
        Use(hands, "Fight");

        // One step of the battle is taken every 0.6 seconds, depending on what is on the screen.
        // If nothing can be pressed or answered yet, the turn only waits. The limit of 200 turns,
        // 120 seconds of game time, turns a stuck battle into a failure instead of an endless
        // loop.
        for (var turns = 0; Stack.GetLast()!.Name != "BattleResult"; turns++)
        {
            Assert.True(turns < 200, "The battle does not end.");
            if (Scenes.Find<StartBattleTestButton>() is { } start && start.IsInteractable())
                hands.Press(start.Button);
            else if (Scenes.Find<NextQuestionButton>() != null || Scenes.Find<PutSentenceInCorrectOrderContinueButton>() != null)
                hands.GoOn();
            else if (Scenes.Find<BattleDataContainer>()!.Get<TestDataContainer>() is { IsTestRunning: true, CurrentQuestion.Value: { IsAlreadyAnswered: false } question })
                hands.Answer(question);
            Seconds(0.6);
        }

        Seconds(3);
        if (device == "keyboard")
        {
            // The back key closes the result, and not the screen below it as well.
            Tap(Key.Escape);
            Seconds(1);
        }
        else
            Use(hands, "Done");
        Assert.Equal("PlayerMenu BattleRecords", OpenScreens);
        Assert.Contains(Texts, static text => text.StartsWith("3 / 3 ", StringComparison.Ordinal));
        Use(hands, "Done");
        // The total on the menu must equal the new best score of this single battle.
        Assert.Equal(Tools.NumberExtensions.ToCultureString(results.GetBestScore(battle.Key)), Scenes.Find<BossTotalScoreView>()!.Get<Label>()!.Text);
        Assert.Equal($"{Reviews.GetTotalMasteryPoints()}", Scenes.Find<MasteryPointsTotalCountView>()!.Get<Label>()!.Text);
    }

    [Fact]
    public void Words_stay_mastered_while_they_are_due_again()
    {
        Learn(1);
        // The pauses double: 1, 2, 4, 8, 16 and 32 days, with right answers before each. After the
        // last pause nothing is answered, so all words are waiting while they must still count as
        // mastered.
        for (var days = 1; days <= 32; days *= 2)
        {
            AnswerWaitingWords(static _ => true);
            ComeBackAfter(TimeSpan.FromDays(days));
        }

        Assert.Equal(Reviews.Count, Reviews.ToReviewNow.Value.Waiting);
        Open("Statistics");
        Assert.Equal($"{Reviews.Count}", Scenes.Find<MasteredWordsCountView>()!.Get<Label>()!.Text);
    }

    [Fact]
    public void Days_in_a_row_begin_anew_after_a_day_away()
    {
        // Two returns on the next day make 2 and then 3 in a row. Staying away for two days leaves
        // one out, so the count restarts at 1 and the best of 3 is kept.
        foreach (var (daysAway, inARow) in new[] { (1, "2"), (1, "3"), (2, "1 (best: 3)") })
        {
            ComeBackAfter(TimeSpan.FromDays(daysAway));
            Seconds(61);
            Open("PlayerMenu");
            Assert.Equal(inARow, Scenes.Find<ConsecutiveDaysPlayedText>()!.Get<Label>()!.Text);
            ClickOn("Done");
        }
    }
}
