namespace UITools;

/// <summary>Changes the size of an object while its toggle is on.</summary>
public sealed class ScaleApplierToggle : BasicToggle
{
    [Authored] private float _scale = 0.5f;
    [Authored] private SceneObject _target = null!;

    protected override void OnValueChanged(bool isEnabled) => _target.Transform.LocalScale = new Vector2(isEnabled ? _scale : 1);
}
