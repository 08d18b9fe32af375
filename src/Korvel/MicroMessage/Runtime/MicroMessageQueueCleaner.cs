using Tools;

namespace MicroMessage;

/// <summary>Discards the queued toasts when triggered, for example before a scene in which they would be out of place.</summary>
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
