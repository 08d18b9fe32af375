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

/// <summary>Shows one object while click-to-move is on, and another while it is off.</summary>
public sealed class ClickToMoveObjectSwitcher : Component
{
    [Authored] private SceneObject _clickToMoveObject = null!;
    [Authored] private SceneObject _other = null!;

    protected override void OnCreated() => WalkOptions.Instance.ClickToMoveEnabled.Property.Subscribe(isEnabled =>
    {
        _clickToMoveObject.SetActive(isEnabled);
        _other.SetActive(!isEnabled);
    }).AddTo(this);
}
