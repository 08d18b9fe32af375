namespace Tools;

/// <summary>Gives an <see cref="ITargetSetter"/> its initial target: the object with a tag, as soon as one exists.</summary>
public sealed class TargetSetterFromTag : Component
{
    [Authored] private string _tag = "";

    private ITargetSetter _targetSetter = null!;
    private bool _hasBeenSet;

    protected override void OnCreated() => _targetSetter = this.Get<ITargetSetter>()!;

    protected override void OnStarted() => LookForTarget();

    protected override void OnUpdate() => LookForTarget();

    private void LookForTarget()
    {
        if (_hasBeenSet || _targetSetter.Target.Exists() || Scenes.FindTagged(_tag) is not { } target)
            return;

        _targetSetter.SetTarget(target);
        _hasBeenSet = true;
    }
}
