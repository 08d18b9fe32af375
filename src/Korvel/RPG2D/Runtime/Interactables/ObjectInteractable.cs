using Dialogue;
using Tools;

namespace RPG2D;

/// <summary>An object that shows a text when the player interacts with it.</summary>
public sealed class ObjectInteractable : PicturedInteractable
{
    [Authored] private GameText[] _interactionMessages = [];
    /// <summary>If not empty, these replace all other messages.</summary>
    [Authored] private GameText[] _overridedMessages = [];
    [Authored] private GameColor _interactionColor = null!;

    private readonly Subject<Unit> _onInteractionFinished = new();

    public override Color Color => _interactionColor.Color;

    /// <summary>Emits each time the player finishes reading the text.</summary>
    public Observable<Unit> OnInteractionFinished => _onInteractionFinished;

    public void OverrideMessages(GameText[] messages) => _interactionMessages = messages;

    public override Observable<Unit> InteractionAction(Interactor interactor) => DialogueManager.Instance
        .DisplayTextInfoObservable(_overridedMessages.IsNullOrEmpty() ? _interactionMessages : _overridedMessages)
        .Do(_onInteractionFinished.OnNext);
}
