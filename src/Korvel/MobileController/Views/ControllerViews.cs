/*
 * Views for the touch controllers. One switches between joystick and pad by the stored option, and
 * one fades the controller by its touch state. The other two show the walking direction, which
 * reaches them by two routes: the shared direction variable, followed from start on, and the move
 * action, followed while enabled. Both routes end in the same Show method, so the latest value
 * wins.
 */
using Tools;

namespace MobileController;

/// <summary>Shows the controller that the player chose.</summary>
public sealed class PhoneControllerModeEnablerView : Component
{
    [Authored] private SceneObject _virtualJoystick = null!;
    [Authored] private SceneObject _crossDirectionalPad = null!;

    protected override void OnCreated() => VirtualControllerOption.Instance.ControllerMode.Property.Subscribe(Show).AddTo(this);

    /// <summary>
    /// The two checks are independent, so None, like any unknown number, hides both controllers.
    /// </summary>
    private void Show(int mode)
    {
        _virtualJoystick.SetActive(mode == VirtualControllerOption.VirtualJoystick);
        _crossDirectionalPad.SetActive(mode == VirtualControllerOption.VirtualCross);
    }
}

/// <summary>Dims the controller while it is not touched.</summary>
public sealed class VirtualControllerView : Component
{
    [Authored] private float _defaultAlpha = 0.5f;

    private CanvasGroup _canvasGroup = null!;

    /// <summary>
    /// Fetched at creation, so that it is there when the subscription made in OnStarted sets the
    /// alpha.
    /// </summary>
    protected override void OnCreated() => _canvasGroup = this.Get<CanvasGroup>()!;

    protected override void OnStarted() => this.GetAbove<IVirtualController>()!.IsActive
        .Subscribe(isActive => _canvasGroup.Alpha = isActive ? 1 : _defaultAlpha)
        .AddTo(this);
}

/// <summary>Moves the knob of the joystick, whichever device the player walks with.</summary>
public sealed class JoystickView : Component
{
    /// <summary>
    /// The knob's travel for a direction of length 1: (1, 0) moves it 100 px right, and (0.5, 0)
    /// moves it 50 px.
    /// </summary>
    [Authored] private int _maxDistanceFromCenterInPx = 100;
    [Authored] private Vector2ReactiveVariable _direction = null!;
    [Authored] private InputAction _moveAction = null!;

    /// <summary>
    /// Skip(1) drops the first value the property delivers, so the knob moves only from the second
    /// one on.
    /// </summary>
    protected override void OnStarted() => _direction.Property.Skip(1).Subscribe(Show).AddTo(this);

    /// <summary>
    /// Cancelled is merged in so that the end of the input also reaches Show, not just its changes.
    /// </summary>
    protected override void OnEnabled() =>
        _moveAction.Performed.Merge(_moveAction.Cancelled).Subscribe(move => Show(move.Value)).AddToEnabled(this);

    private void Show(Vector2 direction) => Rect.AnchoredPosition = direction * _maxDistanceFromCenterInPx;
}

/// <summary>Lights the arrows of the pad, whichever device the player walks with.</summary>
public sealed class CrossControllerDirectionFeedbackView : Component
{
    [Authored] private Vector2ReactiveVariable _movementDirection = null!;
    [Authored] private SceneObject _left = null!;
    [Authored] private SceneObject _right = null!;
    [Authored] private SceneObject _up = null!;
    [Authored] private SceneObject _down = null!;
    [Authored] private InputAction _moveAction = null!;

    /// <summary>
    /// Unlike the knob, the arrows take the first value too.
    /// </summary>
    protected override void OnStarted() => _movementDirection.Property.Subscribe(Show).AddTo(this);

    protected override void OnEnabled() =>
        _moveAction.Performed.Merge(_moveAction.Cancelled).Subscribe(move => Show(move.Value)).AddToEnabled(this);

    /// <summary>
    /// Each arrow is tested on its own: (0.7, 0.7) lights right and up, (-1, 0) lights only left,
    /// and zero puts all four out.
    /// </summary>
    private void Show(Vector2 direction)
    {
        _left.SetActive(AxialDirection.Left.HasSameDirection(direction));
        _right.SetActive(AxialDirection.Right.HasSameDirection(direction));
        _up.SetActive(AxialDirection.Up.HasSameDirection(direction));
        _down.SetActive(AxialDirection.Down.HasSameDirection(direction));
    }
}
