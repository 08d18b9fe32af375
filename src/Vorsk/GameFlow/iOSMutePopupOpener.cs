using Localization;
using Popups;
using Tools;

/// <summary>
/// The hardware mute switch of some phones. Builds for them put an implementation on the object of the <see cref="iOSMutePopupOpener"/>.
/// </summary>
public interface IMuteSwitch
{
    ReadOnlyReactiveValue<bool> IsMuted { get; }
}

/// <summary>Warns the player once that the device is muted, because the game relies on voices.</summary>
public sealed class iOSMutePopupOpener : Component
{
    [Authored] private PopupBlueprint _popup = null!;

    private IMuteSwitch _muteSwitch = null!;

    public static bool ShouldCheck() => Utils.IsIOS(true) && iOSMutePreference.ShouldCheck();

    protected override void OnCreated()
    {
        if (!ShouldCheck())
            DestroyNow();
    }

    protected override void OnStarted()
    {
        _muteSwitch = this.Get<IMuteSwitch>()!;
        _muteSwitch.IsMuted.Where(static isMuted => isMuted).Take(1).Subscribe(_ => Show()).AddTo(this);
    }

    private void Show() => PopupManager.Instance.Create(_popup)
        .SetDescription(new LocalizedString("iOS/SilentMode"))
        .SetConfirmationButtonText(new LocalizedString("Basic/DontShowAgain"))
        .SetCancelButtonText(new LocalizedString("Basic/Ok"))
        .SetConfirmAction(static () => iOSMutePreference.SetCheckPreference(false))
        .Show();
}
