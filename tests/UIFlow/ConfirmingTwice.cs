using Dialogue;
using RPG2D;
using Tests.MinigameTests;
using VelmiraKanji;

namespace Tests.UIFlowTests;

/// <summary>Many players press the confirm key once more than needed. The second press reaches nothing that they haven't seen.</summary>
public sealed class ConfirmingTwice : OpenedScreen
{
    [Fact]
    public void Places_one_block_of_a_sentence()
    {
        GoHome();
        Tap(Key.Down);
        Open("a question in blocks");
        Read();
        Tap(Key.Enter);
        Tap(Key.Enter);
        Assert.Single(Scenes.Find<AnswerByBlocksDataContainer>()!.BlocksInResult, static place => place.Value >= 0);

        Read();
        Tap(Key.Enter);
        Assert.Equal(2, Scenes.Find<AnswerByBlocksDataContainer>()!.BlocksInResult.Count(static place => place.Value >= 0));
    }

    [Fact]
    public void Never_takes_a_block_of_a_sentence_back()
    {
        GoHome();
        Tap(Key.Down);
        Open("a question in blocks");
        // The first block is left for the end. From the last one it is further away than the finished part above.
        Read();
        Tap(Key.Right);
        for (var placed = 1; placed <= 4; placed++)
        {
            Tap(Key.Enter);
            Assert.Equal(placed, Scenes.Find<AnswerByBlocksDataContainer>()!.BlocksInResult.Count(static place => place.Value >= 0));
            Read();
        }
    }

    [Fact]
    public void Joins_two_cards_of_Velmiras_table_and_picks_up_no_other()
    {
        GoHome();
        Tap(Key.Down);
        Open("Velmira's game");
        var dragged = Assets.Load<KanjiNoteReactiveVariable>("Minigames/VelmiraKanji/DraggedNote");
        var word = CardTable.Cards.Where(static card => !CardTable.NoteOf(card).IsIntruder()).GroupBy(static card => CardTable.NoteOf(card).Key).First().ToArray();
        foreach (var (pressed, held) in ((Button, SceneObject?)[])[(word[0], word[0].Object), (word[1], null), (word[1], word[1].Object)])
        {
            Focus.SelectByKeys(pressed.Object);
            Read();
            Tap(Key.Enter);
            Tap(Key.Enter);
            Assert.Equal(held, dragged.Card);
        }
    }

    [Fact]
    public void Ends_a_talk_and_begins_no_other()
    {
        GoHome();
        var (player, person) = (Scenes.Find<Interactor>()!, Scenes.Find<NPCInteractable>()!);
        player.Transform.Position = person.Transform.Position - new Vector2(0, 1);
        Seconds(0.5);
        Tap(Key.E);
        Assert.True(DialogueManager.Instance.IsDialogueRunning);

        while (DialogueManager.Instance.IsDialogueRunning)
        {
            Seconds(0.6);
            Tap(Key.E);
        }

        for (var presses = 0; presses < 3; presses++)
            Tap(Key.E);
        Seconds(0.5);
        Assert.False(DialogueManager.Instance.IsDialogueRunning);
    }
}
