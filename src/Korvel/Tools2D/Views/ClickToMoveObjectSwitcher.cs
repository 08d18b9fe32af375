namespace Tools2D;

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
