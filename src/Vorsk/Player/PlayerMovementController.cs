/*
 * Reads the direction in OnUpdate and walks in OnPhysicsUpdate, with _walkDirection carrying it
 * from one to the other. Each update clears it first, so a blocked frame leaves no movement
 * behind. Walking by click belongs to ClickToMoveController; this class switches that on and off
 * and doesn't step while it moves, unless there is direction input. An interaction goes through
 * StandStill, which stops the player, puts one who isn't being carried back to _lastPosition and
 * blocks movement for a second.
 */
using ActionSequence;
using Carriers;
using InputSystemTools;
using RPG2D;
using SceneTools;
using Tools;
using Tools2D;
using Tutorial;
using UIFlow;

/// <summary>Moves the player by keyboard, gamepad or on-screen controls while movement is allowed. Such input cancels a click-to-move walk.</summary>
public sealed class PlayerMovementController : Component, IControlMapper
{
    /// <summary>Prevents accidental movement right after an interaction starts.</summary>
    private const float PreventMovementAfterInteractionDurationSec = 1;

    [Authored] private WalkManager _walkManager = null!;
    /// <summary>The direction of the on-screen joystick or d-pad.</summary>
    [Authored] private Vector2ReactiveVariable _direction = null!;
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private InputType _defaultInput = null!;
    [Authored] private ReactiveInputTypeVariable _currentInput = null!;
    [Authored] private InputAction _moveAction = null!;

    private Vector2 _walkDirection;
    /// <summary>
    /// The position at the start of the latest physics step, to which StandStill returns.
    /// </summary>
    private Vector2 _lastPosition;
    private bool _enabled = true;
    private DirectionDataContainer _directionDataContainer = null!;
    private ClickToMoveController? _clickController;
    private Interactor? _interactor;

    public InputAction ActionRef => _moveAction;

    private bool IsWalkingAfterTap => _clickController is { IsMoving: true };

    public void Enable(bool enable)
    {
        _enabled = enable;
        if (!enable)
            Stop();
        _clickController?.Enable(enable);
    }

    public void Stop()
    {
        _walkDirection = Vector2.Zero;
        _walkManager.Stop();
    }

    /// <summary>
    /// Covers the disabled state, another input type, spinning and action sequences. Open screens,
    /// scene loading and tutorials are checked in OnUpdate alone, which then leaves the direction
    /// at zero.
    /// </summary>
    public bool IsElligibleForInput() =>
        _enabled && _currentInput.Value == _defaultInput && !_directionDataContainer.IsSpinning.Value
        && !ActionSequenceEvents.Instance.ShouldPreventPlayerMovementInput;

    protected override void OnCreated()
    {
        _moveAction.Enable();
        _clickController = this.Get<ClickToMoveController>();
        _directionDataContainer = this.Get<DirectionDataContainer>()!;
        _lastPosition = Transform.Position;
        _interactor = this.Get<Interactor>();
        _interactor?.OnInteractionStarted.Subscribe(_ => StandStill()).AddTo(this);
        ActionSequenceEvents.Instance.OnActionSequenceStarted
            .Where(static sequence => sequence.PreventPlayerMovement)
            .Subscribe(_ => Stop())
            .AddTo(this);
    }

    /// <summary>
    /// While the player follows a target, the walker AI leads and this component is off.
    /// </summary>
    protected override void OnStarted() =>
        this.Get<TargetFollowWalkerAI>()?.IsFollowingProperty.Subscribe(isFollowing => Enabled = !isFollowing).AddTo(this);

    protected override void OnUpdate()
    {
        _walkDirection = Vector2.Zero;
        if (!IsElligibleForInput() || !_stack.IsEmpty() || SceneLoader.Instance.IsBusy || TutorialManager.Instance is { IsTutorialRunning: true })
        {
            // Whatever blocks direction input blocks walking by click too.
            _clickController?.Enable(false);
            return;
        }

        _clickController?.Enable(_enabled);
        var move = _moveAction.Value;
        // The move action wins over the on-screen control. Normalising turns (1, 1) into about
        // (0.71, 0.71), so a diagonal is no faster than a straight line; the on-screen value is
        // used as it is.
        _walkDirection = move == Vector2.Zero ? _direction.Value : move.Normalized();
        if (_walkDirection == Vector2.Zero)
            return;

        // Clear the focus, so that direction input moves the player and not between the buttons.
        Focus.Select(null);
        if (IsWalkingAfterTap)
            _clickController!.Cancel();
        // The click controller may have set this to the character that was clicked; once the
        // player steers elsewhere, that choice no longer holds.
        if (_interactor is { Preferred: not null })
            _interactor.Preferred = null;
    }

    protected override void OnPhysicsUpdate()
    {
        _lastPosition = Transform.Position;
        // Without direction input this still steps with a zero vector, except during a click walk,
        // which is left to its own controller.
        if (IsElligibleForInput() && (_walkDirection != Vector2.Zero || !IsWalkingAfterTap))
            _walkManager.StepTo(_walkDirection, (float)Time.PhysicsStep, WalkOptions.Instance.WalkSpeedMultiplier, usingRB: true);
    }

    /// <summary>An interaction stops all movement, including spinning.</summary>
    private void StandStill()
    {
        Stop();
        if (_directionDataContainer.IsSpinning.Value)
        {
            // Ending the spin also makes the player's collider solid again.
            _directionDataContainer.SetIsSpinning(false);
            if (this.Get<Collider>() is { } collider)
                collider.IsTrigger = false;
        }

        // A passenger sits where the carrier has gone since.
        if (this.Get<PotentialPassenger>() is not { CurrentCarrier: not null })
            (Transform.Position, Transform.Depth) = (_lastPosition, 0);
        StartRoutine(PreventMovement());
    }

    private IEnumerator<Wait> PreventMovement()
    {
        Enable(false);
        try
        {
            yield return Wait.Seconds(PreventMovementAfterInteractionDurationSec);
        }
        finally
        {
            // Also runs when the routine is stopped because the scene is deactivated.
            Enable(true);
        }
    }
}
