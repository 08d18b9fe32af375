using Dialogue;
using RPG2D;
using UIFlow;
using UITools;

/// <summary>Opens the player's bag when an answer leads to a certain node, so that something can be handed over.</summary>
public sealed class InventoryDialoguePanelOpenerFromAnswer : Component
{
    [Authored] private DialogueNodeData _trigger = null!;
    [Authored] private UIScreen _inventoryDialogueScreen = null!;

    protected override void OnStarted() => this.GetAbove<DialogueDataContainer>()!.OnDialogueAnswer
        .Where(given => given.Answer.GetNextDialogue(DialogueAnswerStatus.Default) == _trigger)
        .Subscribe(_ => _inventoryDialogueScreen.Open())
        .AddTo(this);
}
