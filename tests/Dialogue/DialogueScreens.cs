/*
 * Plays the sample dialogue with mouse and keyboard and checks when its answers appear, which line
 * follows and who holds the focus. The constructor opens the scene and finds its content, from
 * which the small properties read what is currently visible. The waits are part of what is tested,
 * because text is typed out over time and a click means something else before it is complete than
 * after.
 */
using Dialogue;
using Popups;
using TextTools;

namespace Tests.DialogueTests;

/// <summary>Mio asks whether the player wants udon; the answers lead to different lines.</summary>
public sealed class DialogueScreens : GameTest
{
    private readonly SceneObject _content;

    public DialogueScreens()
    {
        _content = Scenes.OpenOnTopNow("Scenes/Samples/Dialogue").Roots.Select(static root => root.Child("Dialogue/Content")).First(static found => found != null)!;
        Frames();
    }

    private string Page => _content.Child("Panel/Page")!.Get<Label>()!.Text;

    /// <summary>
    /// Hidden slots remain children of Answers, so only the active ones are counted.
    /// </summary>
    private int AnswersShown => _content.Child("Answers")!.Children.Count(static slot => slot.ActiveSelf);

    private bool CanContinue => _content.Child("Continue")!.ActiveSelf;

    [Fact]
    public void Answers_appear_when_the_question_can_be_read()
    {
        Seconds(0.5);
        Assert.Equal((0, false), (AnswersShown, CanContinue));

        // This click completes the text. The answers follow a little later, not at once.
        ClickOnPage();
        Assert.Equal(0, AnswersShown);
        Seconds(0.5);
        Assert.Equal((2, false), (AnswersShown, CanContinue));

        Tap(Key.Enter);
        // Input given just as the answers appear is ignored, so that a hurried click cannot choose
        // one. After another 0.3 seconds the same click is taken.
        Click(1000, 300);
        Assert.Equal(2, AnswersShown);
        Seconds(0.3);
        Click(1000, 300);
        Frames(2);
        Assert.StartsWith("はい", Page);
        Assert.Equal(0, AnswersShown);
    }

    [Fact]
    public void A_dialogue_that_begins_anew_asks_anew()
    {
        // Taken before the cancel, which clears the current node.
        var node = Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/CurrentNode").Value;
        ClickOnPage();
        Seconds(0.8);
        Assert.Equal(2, AnswersShown);

        DialogueManager.Instance.CancelDialogue();
        Seconds(0.05);
        DialogueManager.Instance.StartInteractiveDialogueObservable(node, null, null).Subscribe();
        Seconds(0.5);
        Assert.Equal(0, AnswersShown);
        ClickOnPage();
        Seconds(0.5);
        Assert.Equal(2, AnswersShown);
    }

    [Fact]
    public void Keys_choose_an_answer_and_the_player_can_go_back()
    {
        ClickOnPage();
        Seconds(0.8);
        // Down first lands on the upper answer: Enter then leads to the same line as a click at
        // height 300.
        Tap(Key.Down);
        Tap(Key.Enter);
        Frames(2);
        Assert.StartsWith("はい", Page);

        _content.GetAbove<DialogueHistoryHandler>()!.ReturnToPreviousText();
        Frames(3);
        Assert.True(_content.GetBelow<TextTyper>()!.IsFullyTyped);
        Assert.StartsWith("いらっしゃい", Page);
        // Going back once returns to the question, already fully typed. Nothing lies before it, so
        // going back again cancels the dialogue.
        _content.GetAbove<DialogueHistoryHandler>()!.ReturnToPreviousText();
        Assert.True(DialogueManager.Instance.LastDialogueCanceled);
    }

    [Fact]
    public void A_click_on_the_text_continues()
    {
        ClickOnPage();
        Seconds(0.8);
        Click(1000, 400);
        Seconds(0.3);
        Assert.StartsWith("どうぞ", Page);

        // The new line is still being typed, so this click only completes it. The next one, after
        // a pause, moves on.
        ClickOnPage();
        Assert.StartsWith("どうぞ", Page);
        Seconds(0.4);
        ClickOnPage();
        Assert.StartsWith("あつい", Page);

        Seconds(2);
        ClickOnPage();
        Assert.False(DialogueManager.Instance.IsDialogueRunning);
    }

    [Fact]
    public void A_question_above_it_keeps_the_focus()
    {
        ClickOnPage();
        Seconds(0.8);
        Tap(Key.Enter);
        PopupManager.Instance.Create(Assets.Load<PopupBlueprint>("Popups/Confirm")).SetDescription("Leave?").SetCancelButtonText("Stay").SetIsRisky().Show();
        Seconds(4);
        // The dialogue went on beneath the popup and offers Continue, yet the highlight must stay
        // on the popup's button.
        Assert.True(CanContinue);
        Assert.Equal("Stay", Focus.Highlighted?.GetBelow<Label>()?.Text);
    }

    [Fact]
    public void Its_answers_wait_for_the_focus_until_a_question_above_is_closed()
    {
        PopupManager.Instance.Create(Assets.Load<PopupBlueprint>("Popups/Confirm")).SetDescription("Leave?").SetCancelButtonText("Stay").SetIsRisky().Show();
        Seconds(6);
        Assert.Equal((2, "Stay"), (AnswersShown, Focus.Highlighted?.GetBelow<Label>()?.Text));

        // Enter goes to the popup alone. Both answers are still there afterwards, and only now
        // does the highlight pass to them.
        Tap(Key.Enter);
        Seconds(1);
        Assert.Equal(2, AnswersShown);
        Assert.True(Focus.Highlighted?.Object.IsWithin(_content.Child("Answers")!));
    }

    private static void ClickOnPage() => Click(700, 100);
}
