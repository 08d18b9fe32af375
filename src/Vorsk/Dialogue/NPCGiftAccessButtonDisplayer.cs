using Dialogue;
using RPG2D;
using Tools;
using UITools;

/// <summary>Shows the button to give the speaker an item, unless the answer is made on a panel that needs its place.</summary>
public sealed class NPCGiftAccessButtonDisplayer : WidgetWithContent
{
    [Authored] private AnswerType[] _answersOnPanels = [];

    protected override void OnStarted() => this.ListenAbove<NPCData>()
        .CombineLatest(
            this.GetAbove<DialogueDataContainer>()!.CurrentDialogue.Where(static node => node != null),
            static (npc, node) => (npc, node))
        .Subscribe(latest => Show(latest.npc != null && !_answersOnPanels.Contains(latest.node!.AnswerType)))
        .AddTo(this);
}
