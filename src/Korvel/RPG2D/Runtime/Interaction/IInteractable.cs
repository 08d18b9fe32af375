namespace RPG2D;

/// <summary>Something the player can interact with: a person, a sign, an item to pick up.</summary>
public interface IInteractable
{
    Sprite? Image { get; }

    void PreInteractionAction(Interactor interactor);

    /// <summary>True if the interactor turns to face this when the interaction starts.</summary>
    bool IsImpactingInteractorDirection { get; }

    /// <summary>Begins the interaction, which lasts until the first value or the end of the stream.</summary>
    Observable<Unit> InteractionAction(Interactor interactor);

    void CancelInteraction();

    /// <summary>The target is what the player faces; among several such interactables, the one with the highest priority.</summary>
    int Priority { get; }

    Transform Transform { get; }

    /// <summary>The colour of the target indicator above it.</summary>
    Color Color { get; }
}
