using Dialogue;

namespace RPG2D;

/// <summary>Makes the player's character the speaker of info texts, such as signs.</summary>
public sealed class TextInfoFakeNPCSetter : Component
{
    [Authored] private NPCData _playerNPC = null!;

    protected override void OnStarted()
    {
        var (speaker, dialogues) = (this.Get<NPCReactiveDataContainer>()!, this.Get<DialogueManager>()!);
        dialogues.OnInfoDialogueStarted.Subscribe(_ => speaker.SetValue(_playerNPC)).AddTo(this);
        dialogues.OnInfoDialogueFinished.Where(_ => speaker.Value == _playerNPC).Subscribe(_ => speaker.SetValue(null)).AddTo(this);
    }
}
