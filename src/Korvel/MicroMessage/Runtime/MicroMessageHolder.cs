namespace MicroMessage;

/// <summary>Keeps toasts waiting while it is enabled, for a page that they must not cover.</summary>
public sealed class MicroMessageHolder : Component
{
    protected override void OnEnabled() => MicroMessageManager.Instance.Hold().AddToEnabled(this);
}
