/*
 * Lights the pad arrows that match the walking direction. Values come from the shared direction
 * variable and, while enabled, from the move action; both go to Show, so the latest one wins.
 */
using Tools;

namespace MobileController;

/// <summary>Lights the arrows of the pad, whichever device the player walks with.</summary>
public sealed class CrossControllerDirectionFeedbackView : Component
{
    [Authored] private Vector2ReactiveVariable _movementDirection = null!;
    [Authored] private SceneObject _left = null!;
    [Authored] private SceneObject _right = null!;
    [Authored] private SceneObject _up = null!;
    [Authored] private SceneObject _down = null!;
    [Authored] private InputAction _moveAction = null!;

    protected override void OnStarted() => _movementDirection.Property.Subscribe(Show).AddTo(this);

    protected override void OnEnabled() =>
        _moveAction.Performed.Merge(_moveAction.Cancelled).Subscribe(move => Show(move.Value)).AddToEnabled(this);

    /// <summary>
    /// Sets all four arrows each time, so old ones go out. A diagonal such as (0.7, 0.7) lights
    /// right and up; zero lights none.
    /// </summary>
    private void Show(Vector2 direction)
    {
        _left.SetActive(AxialDirection.Left.HasSameDirection(direction));
        _right.SetActive(AxialDirection.Right.HasSameDirection(direction));
        _up.SetActive(AxialDirection.Up.HasSameDirection(direction));
        _down.SetActive(AxialDirection.Down.HasSameDirection(direction));
    }
}
