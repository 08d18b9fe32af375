using InputSystemTools;

namespace InputTools;

/// <summary>Keeps the real mouse working while it shares the system's cursor with the virtual one.</summary>
public sealed class ForceEnableNativeMouse : Component
{
    protected override void OnCreated()
    {
        if (!this.Get<VirtualMouse>()!.MovesSystemCursor)
            Destroy();
    }

    protected override void OnStarted() => After.Frames(1).Subscribe(static _ => InputUtils.EnableNativeMouse(true)).AddTo(this);
}
