using Dialogue;
using Localization;
using SaveSystem;
using Tools;
using UIFlow;
using UITools;

// How the player names characters.

/// <summary>Names the rival as the player guessed in a dialogue.</summary>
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
