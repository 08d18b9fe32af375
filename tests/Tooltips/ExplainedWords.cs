/*
 * Checks which tooltip opens when a character of a conversation's text is clicked. The constructor
 * starts a game, replaces the sample scene's dialogue with a fixed node and waits for its text,
 * and the tests then click characters by index. A subscription stores the text of the latest
 * tooltip, which the tests compare afterwards.
 */
using Dialogue;
using Dialogue.Views;
using Tests.GameFlowTests;
using Tooltips;

namespace Tests.TooltipsTests;

/// <summary>Words of a conversation open a tooltip when they are clicked.</summary>
public sealed class ExplainedWords : TitleTest
{
    private readonly Label _text;
    private string? _explanation;

    public ExplainedWords()
    {
        StartGame();
        Scenes.OpenOnTopNow("Scenes/Samples/Dialogue");
        Frames();
        DialogueManager.Instance.CancelDialogue();
        Frames(2);
        DialogueManager.Instance.StartInteractiveDialogueObservable(Assets.Load<DialogueNodeData>("Story/Nodes/torbek/lost"), null, null);
        Seconds(4);
        _text = Scenes.Find<DialogueTextView>()!.Get<Label>()!;
        // The field stays null until a tooltip opens, so null after a click proves that none did.
        TooltipManager.Instance.TooltipOpenedObservable.Subscribe(tooltip => _explanation = tooltip.Text);
    }

    [Fact]
    public void A_known_word_shows_its_meaning_and_another_one_that_it_is_new()
    {
        Assets.Load<WordsSavedDataHolder>("Saves/Words").UnlockWord("K00011", save: false);

        ClickCharacter(0);
        Assert.Equal("I, me", _explanation);

        ClickCharacter(4);
        Assert.Equal("I don't know this word yet.", _explanation);
    }

    [Fact]
    public void Players_may_do_without()
    {
        GameOptions.Instance.WordTooltip.Value = false;
        ClickCharacter(0);
        Assert.Null(_explanation);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void Words_touched_while_their_sentence_is_read_are_heard_alone(int framesHeld)
    {
        using var ears = new Ears();
        foreach (var index in (int[])[0, 4, 8])
        {
            new MouseHands(framesHeld).Press(Scenes.Find<DialogueRepeatAudioButton>()!.Button);
            Seconds(0.3);
            ClickCharacter(index, framesHeld, seconds: 0.2);
            // For the indexes 0, 4 and 8 this gives 4, 2 and 0, so the second click lands on a
            // different character than the first.
            ClickCharacter(4 - index / 2, framesHeld, seconds: 0.2);
        }

        ears.AssertOneVoiceAtATime();
    }

    private void ClickCharacter(int index, int framesHeld = 1, double seconds = 0.5)
    {
        var place = _text.Rect.ToWorld(_text.Characters[index].Area.Center);
        Click(place.X, place.Y, framesHeld);
        Seconds(seconds);
    }
}
