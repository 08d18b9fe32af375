using Tools;

namespace Notification;

/// <summary>Exists only where notifications can be shown.</summary>
public sealed class NotificationsOnlyObject : BuildDependentObject
{
    protected override bool Belongs => Utils.IsMobilePlateform(runtime: true) || DesktopNotifications.AreAvailable;
}
