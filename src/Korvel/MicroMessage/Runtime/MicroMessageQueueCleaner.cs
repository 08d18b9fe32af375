using Tools;

namespace MicroMessage;

/// <summary>Has all waiting toasts forgotten, for example when a new scene would show them out of place.</summary>
public sealed class MicroMessageQueueCleaner : Component, ITriggerable
{
    [Authored] private float _delaySec;

    public void Trigger(SceneObject? source = null)
    {
        if (_delaySec > 0)
            After.Seconds(_delaySec).Subscribe(static _ => MicroMessageManager.Instance.ClearQueue()).AddTo(this);
        else
            MicroMessageManager.Instance.ClearQueue();
    }
}
