/*
 * Plays various parts of the game up to the moments at which something new appears, and checks
 * that hasty presses leave it alone while a later confirm works. For each game an iterator yields
 * an Appearance as soon as it has come. The test then presses, waits and confirms before it asks
 * for the next, so the code after a yield starts from what that confirm has brought about. TakeUp
 * must run first, since the iterators use the hands and keys it sets. All waiting goes through
 * frames and ends in a failure when it takes too long.
 */
using CharacterSkins;
using Dialogue;
using Dialogue.Views;
using Minigames;
using RPG2D;
using SceneTools;
using Tests.JapaneseTestTests;
using Tests.SmartTestTests;

namespace Tests.UIToolsTests;

/// <summary>The confirm key answers, and it goes on. Players press it once more than needed, and before they see what has come.</summary>
public sealed class HurriedPresses : LearnerTest
{
    /// <summary>
    /// Null until TakeUp has run.
    /// </summary>
    private SteppingHands _hands = null!;
    private InputControl _confirm = null!, _back = null!;

    /// <summary>Something that has just appeared, and what a press on it would change.</summary>
    private sealed record Appearance(string Name, Func<object?> State, double FadeSec = 0);

    /// <summary>
    /// Eight games on two devices make 16 cases. A new name needs an arm of its own in the switch
    /// of the test, because the last arm takes whatever is left as "advice".
    /// </summary>
    public static TheoryData<string, string> Games
    {
        get
        {
            var games = new TheoryData<string, string>();
            foreach (var game in (string[])["talk", "battle", "review", "lesson", "minigame", "introduction", "cut-scene", "advice"])
                foreach (var device in (string[])["keyboard", "gamepad"])
                    games.Add(game, device);
            return games;
        }
    }

    /// <summary>
    /// A test with a stop button is found through the container above that button; without one, the
    /// container of the battle is used.
    /// </summary>
    private static TestDataContainer Test => Scenes.Find<StopTestButton>()?.GetAbove<TestDataContainer>() ?? BattleManager.Instance.Get<TestDataContainer>()!;

    [Theory, MemberData(nameof(Games))]
    public void Do_nothing_to_what_has_just_appeared(string game, string device)
    {
        TakeUp(device);
        foreach (var (name, state, fadeSec) in game switch
        {
            "talk" => Talk(),
            "battle" => Battle(),
            "review" => Review(),
            "lesson" => Lesson(),
            "minigame" => Minigame(),
            "introduction" => Introduction(),
            "cut-scene" => CutScene(),
            _ => Advice(),
        })
        {
            // States are compared with Equals, so an Appearance should return something that
            // compares by value, such as a string, a number or a tuple, or an object whose
            // identity matters.
            var before = state();
            foreach (var hurried in (InputControl[])[_confirm, _back, _confirm])
            {
                Tap(hurried);
                Seconds(0.1);
                // The name and the key are the same on both sides; they are there to be seen in
                // the message when the state differs.
                Assert.Equal((name, hurried.Name, before), (name, hurried.Name, state()));
            }

            // The hurried presses have used up 0.3 s or more, so the confirm that must work comes
            // at least 0.6 s after the appearance, plus the time of a fade.
            Seconds(0.3 + fadeSec);
            Tap(_confirm);
            WaitFor(() => !Equals(before, state()), name);
        }
    }

    private void TakeUp(string device)
    {
        // The hands come first: Input.Gamepad is read on the next line as if it can't be null.
        _hands = (SteppingHands)HandsWith(device);
        (_confirm, _back) = device == "gamepad" ? (Input.Gamepad!.South, Input.Gamepad.East) : (Input.Keyboard[Key.Enter], Input.Keyboard[Key.Escape]);
    }

    private IEnumerable<Appearance> Talk()
    {
        NPCDialogueManager.Instance.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Story/Nodes/rival/guess"), Assets.Load<NPCData>("Story/People/rival"));
        PressUntil(static () => Scenes.Find<DialogueAnswerButton>() != null);
        yield return new("the answers of a talk", static () => Scenes.Find<DialogueDataContainer>()!.CurrentDialogue.Value);
    }

    private IEnumerable<Appearance> Battle()
    {
        var rival = Assets.Load<BattleData>("Story/Battles/rival1");
        BattleManager.Instance.StartBattle(rival);
        // The battle gets five prepared questions under the rival's own configuration, so the
        // course below doesn't depend on what has been learnt.
        Test.SetTest(new BattleTest(Questions(5), rival.TestConfig));
        WaitFor(static () => Scenes.Find<StartBattleTestButton>() != null);
        yield return new("\"Start\" of a battle", static () => Test.CurrentQuestion.Value);

        Choose(isRight: true);
        yield return new("the next question of a battle", Answers);

        // The confirm after the last yield has answered a question, so any solution must be passed
        // before the next one. Back then leaves the battle covered, confirm uncovers it, and the
        // wait for "Battle" alone marks the moment at which the question is in front again.
        WaitForQuestion();
        Read();
        Tap(_back);
        Seconds(0.5);
        Tap(_confirm);
        WaitFor(static () => OpenScreens == "Battle");
        yield return new("the question behind a popup", Answers);

        Choose(isRight: false);
        // On a solution, confirm leads on to another question, so here the current question is the
        // state, not the number of answers.
        yield return new("the solution in a battle", static () => Test.CurrentQuestion.Value);

        Choose(isRight: true);
        PressUntil(static () => OpenScreens == "Battle BattleResult");
        yield return new("the result of a battle", static () => OpenScreens);
    }

    private IEnumerable<Appearance> Review()
    {
        var test = Assets.Load<LanguageTestVariable>("Tests/Current");
        // The screen takes its test from this shared variable, so it is filled before the screen
        // opens.
        test.Value = new TestScreenCourse.Course(Questions(4));
        Open("Test");
        Choose(isRight: true);
        _hands.Confirm();
        yield return new("the next question of a review", Answers);
        Choose(isRight: false);
        yield return new("the solution in a review", static () => Test.CurrentQuestion.Value);
        Stack.CloseAll();

        Learn(1);
        GameOptions.Instance.TestQuestionNumber.Value = 2;
        Open("Book");
        Use(_hands, "QuickReview");
        // Runs until the review leaves the screen. After each confirm it waits for an unanswered
        // question or for a change of screens; without the second condition the last question
        // would wait in vain.
        while (OpenScreens == "Book Test")
        {
            _hands.Answer(RunningTest.CurrentQuestion!);
            Seconds(0.6);
            Tap(_confirm);
            WaitFor(static () => OpenScreens != "Book Test" || RunningTest.CurrentQuestion is { IsAlreadyAnswered: false });
        }

        yield return new("the summary of a review", static () => OpenScreens);
    }

    private IEnumerable<Appearance> Lesson()
    {
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p1g1"));
        var lesson = LessonManager.Instance.Get<LessonDataContainer>()!;
        WaitFor(() => lesson.CurrentLessonState.Value.IsLessonPage());
        yield return new("the explanation of a lesson", State);
        // Nothing happens between these two: the confirm accepted on the explanation is what
        // brings the first word.
        yield return new("the first word of a lesson", State);

        while (!lesson.CurrentLessonState.Value.IsLessonPage())
            Solve();
        yield return new("the next word of a lesson", State);

        object? State() => (lesson.CurrentLessonState.Value, lesson.CurrentTopic.Value);

        void Solve()
        {
            _hands.Write(((TextAnswerBasedExercice)lesson.CurrentExercice.Value!).GetCorrectAnswer());
            var solved = lesson.CurrentExercice.Value;
            // An exercise counts as solved once another one, or none, has taken its place.
            WaitFor(() => lesson.CurrentExercice.Value != solved);
        }
    }

    /// <summary>An arrow was meant for the game too.</summary>
    private static IEnumerable<Appearance> Minigame()
    {
        var events = Assets.Load<MinigameEvents>("Minigames/Events");
        Assets.Load<MinigameData>("Story/Minigames/zephrin").Open();
        WaitFor(static () => !SceneLoader.Instance.IsBusy && Scenes.Find<StartGameButton>()?.IsInteractable() == true);
        Seconds(1);
        events.StartGame();
        Seconds(1);
        events.GameOver();
        Seconds(0.3);
        // A direction key highlights the start button, so the hurried confirms have a target that
        // would start the game again.
        Tap(Key.A);
        Assert.NotNull(Focus.Highlighted?.Get<StartGameButton>());
        yield return new("the result of a minigame", () => events.CurrentState, FadeSec: 0.6);
    }

    private IEnumerable<Appearance> Introduction()
    {
        GoTo("introduction");
        // A look is chosen while its page may still be hidden, hence the search among inactive
        // objects. The steps are then walked through by code, so no press is spent before the
        // looks appear.
        Scenes.FindAll<IntroductionPlayerSkinButton>(includeInactive: true)[1].ClickAction();
        var steps = Scenes.Find<IntroductionDataContainer>()!;
        while (steps.GetStep(steps.CurrentStepIndex)!.ScreenType != IntroductionScreenType.PlayerSkin)
            steps.ChangeStep(steps.CurrentStepIndex + 1);
        // The state lists the key and colour of each part, so a press that picks another look
        // changes the string.
        yield return new("the ready-made looks", static () => string.Join(' ', Assets.Load<SkinSavedDataHolder>("Saves/Skin").Skin.SkinElements.Select(static part => $"{part.GetSkin()!.Key} {part.Color}")));
    }

    private IEnumerable<Appearance> CutScene()
    {
        GoTo("takeOff");
        PressUntil(static () => Scenes.Find<GoToSceneButton>() != null);
        // The state turns true when a press has set off the change of scene.
        yield return new("the last page of a cut-scene", static () => SceneLoader.Instance.IsBusy);
    }

    private IEnumerable<Appearance> Advice()
    {
        GameOptions.Instance.DisplayLearntTooMuchWarning.Value = true;
        Learn(2);
        GameOptions.Instance.NumberOfReviewPerDay.Value = 1;
        Assets.Load<GoToSceneCommand>("Commands/GoToScene").Process(["takamatsu_square"]);
        PressUntil(static () => OpenScreens == "RestPopup");
        // The popup must not lie behind a loading screen, or the presses would be tested on
        // something the player can't see.
        Assert.False(UITools.LoadingScreen.Instance.IsVisible());
        yield return new("the advice to rest", static () => OpenScreens);
    }

    private static TestQuestion[] Questions(int count) => [.. Enumerable.Range(0, count).Select(static _ => new TestScreenCourse.Chosen(4))];

    /// <summary>
    /// The sum over all questions of the test grows with any answer, whichever question is on show.
    /// </summary>
    private static object? Answers() => Test.CurrentTest.Value!.GetQuestions().Sum(static question => question.TotalAnswerCount);

    private void Choose(bool isRight)
    {
        WaitForQuestion();
        var question = Test.CurrentQuestion.Value;
        _hands.Press(Scenes.FindAll<QuestionMultipleAnswerButton>().First(choice => choice.HasCorrectAnswer == isRight).Button);
        // A right answer is followed until the question changes, a button for the next one appears
        // or the test ends. After a wrong one the method returns at once, so the caller meets the
        // solution as it appears.
        if (isRight)
            WaitFor(() => Test.CurrentQuestion.Value != question || Scenes.Find<NextQuestionButton>() != null || !Test.IsTestRunning);
    }

    /// <summary>
    /// The condition also acts: each time it is asked while a solution is shown, it confirms it
    /// away.
    /// </summary>
    private void WaitForQuestion() => WaitFor(() =>
    {
        if (Scenes.Find<NextQuestionButton>() != null)
            _hands.Confirm();
        return Scenes.Find<QuestionMultipleAnswerButton>()!.IsInteractable();
    });

    private void PressUntil(Func<bool> hasAppeared) => WaitFor(() =>
    {
        // Pressing on every 20th frame leaves time between two presses for something to appear and
        // be noticed.
        if (Time.Frame % 20 == 0)
            Tap(_confirm);
        return hasAppeared();
    });

    /// <summary>
    /// The condition is asked before the first frame, so nothing passes if it already holds. It is
    /// asked once per frame, which lets the methods above press keys from inside it; after 2000
    /// frames the test fails instead of hanging.
    /// </summary>
    private static void WaitFor(Func<bool> hasAppeared, string what = "What is awaited")
    {
        for (var frames = 0; !hasAppeared(); frames++)
        {
            Assert.True(frames < 2000, $"{what} doesn't come.");
            Frames();
        }
    }
}
