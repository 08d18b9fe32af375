using Dialogue;
using UIFlow;

/// <summary>Opens the inventory when an answer leads to a given node, so that the player can hand over an item.</summary>
public sealed class InventoryDialoguePanelOpenerFromAnswer : Component
{
    [Authored] private DialogueNodeData _trigger = null!;
    [Authored] private UIScreen _inventoryDialogueScreen = null!;

    protected override void OnStarted() => this.GetAbove<DialogueDataContainer>()!.OnDialogueAnswer
        .Where(given => given.Answer.GetNextDialogue(DialogueAnswerStatus.Default) == _trigger)
        .Subscribe(_ => _inventoryDialogueScreen.Open())
        .AddTo(this);
}
