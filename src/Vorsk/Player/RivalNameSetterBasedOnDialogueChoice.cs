/*
 * Watches the last dialogue node and, whenever it is the trigger node, hands a new LocalizedString
 * made from the key to the saved name data; the subscription is tied to this component.
 */
using Dialogue;
using Localization;
using SaveSystem;

/// <summary>Sets the rival's name from the player's dialogue choice.</summary>
public sealed class RivalNameSetterBasedOnDialogueChoice : Component
{
    [Authored] private CharacterNameSavedDataHolder _characterNameSavedData = null!;
    [Authored] private ReactiveDialogueNodeDataHolder _lastDialogue = null!;
    [Authored] private DialogueNodeData _dialogueNodeTrigger = null!;
    [Authored] private string _localizedKey = "";

    protected override void OnStarted() => _lastDialogue.Property
        .Where(node => node == _dialogueNodeTrigger)
        .Subscribe(_ => _characterNameSavedData.ChangeName(new LocalizedString(_localizedKey)))
        .AddTo(this);
}
