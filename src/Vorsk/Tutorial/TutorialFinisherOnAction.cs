using RPG2D;
using Tools;
using Tutorial;

// Tutorials that come when they are needed, and go when the player does what they teach.

/// <summary>Ends a tutorial as soon as the player uses the keys or buttons of which it speaks.</summary>
public sealed class TutorialFinisherOnAction : TutorialFinisher
{
    [Authored] private InputAction _action = null!;

    protected override void OnUpdate()
    {
        if (_action.PerformedThisFrame)
            FinishTutorial();
    }
}
