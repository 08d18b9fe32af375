using Dialogue;
using Quest;
using Tools;
using Tools2D;

namespace RPG2D;

/// <summary>An NPC that faces the player and starts a dialogue.</summary>
public sealed class NPCInteractable : BaseInteractable
{
    [Authored] private bool _affectInteractableDirection = true;
    [Authored] private GameColor _interactionColor = null!;

    /// <summary>
    /// The objectives that need a dialogue with this NPC. While one of them is current, the NPC comes before all others that the player faces.
    /// </summary>
    [Authored] private QuestObjective[] _tasks = [];
    [Authored] private QuestSaveDataHolder? _questData;

    private IDialogueSelector? _dialogueSelector;
    private DirectionDataContainer? _directionDataContainer;

    public NPCData NpcData { get; set; } = null!;

    public override Color Color => _interactionColor.Color;

    public override int Priority => base.Priority + (_questData?.CurrentObjective.Value is { } task && Array.IndexOf(_tasks, task) >= 0 ? 1 : 0);

    public override void PreInteractionAction(Interactor interactor)
    {
        if (_affectInteractableDirection)
            _directionDataContainer?.SetDirection(interactor.Transform.Position - Transform.Position);
    }

    public override Observable<Unit> InteractionAction(Interactor interactor) =>
        NPCDialogueManager.Instance.StartNPCDialogueObservable(_dialogueSelector?.GetDialogue(), NpcData).AsUnitObservable();

    public override void CancelInteraction() => NPCDialogueManager.Instance?.StopDialogue();

    protected override void OnCreated()
    {
        _dialogueSelector = this.Get<IDialogueSelector>();
        _directionDataContainer = this.GetAbove<DirectionDataContainer>();
        if (this.GetAbove<NPCDataContainer>() is { } npc)
            NpcData = npc.GetData();
    }
}
