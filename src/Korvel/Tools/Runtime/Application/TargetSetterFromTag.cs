namespace Tools;

/// <summary>Gives what follows a target its first one: the object with a tag, as soon as there is one.</summary>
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
