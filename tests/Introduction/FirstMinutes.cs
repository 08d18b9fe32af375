/*
 * Plays the opening of the game as a new player would, from the title through the introduction to
 * the plane, and then tries its special cases. Begin starts a new game and waits for the first
 * step; the tests go on from there by input or, where the way does not matter, by calling
 * GoToNextStep. Shown looks up the kind of the current step, and many loops run until it reaches
 * the wanted one. Other tests open a scene directly and start a replay or a talk over it. The
 * waits in seconds are part of the tests, since pages and scenes need time to appear.
 */
using Audio;
using Dialogue;
using RPG2D;
using SaveSystem;
using Tests.GameFlowTests;
using Tutorial;
using UIFlow;

namespace Tests.IntroductionTests;

/// <summary>From the title to the seat in the plane, as a new player goes.</summary>
public sealed class FirstMinutes : TitleTest
{
    private static string Name => Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").CharacterName;

    private static IntroductionDataContainer Introduction => Scenes.Find<IntroductionDataContainer>()!;

    private static IntroductionScreenType Shown => Assets.Load<IntroductionData>("Story/Introduction").GetStep(Introduction.CurrentStepIndex).ScreenType;

    [Theory]
    [InlineData("mouse")]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    public void Each_device_alone_leads_into_the_plane(string device)
    {
        // This stays null for mouse and keyboard, and the helpers below fall back to the Enter and
        // arrow keys when it is null.
        var gamepad = device == "gamepad" ? PlugInGamepad() : null;
        using var ears = new Ears();
        Begin();

        while (Shown != IntroductionScreenType.PlayerName)
            GoOn();
        // The mouse finds the button by its text, while the other devices reach it by going left
        // the given number of times.
        Choose("Sora", left: 2);
        Assert.Equal(("Sora", IntroductionScreenType.PlayerSkin), (Name, Shown));

        Choose("That is me", left: 1);
        Seconds(6);
        Assert.Equal("CutScene", Scenes.Active.Name);
        // The limit of ten presses lets a scene that hangs fail at the next assertion instead of
        // looping forever.
        for (var presses = 0; Scenes.Active.Name == "CutScene" && presses < 10; presses++)
            GoOn();
        Assert.Equal("plane_cabin", Scenes.Active.Name);
        ears.AssertOneVoiceAtATime();

        // A mouse-only player reads Pombel's text about walking, flips its switch, and then clicks on the floor.
        Seconds(8);
        Assert.False(Tools2D.WalkOptions.Instance.ClickToMoveEnabled.Value);
        if (device == "mouse")
            ClickOn("Switch");
        GoOn();
        var player = Scenes.Find<Interactor>()!;
        var place = player.Transform.Position;
        if (device == "mouse")
            Click(250, 306);
        else
            GoLeft(seconds: 0.5);
        Seconds(1);
        // Walking half a unit to the left is enough, whether by a click on the floor or by half a
        // second of the key or cross.
        Assert.True(player.Transform.Position.X < place.X - 0.5f);

        // Nothing above saves by hand, so Continue can lead back to the plane only if the game has
        // saved on its own.
        Restart();
        StartGame();
        ClickOn("Continue");
        Seconds(8);
        Assert.Equal("plane_cabin", Scenes.Active.Name);

        // One press shows the whole text, the next one continues.
        void GoOn()
        {
            if (device == "mouse")
                Click(640, 400);
            else
                Tap(gamepad?.South ?? Input.Keyboard[Key.Enter]);
            Seconds(0.5);
        }

        void Choose(string button, int left)
        {
            Seconds(8);
            if (device == "mouse")
            {
                ClickOn(button);
                return;
            }

            for (var i = 0; i < left; i++)
                GoLeft();
            Tap(gamepad?.South ?? Input.Keyboard[Key.Enter]);
            Seconds(0.5);
        }

        // With 0 seconds this is a single step of the selection; with more time the player walks.
        void GoLeft(double seconds = 0)
        {
            if (gamepad == null)
                Hold(Key.Left);
            else
                Push(gamepad.Cross, -1, 0);
            Seconds(seconds);
            if (gamepad == null)
                Release(Key.Left);
            else
                Push(gamepad.Cross, 0, 0);
        }
    }

    [Theory, InlineData("mouse"), InlineData("keyboard")]
    public void A_press_goes_on_once_the_mark_has_appeared_and_not_before(string device)
    {
        Begin();
        while (Shown != IntroductionScreenType.PlayerName)
        {
            var page = Page();
            // Up to three hurried presses come before the mark. They may complete the text but
            // must not turn the page, which the comparison below checks.
            for (var hurried = 0; hurried < 3 && !IsMarked(); hurried++)
                Press();
            // The mark also appears without a press, so it is enough to let frames pass.
            while (!IsMarked())
                Frames();
            Assert.Equal(page, Page());

            // No player reacts faster.
            Frames(6);
            Press();
            Assert.NotEqual(page, Page());
        }

        static bool IsMarked() => Scenes.FindNamed("NextMark")!.ActiveInHierarchy;

        // A step can have several pages, so a press counts as going on if either number changes.
        static (int Step, int Page) Page() => (Introduction.CurrentStepIndex, Scenes.Find<IntroductionTextView>()!.Get<Label>()!.Page);

        void Press()
        {
            if (device == "mouse")
                Click(640, 400);
            else
                Tap(Key.Enter);
        }
    }

    [Fact]
    public void A_first_click_on_a_word_explains_it_and_a_second_one_goes_on()
    {
        Begin();
        while (Shown != IntroductionScreenType.SentenceExplained)
            Introduction.GoToNextStep();
        Seconds(8);

        ClickOnWord(1);
        Assert.Equal((IntroductionScreenType.SentenceExplained, 1), (Shown, Scenes.FindAll<Tooltips.TooltipTextView>().Count));
        // A click on another word replaces the explanation: the step stays and there is still one
        // tooltip.
        ClickOnWord(0);
        Assert.Equal((IntroductionScreenType.SentenceExplained, 1), (Shown, Scenes.FindAll<Tooltips.TooltipTextView>().Count));
        // The second click on the same word closes the tooltip and goes on to the next step.
        ClickOnWord(0);
        Assert.Equal((IntroductionScreenType.Hiragana, 0), (Shown, Scenes.FindAll<Tooltips.TooltipTextView>().Count));

        static void ClickOnWord(int index)
        {
            // The point is looked up at each click, so it follows the text as it is laid out at
            // that moment.
            var (x, y) = Scenes.Find<IntroductionTextView>()!.Get<TextTools.TMPLinkSelector>()!.FindPoint(index)!.Value;
            Click(x, y);
            Seconds(0.5);
        }
    }

    [Fact]
    public void The_introduction_ends_once_however_often_its_last_button_is_pressed()
    {
        Begin();
        var ends = 0;
        Introduction.OnIntroductionFinished.Subscribe(_ => ends++);
        // Sixty calls run well past the last step, and the end may still be announced only once.
        for (var i = 0; i < 60; i++)
            Introduction.GoToNextStep();
        Assert.Equal(1, ends);
    }

    [Fact]
    public void An_own_name_needs_at_least_a_letter()
    {
        Begin();
        while (Shown != IntroductionScreenType.PlayerName)
            Introduction.GoToNextStep();
        Seconds(8);
        ClickOn("Another name");
        Type("  ");
        // Blanks alone are not a name, so Enter leaves the page open.
        Tap(Key.Enter);
        Assert.Equal("PlayerName", OpenScreens);

        Seconds(0.2);
        Type("H");
        // The blank at the end is cut off: the saved name is "Haru".
        Type("aru ");
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.Equal(("", "Haru", IntroductionScreenType.PlayerSkin), (OpenScreens, Name, Shown));

        Introduction.ReturnToPreviousStep();
        Seconds(8);
        // The key that opens the page writes nothing on it.
        Focus.SelectByKeys(Scenes.FindAll<Button>().Single(static button => button.GetBelow<Label>()?.Text == "Another name").Object);
        // A real key sends both a press and a character, and here they are fed one after the
        // other. The press opens the page; if the character were written too, the field would read
        // "Harue".
        Input.Feed(InputEvent.Press(Input.Keyboard[Key.E]));
        Type("e");
        Seconds(0.5);
        Assert.Equal("Haru", Scenes.Find<TextField>()!.Text);
    }

    [Fact]
    public void The_rival_is_called_what_the_player_guessed()
    {
        Scenes.OpenOnTopNow("Scenes/plane_cabin");
        Seconds(1);
        NPCDialogueManager.Instance.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Story/Nodes/rival/guess"), Assets.Load<NPCData>("Story/People/rival"));
        // Only Enter is pressed, so the guess is the answer that is selected without moving.
        for (var presses = 0; presses < 12; presses++)
        {
            Tap(Key.Enter);
            Seconds(0.5);
        }

        Assert.Equal("Noa", Assets.Load<CharacterNameSavedDataHolder>("Saves/RivalName").CharacterName);
    }

    [Fact]
    public void A_replay_shows_only_the_writing_and_returns_to_where_it_was_opened()
    {
        TutorialOptions.Instance.Enable.Value = false;
        Scenes.OpenOnTopNow("Scenes/plane_cabin");
        Seconds(1);
        Assets.Load<UIScreen>("Screens/Lessons").Open();
        Seconds(1);
        SavePicture("lesson list");
        ClickOn("Replay the introduction");
        Seconds(8);
        Assert.Equal((true, IntroductionScreenType.Sentence), (Introduction.IsReplay, Shown));
        // Sentence is the first step of a replay, so going back from it changes nothing.
        Introduction.ReturnToPreviousStep();
        Assert.Equal(IntroductionScreenType.Sentence, Shown);

        while (Shown != IntroductionScreenType.KanjiExample)
            Introduction.GoToNextStep();
        // In a replay the step after KanjiExample is the end: the scene closes, and the lesson
        // list and the music of the plane are back.
        Introduction.GoToNextStep();
        Seconds(4);
        Assert.Null(Scenes.Find("Scenes/Introduction"));
        Assert.Equal(("Lessons", "plane"), (OpenScreens, GameMusicPlayer.Instance.GetCurrentMusic()?.Name));
        Assert.NotNull(Scenes.Find<Interactor>());
    }

    [Theory]
    [InlineData("Lessons")]
    [InlineData("")]
    public void Keys_do_nothing_behind_the_loading_screen(string screen)
    {
        TutorialOptions.Instance.Enable.Value = false;
        Scenes.OpenOnTopNow("Scenes/takamatsu_arcade");
        Seconds(1);
        var player = Scenes.FindTagged("Player")!.Transform;
        // The player is put next to the mirror so that a key that got through would have something
        // to act on.
        var place = player.Position = Scenes.FindNamed("mirror")!.Transform.Position - Vector2.UnitY;
        if (screen != "")
        {
            Assets.Load<UIScreen>("Screens/" + screen).Open();
            Seconds(1);
            Tap(Key.Down);
        }

        SceneTools.AdditionalSceneLoader.Instance.LoadAdditionalScene("Scenes/Introduction", transitionIn: false, transitionOut: false);
        Seconds(0.5);
        foreach (var key in (Key[])[Key.Enter, Key.Down, Key.E, Key.Escape, Key.M, Key.B, Key.Space])
        {
            Hold(key);
            Seconds(0.2);
            Release(key);
            // The key is part of the comparison only so that a failure names it.
            Assert.Equal((key, screen, place), (key, OpenScreens, player.Position));
        }
    }

    [Fact]
    public void The_player_walks_on_after_a_replay_that_opened_over_the_start_of_a_talk()
    {
        TutorialOptions.Instance.Enable.Value = false;
        Scenes.Load("Scenes/plane_cabin");
        Seconds(1);
        var player = Scenes.FindTagged("Player")!;
        var somebody = Scenes.FindAll<IInteractable>().First(static thing => thing is NPCInteractable);
        SceneTools.AdditionalSceneLoader.Instance.LoadAdditionalScene("Scenes/Introduction", transitionIn: false, transitionOut: false);
        // The talk starts 3.4 seconds into the loading, shortly before the introduction takes
        // over. By 0.9 seconds later the player has been made inactive, so the start of the talk
        // is cut into. These times must keep that order for the test to mean anything.
        Seconds(3.4);
        player.Get<Interactor>()!.Interact(somebody);
        Seconds(0.9);
        Assert.False(player.ActiveInHierarchy);
        Seconds(3);

        Introduction.FinishIntroduction();
        Seconds(4);
        // Escape closes whatever is still open, at most twenty times so that a screen that stays
        // cannot hang the test.
        for (var presses = 0; !Stack.IsEmpty() && presses < 20; presses++)
        {
            Tap(Key.Escape);
            Seconds(0.5);
        }

        Assert.Equal("", OpenScreens);
        // An empty stack is not enough: the player must also accept input again after being
        // switched off in the middle of a talk.
        Assert.True(player.Get<PlayerMovementController>()!.IsElligibleForInput());
    }

    private static void Begin()
    {
        StartGame();
        ClickOn("New game");
        Seconds(15);
        // The check makes sure that the tests start from a known step, as their loops count on the
        // wanted one lying ahead.
        Assert.Equal(IntroductionScreenType.Pombel, Shown);
    }
}
