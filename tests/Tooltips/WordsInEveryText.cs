/*
 * Checks that a linked word can be explained in tutorials, the objective widget, quests, battles,
 * cut scenes, lessons and loading tips. Show brings up one of these places and puts the same
 * linked sentence into its label. ClickWord then clicks the link, and Explanations reads which
 * tooltips are open. The constructor unlocks the word first, so that its meaning is shown.
 */
using CutScenes.Views;
using Quest;
using SceneTools;
using Tests.MinigameTests;
using TextTools;
using Tools;
using Tooltips;
using Tutorial;
using UITools;

namespace Tests.TooltipsTests;

/// <summary>A word opens its tooltip in every kind of text, and that click does not advance the text.</summary>
public sealed class WordsInEveryText : GardenTest
{
    /// <summary>
    /// The key after "w:" has to be the one unlocked in the constructor, or the explanation would
    /// not contain "water".
    /// </summary>
    private const string Water = "Water is <link=w:K00014>みず</link>.";

    public WordsInEveryText() => Assets.Load<WordsSavedDataHolder>("Saves/Words").UnlockWord("K00014", save: false);

    /// <summary>
    /// Tests rely on closed tooltips not being found here, so the length of the array is the number
    /// of open ones.
    /// </summary>
    private static string[] Explanations => [.. Scenes.FindAll<TooltipTextView>().Select(static view => view.Get<Label>()!.Text)];

    [Theory]
    [InlineData("tutorial")]
    [InlineData("widget")]
    [InlineData("quests")]
    [InlineData("battle")]
    [InlineData("cut-scene")]
    [InlineData("lesson")]
    public void By_mouse_and_by_keys(string place)
    {
        var label = Show(place);
        var text = label.Text;

        ClickWord(label);
        Assert.Contains("water", Assert.Single(Explanations), StringComparison.Ordinal);

        // The tooltip of the click is closed first, so the one found after F2 can only come from
        // the key.
        TooltipManager.Instance.CloseAll();
        Seconds(0.5);
        Tap(Key.F2);
        Seconds(0.3);
        Assert.Single(Explanations);
        Assert.True(label.IsRunning);
        // Markup is left out of the comparison because a selected word may be given a style tag.
        // The words themselves must be the same, which shows that the text did not advance.
        Assert.Equal(text.WithoutBBCode(), label.Text.WithoutBBCode());
    }

    [Fact]
    public void A_click_beside_the_words_reaches_what_lies_behind_the_text()
    {
        var label = Show("widget");
        var firstLetter = label.Rect.ToWorld(label.Characters[0].Area.Center);
        // The first letter is the "W" of "Water", outside the link, so the click has to go through
        // to the widget and open the quests.
        Click(firstLetter.X, firstLetter.Y);
        Seconds(0.5);
        Assert.Equal("Quests", OpenScreens);
    }

    [Fact]
    public void The_tooltip_of_a_tip_goes_with_the_loading_screen()
    {
        LoadingScreen.Instance.StartLoading();
        Frames(3);
        ClickWord(Write<TipText>());
        Assert.Single(Explanations);

        LoadingScreen.Instance.StopLoading();
        Seconds(0.5);
        Assert.Empty(Explanations);
    }

    [Fact]
    public void A_text_tooltip_does_not_bring_back_the_word_that_was_explained_before()
    {
        ClickWord(Show("widget"));
        TooltipManager.Instance.Create(Assets.Load<TooltipBlueprint>("Tooltips/Text")).SetText("A note").Show();
        Seconds(0.5);
        Assert.Equal(["A note"], Explanations);
    }

    /// <summary>
    /// Each place is given time to appear before its label is searched. A name without a case of
    /// its own falls through to the lesson.
    /// </summary>
    private static Label Show(string place)
    {
        switch (place)
        {
            case "tutorial":
                TutorialOptions.Instance.Enable.Value = true;
                TutorialManager.Instance.StartTutorial(Assets.Load<TutorialData>("Story/Tutorials/talking"));
                Seconds(4);
                return Write<TutorialStepTextView>();
            case "widget":
                return Write<CurrentObjectiveDisplayView>();
            case "quests":
                Open("Quests");
                return Write<ObjectiveDescriptionView>();
            case "battle":
                BattleManager.Instance.StartBattle(Assets.Load<BattleData>("Story/Battles/rival1"));
                Seconds(9);
                return Write<BattleEnnemyDialogueView>();
            case "cut-scene":
                Assets.Load<GoToSceneCommand>("Commands/GoToScene").Process(["landing"]);
                Seconds(15);
                return Write<CutSceneView>();
            default:
                LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p1g1"));
                Seconds(4);
                // The label lies below the view here and not on the same object, so Write can't be
                // used.
                var rule = Scenes.Find<LessonDescriptionText>()!.GetBelow<Label>()!;
                rule.Text = Water;
                Frames(2);
                return rule;
        }
    }

    private static Label Write<TView>() where TView : Component
    {
        var label = Scenes.Find<TView>()!.Get<Label>()!;
        label.Text = Water;
        // Only labels with a typer need this; the two seconds afterwards give it time to write the
        // new sentence.
        label.Get<TextTyper>()?.TypeCurrentText();
        Seconds(2);
        return label;
    }

    private static void ClickWord(Label label)
    {
        // The sentence has a single link, hence index 0. A label in which no point is found for it
        // makes the test fail here.
        var point = label.Get<TMPLinkSelector>()!.FindPoint(0)!.Value;
        Click(point.X, point.Y);
        Seconds(0.3);
    }
}
