using Tools;

namespace Notification;

/// <summary>On phones, registers the channels and asks for the permission to notify.</summary>
public sealed class NotificationInitializer : Component
{
    [Authored] private NotificationChannelData[] _channels = [];
    [Authored] private bool _askForPermissionAtStartup = true;

    protected override void OnCreated()
    {
        if (!Utils.IsMobilePlateform(runtime: true))
            return;

        NotificationManager.Instance.Init(_channels);
        if (_askForPermissionAtStartup)
            NotificationManager.Instance.AskForPermissionIfNeeded();
    }
}
