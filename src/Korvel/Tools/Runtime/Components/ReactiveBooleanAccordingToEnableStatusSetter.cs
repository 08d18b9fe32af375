namespace Tools;

/// <summary>A shared value is true while this component runs.</summary>
public sealed class ReactiveBooleanAccordingToEnableStatusSetter : Component
{
    [Authored] private BoolReactiveVariable _boolReactiveVariable = null!;

    protected override void OnEnabled() => _boolReactiveVariable.SetValue(true);

    protected override void OnDisabled() => _boolReactiveVariable.SetValue(false);
}
