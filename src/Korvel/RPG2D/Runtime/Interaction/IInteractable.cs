namespace RPG2D;

/// <summary>Somebody or something that the player can turn to: a person, a sign, a thing to pick up.</summary>
public interface IInteractable
{
    Sprite? Image { get; }

    void PreInteractionAction(Interactor interactor);

    /// <summary>True when whoever begins the interaction turns here.</summary>
    bool IsImpactingInteractorDirection { get; }

    /// <summary>Begins the interaction, which lasts until the first value or the end of the stream.</summary>
    Observable<Unit> InteractionAction(Interactor interactor);

    void CancelInteraction();

    /// <summary>Of several in reach, the highest counts.</summary>
    int Priority { get; }

    Transform Transform { get; }

    /// <summary>The colour of the mark above it.</summary>
    Color Color { get; }
}

/// <summary>Plays something before the interaction with its object begins. Without a value at its end there is no interaction.</summary>
public interface IInteractionAnimator
{
    Observable<Unit> Animate(Interactor interactor);
}
