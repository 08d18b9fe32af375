/*
 * Brings the game to any place a test names: a derived test calls GoHome for a known start and
 * then Open with one of Places. Open looks for the name in OtherPlaces, then in Ways, and
 * otherwise opens the screen asset of that name. The ways are built from small helpers that talk,
 * fight, ask or change the scene, and some call Open again for what lies beneath. Stack, scene and
 * options are shared by the whole game, so each step relies on what the steps before it left and
 * on the waits between them.
 */
using Dialogue;
using ErrorSystem;
using InputSystemTools;
using InputTools;
using Inventory;
using JapaneseCalligraphy;
using Minigames;
using Popups;
using RPG2D;
using SceneTools;
using Tests.GameFlowTests;
using Tools;
using Tooltips;
using Tutorial;
using UIFlow;
using Zephrin;
using static Tests.JapaneseTestTests.TestScreenCourse;

namespace Tests.UIFlowTests;

/// <summary>Opens every screen with what the game shows on it, in the game of somebody on the way to Kurashiki.</summary>
public abstract class OpenedScreen : TitleTest
{
    /// <summary>The screens that need more than to be opened.</summary>
    private static readonly Dictionary<string, Action> Ways = new()
    {
        ["Battle"] = Fight,
        ["BattleResult"] = Win,
        ["Calligraphy"] = static () => Show<CalligraphyCharactersReactiveVariable>("Calligraphy", "Strokes/Characters", static shown => shown.SetValue(CalligraphyCharactersWithIndex.FromWord("うどん"))),
        ["ChangelogPopup"] = static () => Open("PlayerMenu", "ChangeNotes"),
        ["ConfirmPopup"] = static () => Tap(Key.Escape),
        ["CountryMap"] = static () => Open("Map", "WholeCountry"),
        ["Dialogue"] = static () => Talk("rival/guess", "rival"),
        ["ErrorPopup"] = static () => ErrorManager.Instance.NotifyError(new BasicError(31, "The tea & the cup don't fit.", ShowContactSupport: false)),
        ["Information"] = static () => DialogueManager.Instance.DisplayTextInfo([GameText.Parse("Cloud/Conflict/About"), GameText.Parse("ExitGame/Confirmation")]),
        ["IntroductionReplay"] = static () => Introduce(IntroductionScreenType.Sentence),
        ["Item"] = static () => Show<ItemDataReactiveVariable>("Item", "Items/Shown", static shown => shown.SetValue(Assets.Load<ItemData>("Story/Items/fishSnack"))),
        ["Kanji"] = static () => Show<KanjiModelVariable>("Kanji", "Dictionary/ShownKanji", static shown => shown.SetValue(new(Assets.Load<KanjidexDictionary>("Dictionary/Kanji").Get('人')!, [], isUnlocked: true))),
        ["Keyboard"] = static () => OnScreenVirtualKeyboard.Instance.Open("", null, 0, allowModeSwitch: true, showPlaceHolder: false, allowBackgroundClickToClose: false, closeOnSubmit: true),
        ["Lesson"] = static () => LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p1g2")),
        ["LoadGame"] = static () =>
        {
            // Kept before the screen opens, so that there is a game to load when it does.
            KeepGame("Aki");
            Assets.Load<UIScreen>("Screens/LoadGame").Open();
        },
        ["PartTooltip"] = static () =>
        {
            // Runs the whole way of Tooltip first, so the lessons and a text tooltip are there
            // before the part is shown.
            Open("Tooltip");
            Explain("Tooltips/Part").SetText("水").SetIsSubTooltip(true).Show();
        },
        ["PlayerName"] = static () =>
        {
            Introduce(IntroductionScreenType.PlayerName);
            // Comes on top of the two seconds in Introduce, because Choose stops looking for the
            // button after 300 frames.
            Seconds(8);
            Choose("Another name");
        },
        ["PrefectureMap"] = static () => Assets.Load<UIScreen>("Screens/Map").Open(),
        ["RestPopup"] = static () => Scenes.Find<LearntTooMuchWarningDisplayer>()!.ShowPopup(12),
        ["Test"] = static () => Ask(new Chosen(4), new Written("か"), new InBlocks("ここ|は|日本|です"), new Chosen(3)),
        ["TestSummary"] = Review,
        ["Tooltip"] = static () =>
        {
            Open("Lessons");
            Explain("Tooltips/Text").SetTitle("うみ").SetText("海").Show();
        },
        ["WaitingForControl"] = static () =>
        {
            Open("Options", "Controls");
            Scenes.Find<ControlSimpleRebindButton>()!.ClickAction();
        },
        ["WardrobeColors"] = static () => Open("Wardrobe", "Colour"),
        ["WardrobeElements"] = static () => Open("Wardrobe", "Choose"),
        ["Word"] = static () => Show<DictionaryEntryVariable>("Word", "Dictionary/ShownWord", static shown => shown.SetValue(Assets.Load<JapaneseWordDictionary>("Text/Words").Get("K00014"))),
        ["ZephrinKana"] = static () =>
        {
            // The option is set between opening the game and looking for the button, which Choose
            // gives up to 300 frames to appear.
            OpenGame("zephrin");
            ZephrinOptions.Instance.KanaSelectionOption.Value = ZephrinOptions.KanaSelection.Custom;
            Choose("Pick");
        },
    };

    /// <summary>What else takes keys.</summary>
    private static readonly Dictionary<string, Action> OtherPlaces = new()
    {
        ["the title"] = static () =>
        {
            Scenes.Load("Scenes/Start");
            WaitForScene();
        },
        ["the ready-made looks"] = static () => Introduce(IntroductionScreenType.PlayerSkin),
        ["a question in blocks"] = static () => Ask([.. Enumerable.Range(0, 9).Select(static _ => new InBlocks("ここ|は|日本|です"))]),
        ["an error over a written question"] = static () =>
        {
            // A place in this table gets no check and no pause of its own; here both come from the
            // inner Open, which demands that the popup is in the stack.
            Ask(new Written("かばん"));
            Open("ErrorPopup");
        },
        ["a battle from the records"] = static () =>
        {
            // The battle starts from a button here, so the six seconds that Fight waits are
            // repeated.
            Open("BattleRecords", "Fight");
            Seconds(6);
        },
        ["the bag in a talk"] = static () =>
        {
            Talk("rival/guess", "rival");
            Open("Bag");
        },
        ["Zephrin's game"] = static () =>
        {
            OpenGame("zephrin");
            Choose("Start");
        },
        ["Velmira's game"] = static () =>
        {
            OpenGame("velmiraKanji");
            Choose("Start");
        },
    };

    /// <summary>Every screen and the other places. The stack is no screen, and the map only opens one of its two views in its place.</summary>
    public static IEnumerable<string> Places => Directory.GetFiles($"{Assets.Root}/Screens")
        .Select(static file => Path.GetFileNameWithoutExtension(file))
        .Except(["Stack", "Map"])
        .Concat(OtherPlaces.Keys)
        .Order();

    /// <summary>Begins anew in the world, whatever the player has done.</summary>
    protected static void GoHome()
    {
        // Both are turned off before the scene loads, since a tutorial or a warning that opened by
        // itself would lie over the place under test.
        TutorialOptions.Instance.Enable.Value = false;
        GameOptions.Instance.DisplayLearntTooMuchWarning.Value = false;
        // A test may come home several times, as KeysOnEveryScreen does for each of its rounds, so
        // what the last round left open goes first.
        Stack.CloseAll();
        // The stored tag is changed along with the scene, so that the two agree on where the
        // player is.
        Assets.Load<SceneTagSaveData>("Travel/CurrentScene").UpdateSceneTag(Assets.Load<SceneReferenceHolder>("Travel/takamatsu_arcade").Tag, save: false);
        Scenes.Load("Scenes/takamatsu_arcade");
        WaitForScene();
        foreach (var item in Assets.Load<ItemCatalog>("Story/Items").Value)
            Assets.Load<InventorySaveDataHolder>("Saves/Items").AddItem(item, 1, dontSave: true);
        // Unlocks the story as far as Kurashiki but leaves the player in the arcade that was just
        // loaded.
        Assets.Load<UnlockUntilCommand>("Commands/UnlockUntil").Process(["kurashiki", UnlockUntilCommand.NoTeleportArg]);
        Seconds(1);
    }

    /// <summary>
    /// Since OtherPlaces is asked first, a key there must not be the name of a screen, whose way
    /// and check would be skipped. For "PrefectureMap" the way opens Map, half a second passes, and
    /// then PrefectureMap itself, not Map, must be in the stack. A key of Ways therefore has to be
    /// the exact name of a screen asset.
    /// </summary>
    protected static void Open(string place)
    {
        if (OtherPlaces.TryGetValue(place, out var go))
            go();
        else
        {
            if (Ways.TryGetValue(place, out var open))
                open();
            else
                Assets.Load<UIScreen>("Screens/" + place).Open();
            Seconds(0.5);
            Assert.True(Assets.Load<UIScreen>("Screens/" + place).IsInStack.Value, $"The screen \"{place}\" can't be opened. Open are: {OpenScreens}");
        }
    }

    /// <summary>
    /// For what is reached by a button on another screen, as ChangelogPopup is from PlayerMenu. It
    /// doesn't check what the button opened; that is left to the caller.
    /// </summary>
    private static void Open(string screen, string button)
    {
        Assets.Load<UIScreen>("Screens/" + screen).Open();
        Seconds(0.5);
        Choose(button);
    }

    /// <summary>As somebody does who uses keys.</summary>
    private static void Choose(string nameOrText)
    {
        // The limit keeps a missing widget from hanging the test; Widget then looks for it once
        // more.
        for (var frames = 0; FindWidget(nameOrText) == null && frames < 300; frames++)
            Frames();
        Frames(2);
        var widget = Widget(nameOrText).Object;
        // Selecting and submitting through the focus, without a click, keeps the player one who
        // uses keys. KeysOnEveryScreen looks at the highlight right after Open and depends on
        // that.
        Focus.SelectByKeys(widget);
        Focus.Submit(widget);
        Seconds(0.5);
    }

    /// <summary>
    /// The variable is filled before the screen opens, so that the screen finds its word, kanji,
    /// item or characters at once.
    /// </summary>
    private static void Show<T>(string screen, string variable, Action<T> set) where T : DataAsset
    {
        set(Assets.Load<T>(variable));
        Assets.Load<UIScreen>("Screens/" + screen).Open();
    }

    private static void Talk(string node, string person) =>
        NPCDialogueManager.Instance.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Story/Nodes/" + node), Assets.Load<NPCData>("Story/People/" + person));

    /// <summary>
    /// Only begins the tooltip: the caller sets its texts and then calls Show.
    /// </summary>
    private static TooltipBuilder Explain(string blueprint) => TooltipManager.Instance.Create(Assets.Load<TooltipBlueprint>(blueprint));

    /// <summary>
    /// Puts a test with just these questions in place before the screen opens; the other way round,
    /// the screen would open on whatever test was there before.
    /// </summary>
    private static void Ask(params TestQuestion[] questions)
    {
        Assets.Load<LanguageTestVariable>("Tests/Current").Value = new Course(questions);
        Assets.Load<UIScreen>("Screens/Test").Open();
        Seconds(0.5);
    }

    private static void Fight()
    {
        BattleManager.Instance.StartBattle(Assets.Load<BattleData>("Story/Battles/rival1"));
        // Win looks for the start button right after this and needs it to exist by then.
        Seconds(6);
    }

    /// <summary>
    /// Plays the battle through, giving the first accepted answer to each question. The result
    /// screen is never opened here: it has to come up by itself when the battle ends.
    /// </summary>
    private static void Win()
    {
        Fight();
        Scenes.Find<StartBattleTestButton>()!.ClickAction();
        var test = BattleManager.Instance.Get<TestDataContainer>()!;
        while (test.IsTestRunning)
        {
            test.AnswerCurrentQuestion(test.CurrentQuestion.Value!.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: false);
            // Unlike Review, this loop never asks for the next question, so the battle needs the
            // time to move on by itself.
            Seconds(0.6);
        }

        // Leaves time for the result to appear after the last answer, before Open checks for it.
        Seconds(4);
    }

    private static void Review()
    {
        // Has to be set before the test begins, and keeps the loop below short.
        GameOptions.Instance.TestQuestionNumber.Value = 2;
        Open("FocusTest", "Begin");
        // This test doesn't come from the battle manager, so its container is found upwards from a
        // button inside it.
        var test = Scenes.Find<StopTestButton>()!.GetAbove<TestDataContainer>()!;
        while (test.IsTestRunning)
        {
            test.AnswerCurrentQuestion(test.CurrentQuestion.Value!.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: false);
            test.GoToNextQuestion();
            Seconds(0.3);
        }
    }

    /// <summary>
    /// Goes to the introduction and turns its steps one by one until the wanted page is current. It
    /// only moves forward, so the page must be the first step shown or a later one.
    /// </summary>
    private static void Introduce(IntroductionScreenType page)
    {
        Assets.Load<GoToSceneCommand>("Commands/GoToScene").Process(["introduction"]);
        WaitForScene();
        var steps = Scenes.Find<IntroductionDataContainer>()!;
        while (steps.GetStep(steps.CurrentStepIndex)!.ScreenType != page)
            steps.ChangeStep(steps.CurrentStepIndex + 1);
        Seconds(2);
    }

    private static void OpenGame(string key)
    {
        Assets.Load<MinigameData>("Story/Minigames/" + key).Open();
        WaitForScene();
    }

    /// <summary>
    /// Looks every half second whether the load is over, then waits one second more. A load that
    /// takes 1.2 seconds is seen at 0.5 and 1.0, found done at 1.5, and the method returns at 2.5.
    /// </summary>
    private static void WaitForScene()
    {
        // The wait comes before the first look, so that a load which is not yet reported as busy
        // isn't taken for a finished one.
        do
            Seconds(0.5);
        while (SceneLoader.Instance.IsBusy || UITools.LoadingScreen.Instance.IsVisible());
        Seconds(1);
    }
}
