namespace Minigames;

/// <summary>Copies the zen option of one minigame into the shared flag.</summary>
public abstract class ZenModeSetter : Component
{
    [Authored] private ZenModeReactiveVariable _zenModeVariable = null!;

    protected abstract ReadOnlyReactiveValue<bool> IsEnabledProperty { get; }

    protected override void OnStarted() => IsEnabledProperty.Subscribe(isZen => _zenModeVariable.SetValue(isZen)).AddTo(this);
}
