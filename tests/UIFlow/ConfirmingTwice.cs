using Dialogue;
using RPG2D;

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
