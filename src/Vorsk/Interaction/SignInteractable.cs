/*
 * Passes the sign's authored messages to the dialogue manager on interaction, and returns the
 * resulting observable to the caller, which must not expect a value from it.
 */
using Dialogue;
using RPG2D;
using Tools;

/// <summary>A readable sign. Its texts may have direction arrows.</summary>
public sealed class SignInteractable : PicturedInteractable
{
    [Authored] private DirectionalGameText[] _interactionMessages = [];
    [Authored] private GameColor _color = null!;

    public override Color Color => _color.Color;

    public override Observable<Unit> InteractionAction(Interactor interactor) =>
        DialogueManager.Instance.DisplayTextInfoObservable(_interactionMessages);
}
