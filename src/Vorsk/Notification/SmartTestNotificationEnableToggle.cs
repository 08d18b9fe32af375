/*
 * Shows the stored option and changes it through the method that also asks for permission when
 * switching on.
 */
using UITools;

public sealed class SmartTestNotificationEnableToggle : ReactiveToggle
{
    protected override ReadOnlyReactiveValue<bool> EnableProperty => NotificationOptions.Instance.SmartTest.Property;

    protected override void SetEnabled(bool isEnabled) => NotificationOptions.Instance.SetSmartNotificationAndAskForPermissionIfNeeded(isEnabled);
}
