namespace Tools2D;

/// <summary>Marks the place to which the player walks after a tap.</summary>
public sealed class ClickToMoveIndicatorView : Component
{
    private Vector2 _position;
    private bool _hasTarget;

    protected override void OnStarted()
    {
        var controller = this.GetAbove<ClickToMoveController>()!;
        controller.WalkCompleted.Subscribe(_ => Hide()).AddTo(this);
        controller.StartsToMoveToObservable.Subscribe(Show).AddTo(this);
        Hide();
    }

    protected override void OnLateUpdate()
    {
        if (_hasTarget)
            Stay();
    }

    private void Show(Vector2 position)
    {
        (_position, _hasTarget) = (position, true);
        Stay();
        Object.SetActive(true);
    }

    private void Hide()
    {
        _hasTarget = false;
        Object.SetActive(false);
    }

    /// <summary>Resets the world position, because the marker is a child of the player but must stay on the ground.</summary>
    private void Stay() => (Transform.Position, Transform.Depth) = (_position, 0);
}
