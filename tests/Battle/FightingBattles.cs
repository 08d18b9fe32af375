/*
 * Plays battles in the sample scene and checks their state, score, music and screens. The
 * constructor opens the scene and collects the outcomes; ReachTest waits through the opening and
 * starts the questions, which AnswerAll or direct calls to Runner then answer. The state goes from
 * Started over Introduction and Test to EndDialogue, and to NotStarted once the battle is left.
 * Seconds and Frames move the time, so the waits depend on the delays in the scene.
 */
using Audio;
using InputSystemTools;
using PlayFabHelper;
using SaveSystem;
using UIFlow;

namespace Tests.BattleTests;

/// <summary>A battle leads from the versus screen over the test to the last word of the opponent, and then another one can begin.</summary>
public sealed class FightingBattles : GameTest
{
    private static BattleSavedDataHolder Scores => Assets.Load<BattleSavedDataHolder>("Saves/Battles");
    private static UIScreen Screen => Assets.Load<UIScreen>("Screens/Battle");
    private static UIScreen Result => Assets.Load<UIScreen>("Screens/BattleResult");

    /// <summary>
    /// Receives true for a victory and false for a defeat when the battle is left, not when its
    /// last question is answered. A battle fought again without leaving the screen adds nothing.
    /// </summary>
    private readonly List<bool> _outcomes = [];

    public FightingBattles()
    {
        BattleEvents.Instance.OnBattleFinished.Subscribe(_outcomes.Add);
        Scenes.OpenOnTopNow("Scenes/Samples/Battle");
        Frames(2);
    }

    private static BattleDataContainer Battle => Scenes.Find<BattleDataContainer>()!;

    private static TestDataContainer Runner => Scenes.Find<TestDataContainer>()!;

    private static string SpokenLine => Scenes.Find<BattleEnnemyDialogueView>()!.Get<Label>()!.Text;

    /// <summary>
    /// Views still present stand for hearts left: 5 at the start and one fewer after each mistake.
    /// </summary>
    private static int Hearts => Scenes.Find<BattleHeartsDisplayView>()!.GetAllBelow<BattleHeartView>().Count;

    [Fact]
    public void A_flawless_battle_gives_stars_and_the_next_one_can_begin()
    {
        Assert.Equal(BattleState.Started, Battle.BattleStateProp.Value);
        Assert.Equal("rival_battle", GameMusicPlayer.Instance.GetCurrentMusic()!.Name);
        ReachTest();
        Assert.Equal(5, Hearts);
        AnswerAll();

        Assert.Equal((BattleState.EndDialogue, true), (Battle.BattleStateProp.Value, Battle.HasWon));
        // Nothing is lost although Answer lets 0.6 seconds pass for each question, because the
        // clock rests while a given answer is shown.
        Assert.Equal(1, Scenes.Find<BattleTimer>()!.TimeLeftPrc.Value);
        // The result must wait for the last words of the opponent, which are over within the next
        // 3 seconds.
        Assert.False(Result.IsInStack.Value);
        Seconds(3);
        Assert.Equal(Battle.BattleData.VictoryText, SpokenLine);
        Assert.True(Result.IsInStack.Value);
        Assert.Equal(3, Scores.GetStars("rival1"));
        Assert.Equal(3, Scenes.Find<BattleScoreDisplayView>()!.GetAllBelow<BattleScoreStarView>().Count(star => star.Object.Child("Full")!.Get<Image>()!.Enabled));
        Assert.Equal(10, Scenes.Find<WordListDataContainer>()!.WordList.Value!.Length);

        Tap(Key.Escape);
        Seconds(1);
        Assert.Equal((false, false, BattleState.NotStarted), (Screen.IsInStack.Value, Result.IsInStack.Value, Battle.BattleStateProp.Value));
        Assert.Equal([true], _outcomes);
        Assert.Null(GameMusicPlayer.Instance.GetCurrentMusic());

        var next = Assets.Load<BattleData>("Story/Battles/onishi");
        // The second battle runs in the scene of the first, so data, background and test all have
        // to be replaced.
        BattleManager.Instance.StartBattle(next);
        ReachTest();
        Assert.Same(next, Battle.BattleData);
        Assert.Equal([next.BackgroundMaterial], Scenes.FindAll<BattleBackgroundView>().Select(static view => view.Get<Graphic>()!.Material).Distinct());
        Assert.True(Runner.IsTestRunning);
    }

    [Theory]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    public void Last_words_of_several_pages_are_turned_without_a_mouse(string device)
    {
        var goOn = device == "gamepad" ? PlugInGamepad().South : Input.Keyboard[Key.Space];
        ReachTest();
        AnswerAll();
        Scenes.Find<BattleEnnemyDialogueView>()!.Get<TextTools.TextTyper>()!.Type("You won.<page>This time.");
        Seconds(3);
        // The first page waits for a key, so the result cannot come by itself as it does after a
        // text of one page.
        Assert.False(Result.IsInStack.Value);
        Assert.True(Scenes.Find<TextTools.NextStepIndicatorView>()!.IsShown());

        Tap(goOn);
        Tap(goOn);
        Seconds(1);
        Assert.True(Result.IsInStack.Value);
    }

    [Fact]
    public void The_total_of_the_best_scores_waits_in_the_slot_to_be_sent()
    {
        var slot = $"{SaveFolders.GetDefaultSaveFolder()}/slot";
        var leaderboards = Assets.Load<PlayFabLeaderboardSaveDataHolder>("Saves/Leaderboards");
        leaderboards.Load(slot);
        Scores.SaveBattleScore("rival1", 900, save: false);
        Scores.SaveBattleScore("onishi", 1500, save: false);
        // Nothing is gathered at the moment of saving; within two frames the sum 900 + 1500 = 2400
        // is written to the slot as one entry.
        Assert.False(leaderboards.HasScores);
        Frames(2);
        Assert.Equal("""{"K":"battles","S":2400,"D":true}""", Assert.Single(leaderboards.ReadData(slot)!.E!).ToString());

        // Loading again proves that the entry comes from the slot. The lower 1000 sent afterwards
        // neither replaces 2400 nor clears its dirty mark.
        leaderboards.Load(slot);
        var ranking = Assets.Load<LeaderboardData>("Battles/Leaderboard");
        Scenes.Find<LeaderboardUpdater>()!.SendScoreToLeaderboard(1000);
        Assert.Equal((2400, true), (leaderboards.GetScore(ranking), leaderboards.IsScoreDirty(ranking)));
    }

    [Fact]
    public void Written_answers_hide_among_as_many_kana_as_suit_the_place()
    {
        ReachTest();
        var others = new List<int>();
        while (Battle.BattleStateProp.Value == BattleState.Test)
        {
            var answer = Runner.CurrentQuestion.Value!.Answer;
            // Only open questions are typed with kana keys. Usable keys minus the distinct
            // characters of the correct answers leaves the misleading ones, four for each
            // question.
            if (answer is OpenQuestionAnswer)
                others.Add(Battle.GetAllBelow<KeyboardCharKey>().Count(key => key.IsInteractable()) - string.Concat(answer.CorrectAnswers).Distinct().Count());
            Answer();
        }

        // Assert.All passes on an empty list, so a test without open questions would otherwise
        // prove nothing.
        Assert.NotEmpty(others);
        Assert.All(others, static number => Assert.Equal(4, number));
    }

    [Fact]
    public void As_many_mistakes_as_hearts_lose_the_battle_which_can_be_fought_again()
    {
        ReachTest();
        // The state is checked before each mistake, so the battle has to survive four of them and
        // end with the fifth.
        for (var mistakes = 1; mistakes <= 5; mistakes++)
        {
            Assert.Equal(BattleState.Test, Battle.BattleStateProp.Value);
            Runner.AnswerCurrentQuestion("wrong", waitBeforeGoingToNextQuestion: false);
            Seconds(1);
            Assert.Equal(5 - mistakes, Hearts);
            // A mistake stays on show until somebody goes on, whereas a right answer brings the
            // next question by itself.
            Runner.GoToNextQuestion();
        }

        Assert.Equal((BattleState.EndDialogue, false), (Battle.BattleStateProp.Value, Battle.HasWon));
        Seconds(3);
        Assert.Equal(Battle.BattleData.DefeatText, SpokenLine);
        Assert.False(Scores.HasWonBattle("rival1"));
        var tune = Scenes.Find<BattleMusicPlayer>()!.Get<AudioSource>()!;
        Assert.True(tune.IsPlaying);

        var lost = Runner.CurrentTest.Value;
        Assert.Single(Scenes.Find<BattleScoreDisplayView>()!.GetAllBelow<BattleRetryButton>()).TriggerAction();
        Frames(2);
        Assert.Equal((BattleState.Introduction, false, false), (Battle.BattleStateProp.Value, Result.IsInStack.Value, tune.IsPlaying));
        // The retry must draw a new test, since the lost one still holds its mistakes.
        Assert.NotSame(lost, Runner.CurrentTest.Value);
        // Begins the questions at once instead of waiting through the introduction, as ReachTest
        // would.
        Battle.StartTest();
        AnswerAll();
        Assert.True(Battle.HasWon);
        Assert.Empty(_outcomes);
    }

    [Fact]
    public void A_battle_left_in_the_middle_is_lost_and_leaves_nothing_behind()
    {
        ReachTest();
        // The right answer is about to bring the next question. Closing the screen at once has to
        // cancel that, so the question is still the same two seconds later.
        Runner.AnswerCurrentQuestion(Runner.CurrentQuestion.Value!.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: false);
        Screen.Close();
        Assert.Equal([false], _outcomes);
        Assert.Equal(BattleState.NotStarted, Battle.BattleStateProp.Value);
        var question = Runner.CurrentQuestion.Value;
        Seconds(2);
        Assert.Same(question, Runner.CurrentQuestion.Value);
        // A late end of the test must not move a battle that is already over to its final
        // dialogue.
        Runner.FinishTest();
        Assert.Equal(BattleState.NotStarted, Battle.BattleStateProp.Value);

        BattleManager.Instance.StartBattle(Battle.BattleData);
        Assert.Equal(BattleState.Started, Battle.BattleStateProp.Value);
        Seconds(7);
    }

    [Fact]
    public void Running_away_is_no_defeat_before_the_first_question_and_a_question_of_its_own_later()
    {
        ReachTest();
        Read();
        var time = Battle.Get<BattleTimer>()!.TimeLeftPrc;
        // Escape asks for confirmation instead of ending the battle, and the clock stands still
        // meanwhile, so 5 seconds change nothing.
        Tap(Key.Escape);
        Seconds(0.5);
        var before = time.Value;
        Seconds(5);
        Assert.Equal((BattleState.Test, before), (Battle.BattleStateProp.Value, time.Value));
        // Enter takes the choice selected at first, which is to fight on; fleeing needs a step to
        // the right before it, as further below.
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.Equal((BattleState.Test, false), (Battle.BattleStateProp.Value, Assets.Load<UIScreen>("Screens/ConfirmPopup").IsInStack.Value));

        Read();
        Tap(Key.Escape);
        Seconds(0.5);
        Tap(Key.Right);
        Tap(Key.Enter);
        Frames(2);
        Assert.Equal((BattleState.EndDialogue, false), (Battle.BattleStateProp.Value, Battle.HasWon));
        Screen.Close();
        Assert.Equal([false], _outcomes);

        Seconds(1);
        BattleManager.Instance.StartBattle(Battle.BattleData);
        Seconds(7);
        // After 7 seconds the battle is still before its first question, so Escape leaves it
        // without asking. The list keeps just the defeat of the battle before.
        Tap(Key.Escape);
        Frames(2);
        Assert.Equal((BattleState.NotStarted, false), (Battle.BattleStateProp.Value, Screen.IsInStack.Value));
        Assert.Equal([false], _outcomes);
    }

    [Fact]
    public void Arrows_begin_with_the_answers_and_not_with_the_way_out()
    {
        ReachTest();
        while (Battle.BattleStateProp.Value == BattleState.Test)
        {
            Frames(2);
            // Without a selection, the arrow alone decides where the focus begins, and it must not
            // be on the button for fleeing.
            Focus.Select(null);
            Tap(Key.Down);
            Assert.NotNull(Focus.Highlighted);
            Assert.Null(Focus.Highlighted.Get<FleeBattleButton>());
            Answer();
        }
    }

    [Fact]
    public void Whoever_fights_on_after_a_heard_sentence_goes_on_with_Enter()
    {
        ReachTest();
        var sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences");
        sentences.Init();
        Runner.SetQuestion(new PutSentenceInCorrectOrderFromAudioQuestion(
            Runner.CurrentQuestion.Value!.Topic, sentences.Get("13")!, 0, [], [], Assets.Load<JapaneseWordsDictionaries>("Dictionary/All")));
        Seconds(1);
        // The wrong order makes the question wait for its continue button. After the popup for
        // fleeing has come and gone, the focus must return to that button, or Enter would do
        // nothing useful.
        new MouseHands().PutInOrder(isRight: false);
        Seconds(1);
        Tap(Key.Escape);
        Seconds(1);
        Tap(Key.Enter);
        Seconds(1);

        Assert.NotNull(Focus.Highlighted?.Get<PutSentenceInCorrectOrderContinueButton>());
    }

    [Fact]
    public void A_battle_ends_once_even_while_the_opponents_are_still_shown()
    {
        // Still within the opening, which ReachTest gives 6 seconds. The 2 seconds after
        // FinishBattle go past its end, so a step left pending would show by changing the state.
        Seconds(5.5);
        Assert.Equal(BattleState.Started, Battle.BattleStateProp.Value);
        Battle.FinishBattle();
        Assert.False(Screen.IsInStack.Value);
        Seconds(2);
        Assert.Empty(_outcomes);
        Assert.Equal(BattleState.NotStarted, Battle.BattleStateProp.Value);
    }

    [Theory]
    [InlineData(false, BattleState.EndDialogue)]
    [InlineData(true, BattleState.Test)]
    public void Time_runs_out_except_while_a_right_answer_is_shown(bool isWithoutLimit, BattleState state)
    {
        GameOptions.Instance.RemoveTimerFromBattles.Value = isWithoutLimit;
        ReachTest();
        var timer = Scenes.Find<BattleTimer>()!;
        var seconds = Runner.CurrentTest.Value!.GetDurationSeconds();
        // A quarter of the duration leaves 0.75, with 0.01 of tolerance on either side.
        Seconds(seconds / 4);
        Assert.InRange(timer.TimeLeftPrc.Value, 0.74f, 0.76f);

        var question = Runner.CurrentQuestion.Value;
        Runner.SetQuestion(new WordReadingFromMeaningWithoutExempleOpenQuestion(
            Assets.Load<JapaneseWordDictionary>("Text/Words").Get("K00154")!, Assets.Load<JapaneseWordsDictionaries>("Dictionary/All")));
        // The expected word is on show for the whole duration of the test, and the clock must not
        // move.
        Assert.True(Runner.ShowExpectedWord("いっぱい"));
        Seconds(seconds);
        Assert.InRange(timer.TimeLeftPrc.Value, 0.74f, 0.76f);
        Runner.SetQuestion(question);

        // A mistake on show holds the clock just as well, until GoToNextQuestion.
        Runner.AnswerCurrentQuestion("wrong", waitBeforeGoingToNextQuestion: false);
        Seconds(seconds);
        Assert.InRange(timer.TimeLeftPrc.Value, 0.74f, 0.76f);
        Runner.GoToNextQuestion();
        // 0.76 of the duration is slightly more than the 0.75 left, so the time runs out unless
        // the option has removed the limit.
        Seconds(seconds * 0.76);
        Assert.Equal(state, Battle.BattleStateProp.Value);
    }

    [Fact]
    public void A_question_takes_no_second_answer()
    {
        ReachTest();

        Runner.AnswerCurrentQuestion(Runner.CurrentQuestion.Value!.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: false);
        Seconds(0.2);
        // Comes 0.2 seconds after the right answer, while that is still shown, and must cost
        // neither a heart nor count as wrong.
        Runner.AnswerCurrentQuestion("ぬぬ", waitBeforeGoingToNextQuestion: false);
        Seconds(2);

        Assert.Equal((5, 0), (Hearts, Runner.CurrentTest.Value!.GetWrongAnswersCount()));
    }

    /// <summary>Waits through the opening and begins the test with a key.</summary>
    private static void ReachTest()
    {
        Seconds(6);
        Assert.Equal(BattleState.Introduction, Battle.BattleStateProp.Value);
        Read();
        Tap(Key.Enter);
        Assert.Equal(BattleState.Test, Battle.BattleStateProp.Value);
    }

    private static void AnswerAll()
    {
        // Ends when the state leaves Test, so it relies on Answer to bring the test forward each
        // time.
        while (Battle.BattleStateProp.Value == BattleState.Test)
            Answer();
    }

    private static void Answer()
    {
        Runner.AnswerCurrentQuestion(Runner.CurrentQuestion.Value!.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: false);
        // Gives the test time to move on; a second answer to the same question would be ignored.
        Seconds(0.6);
    }
}
