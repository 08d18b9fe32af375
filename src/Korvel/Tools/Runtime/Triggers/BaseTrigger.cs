namespace Tools;

/// <summary>Waits for a condition, then triggers every <see cref="ITriggerable"/> that was on its object when it was created.</summary>
public abstract class BaseTrigger : Component
{
    [Authored] private bool _triggerableIsInParent;
    [Authored] private bool _forceTriggerEvenIfDisabled;

    private ITriggerable[] _triggerables = [];

    public void Trigger(SceneObject? source = null)
    {
        if (!IsElligibleToTrigger())
            return;

        foreach (var triggerable in _triggerables)
            triggerable.Trigger(source);
    }

    public void Cancel()
    {
        foreach (var triggerable in _triggerables)
            triggerable.Cancel();
    }

    /// <summary>True when firing would change nothing, so that there is no need to show it.</summary>
    public bool HasNoEffect() => Array.TrueForAll(_triggerables, static triggerable => triggerable.HasNoEffect());

    public bool IsElligibleToTrigger() => _forceTriggerEvenIfDisabled || (Enabled && Object.ActiveInHierarchy);

    protected override void OnCreated() =>
        _triggerables = [.. (_triggerableIsInParent ? Object.Parent : Object)?.GetAll<ITriggerable>() ?? []];
}
