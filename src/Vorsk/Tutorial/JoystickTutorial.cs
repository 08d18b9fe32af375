/*
 * Starts the walking tutorial when triggered and finishes it at the player's first movement. The
 * starter polls until the game is free, and the completer ends the tutorial and then destroys its
 * own object. They don't call each other: both work through the tutorial system.
 */
using ActionSequence;
using MobileController;
using Tools;
using Tutorial;
using UIFlow;

/// <summary>Starts the walking tutorial. Waits for running action sequences to end, and for open screens to close.</summary>
public sealed class JoystickTutorialStarter : Component, ITriggerable
{
    [Authored] private TutorialData _tutorial = null!;
    [Authored] private TutorialsSavedDataHolder _tutorialSavedData = null!;
    [Authored] private UIScreenStack _stack = null!;

    public void Trigger(SceneObject? source = null)
    {
        if (!TutorialOptions.Instance.Enable.Value || HasNoEffect())
            return;

        // Each retry goes through Trigger again, so the waiting also ends if tutorials are
        // switched off or this one is completed meanwhile.
        if (ActionSequenceEvents.Instance.CurrentActionSequences.Count > 0 || !_stack.IsEmpty())
            After.Seconds(1).Subscribe(_ => Trigger()).AddTo(this);
        else
            TutorialManager.Instance?.StartTutorial(_tutorial);
    }

    public bool HasNoEffect() => _tutorialSavedData.IsTutorialCompleted(_tutorial);
}

/// <summary>Finishes the tutorial when the joystick is moved, or when there is no joystick.</summary>
public sealed class JoystickTutorialAutoCompleter : TutorialFinisher
{
    /// <summary>
    /// Compared with the squared length, so it corresponds to a movement of 0.00001.
    /// </summary>
    private const float SmallestMovement = 1e-10f;

    [Authored] private Vector2ReactiveVariable _playerDirection = null!;

    protected override void OnCreated()
    {
        // In joystick mode, Skip(1) passes over the direction already held on subscribing, so only
        // a later change counts, and Take(1) makes sure that the tutorial is finished just once.
        if (VirtualControllerOption.Instance.ControllerMode.Value != VirtualControllerOption.VirtualJoystick)
            Complete();
        else
            _playerDirection.Property
                .Skip(1)
                .Where(static direction => direction.LengthSquared() >= SmallestMovement)
                .Take(1)
                .Subscribe(_ => Complete())
                .AddTo(this);
    }

    private void Complete()
    {
        FinishTutorial();
        Object.Destroy();
    }
}
