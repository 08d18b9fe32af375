using Dialogue;
using RPG2D;
using Tools;
using UITools;

/// <summary>Shows the button to give the speaker an item, unless a sentence is being ordered.</summary>
public sealed class NPCGiftAccessButtonDisplayer : WidgetWithContent
{
    [Authored] private AnswerType _putSentenceInOrder = null!;

    protected override void OnStarted() => this.ListenAbove<NPCData>()
        .CombineLatest(
            this.GetAbove<DialogueDataContainer>()!.CurrentDialogue.Where(static node => node != null),
            static (npc, node) => (npc, node))
        .Subscribe(latest => Show(latest.npc != null && latest.node!.AnswerType != _putSentenceInOrder))
        .AddTo(this);
}
