/*
 * Asks questions from the story that need a typed word, a sum of coins or a sentence put in order,
 * and checks which node the answer leads to. Ask starts a node and clicks through its texts until
 * the answer can be given, Write types romaji and confirms it, and Node names the node the
 * dialogue has reached. The constructor first cancels the sample's own dialogue, so that Ask
 * begins with none running.
 */
using Dialogue;
using InputSystemTools;
using Japanese.VirtualKeyboards;
using Tools;

namespace Tests.DialogueTests;

/// <summary>Questions of the story that are answered by writing and by paying.</summary>
public sealed class GivenAnswers : GameTest
{
    private readonly SceneObject _content;

    public GivenAnswers()
    {
        _content = Scenes.OpenOnTopNow("Scenes/Samples/Dialogue").Roots.Select(static root => root.Child("Dialogue/Content")).First(static found => found != null)!;
        Frames();
        DialogueManager.Instance.CancelDialogue();
        Frames(2);
    }

    /// <summary>
    /// Cuts the common prefix from the id, which must therefore begin with it. It gives "none" when
    /// no node is current.
    /// </summary>
    private static string Node => Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/CurrentNode").Value?.Id["Story/Nodes/".Length..] ?? "none";

    [Theory]
    [InlineData("mizu", "steward/water")]
    [InlineData("sushi", "steward/offer")]
    public void A_typed_answer_must_be_right(string answer, string next)
    {
        Ask("steward/offer");
        Write(answer);

        Assert.Equal(next, Node);
        Assert.Equal(next == "steward/offer", OnScreenVirtualKeyboard.Instance.IsOpened());
    }

    [Fact]
    public void A_wrong_answer_is_corrected_and_can_be_given_again()
    {
        Ask("steward/offer");
        Write("mi");
        // The missing second kana is marked with a red X. Backspace removes the mark but keeps み,
        // so typing zu completes the word.
        Assert.Equal("み<color=#D04648>X</color>", OnScreenVirtualKeyboard.Instance.ValueProperty.Value);

        Tap(Key.Backspace);
        Write("zu");
        Assert.Equal("steward/water", Node);
    }

    [Theory]
    [InlineData("mi")]
    [InlineData("m")]
    [InlineData("sushi")]
    public void Typing_begins_the_next_answer_after_a_correction(string wrong)
    {
        Ask("steward/offer");
        Write(wrong);
        // Typing straight after a correction replaces the old answer. If it were appended, the
        // final mizu would follow leftovers and be wrong.
        Write(wrong);
        Write("mizu");
        Assert.Equal("steward/water", Node);
    }

    [Theory]
    [InlineData("mi")]
    [InlineData("sushi")]
    public void The_keys_on_the_screen_begin_the_next_answer_too(string wrong)
    {
        Ask("steward/offer");
        Write(wrong);
        var keys = OnScreenVirtualKeyboard.Instance.GetAllBelow<KeyboardKey>();
        // The order matters: the dakuten key changes the kana before it, turning す into ず, and the
        // last key confirms みず.
        foreach (var key in (KeyboardKey[])[Kana('み'), Kana('す'), keys.OfType<KeyboardDakutenKey>().First(), keys.OfType<KeyboardValidateKey>().First()])
            HandsWith("mouse").Press(key.Button);
        Seconds(0.5);
        Assert.Equal("steward/water", Node);

        KeyboardKey Kana(char kana) => keys.OfType<KeyboardCharKey>().First(key => key.Value == kana);
    }

    [Fact]
    public void The_field_shows_how_many_kana_are_wanted()
    {
        Ask("steward/offer");
        var written = OnScreenVirtualKeyboard.Instance.GetBelow<InputTools.VirtualKeyboardInputWithPlaceHolderView>()!.Get<Label>()!;
        // One circle stands for each wanted kana, two for みず. An unfinished m already takes the
        // first place, and i turns it into み without using up the second.
        Assert.Equal("○○", written.Text.WithoutBBCode());
        Type("m");
        Assert.Equal("m○", written.Text.WithoutBBCode());
        Type("i");
        Frames();
        Assert.Equal("み○", written.Text.WithoutBBCode());
    }

    [Fact]
    public void A_corrected_kana_only_needs_its_dots()
    {
        Ask("steward/offer");
        Write("misu");
        Assert.Equal("み<color=#D04648>す</color>", OnScreenVirtualKeyboard.Instance.ValueProperty.Value);

        OnScreenVirtualKeyboard.Instance.GetBelow<KeyboardDakutenKey>()!.TriggerAction();
        // Types nothing and only confirms, since the dakuten key has already turned す into ず.
        Write("");
        Assert.Equal("steward/water", Node);
    }

    [Fact]
    public void A_player_who_closes_the_keyboard_goes_on_elsewhere()
    {
        Ask("steward/offer");
        OnScreenVirtualKeyboard.Instance.Close();
        Frames(3);
        // Closing the keyboard counts as declining and leads to another node, whereas cancelling
        // the dialogue, as below, ends it and closes the keyboard too.
        Assert.Equal("steward/later", Node);

        Ask("steward/offer");
        DialogueManager.Instance.CancelDialogue();
        Frames(3);
        Assert.Equal(("none", false), (Node, OnScreenVirtualKeyboard.Instance.IsOpened()));
    }

    /// <summary>
    /// The bill is met by 100 + 100 + 50 = 250, and 500 is refused although it would cover it. In
    /// the last case 350 is laid down and one hundred taken back, which again leaves 250. A
    /// trailing minus presses the coin's Remove button instead of Add.
    /// </summary>
    [Theory]
    [InlineData("Hundred Hundred Fifty", "onishi/paid")]
    [InlineData("FiveHundred", "onishi/wrong")]
    [InlineData("Hundred Hundred Hundred Fifty Hundred- ", "onishi/paid")]
    public void A_bill_is_paid_to_the_yen(string coins, string next)
    {
        Ask("onishi/bill");
        var payment = _content.Child("Payment")!;
        var pay = payment.Child("Pay")!.Get<Button>()!;
        Assert.False(pay.IsInteractable);

        foreach (var coin in coins.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            payment.Child($"Coins/{coin.TrimEnd('-')}/{(coin.EndsWith('-') ? "Remove" : "Add")}")!.Get<Button>()!.OnSubmit();
        pay.OnSubmit();
        Assert.Equal(next, Node);
        Frames(2);
        Assert.False(payment.ActiveSelf);
    }

    [Theory]
    [InlineData(false, "onishi/served")]
    [InlineData(true, "onishi/broken")]
    public void A_sentence_is_put_in_order(bool isReversed, string next)
    {
        Ask("onishi/order");
        var blocks = _content.Child("Order")!.Get<AnswerByBlocksDataContainer>()!;
        // The blocks' positions give the right order. It is fixed in an array before the first
        // move, so the loop does not depend on what moving does to the pending list.
        var order = blocks.BlocksPending.Value.OrderBy(i => blocks.GetBlock(i)!.Position).ToArray();
        foreach (var block in isReversed ? order.Reverse() : order)
            blocks.MoveBlock(block);
        Seconds(1);
        // Placing the last block does not submit the sentence. The node changes only after E is
        // pressed.
        Assert.Equal("onishi/order", Node);

        Tap(Key.E);
        Seconds(0.5);
        Assert.Equal(next, Node);
    }

    [Fact]
    public void A_node_without_a_question_leads_on()
    {
        // Ask's own clicks run past the last text here, so the dialogue has already returned to
        // the bill.
        Ask("onishi/wrong");
        Assert.Equal("onishi/bill", Node);
    }

    private static void Write(string romaji)
    {
        foreach (var letter in romaji)
            Type(letter.ToString());
        // Enter confirms the answer, and the wait lets the dialogue react before Node is read.
        Tap(Key.Enter);
        Seconds(0.5);
    }

    /// <summary>Reads the texts of a node until its answer can be given.</summary>
    private static void Ask(string node)
    {
        var asked = Assets.Load<DialogueNodeData>("Story/Nodes/" + node);
        DialogueManager.Instance.StartInteractiveDialogueObservable(asked, null, null);
        // Allows two clicks per text, one to complete it and one to move on, so a node with three
        // texts gets six clicks.
        for (var i = 0; i < 2 * asked.NText; i++)
        {
            Seconds(0.5);
            Click(700, 100);
        }

        Seconds(0.5);
    }
}
