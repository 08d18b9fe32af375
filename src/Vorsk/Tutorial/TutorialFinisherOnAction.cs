using Tutorial;

/// <summary>Ends a tutorial as soon as the player does by keys or gamepad what it teaches.</summary>
public sealed class TutorialFinisherOnAction : TutorialFinisher
{
    [Authored] private InputAction _action = null!;

    protected override void OnUpdate()
    {
        if (_action.PerformedThisFrame)
            FinishTutorial();
    }
}
