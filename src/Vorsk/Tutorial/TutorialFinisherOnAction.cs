using Tutorial;

/// <summary>Finishes a tutorial as soon as the player performs the input action that it teaches.</summary>
public sealed class TutorialFinisherOnAction : TutorialFinisher
{
    [Authored] private InputAction _action = null!;

    protected override void OnUpdate()
    {
        if (_action.PerformedThisFrame)
            FinishTutorial();
    }
}
