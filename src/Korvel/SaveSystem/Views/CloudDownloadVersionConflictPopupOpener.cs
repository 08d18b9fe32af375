/*
 * Turns a version mismatch reported by the cloud save data into a popup, where confirming ends the
 * game and cancelling leaves it running.
 */
using Popups;
using Tools;
using UITools;

namespace SaveSystem;

/// <summary>Shows a popup saying that the cloud copy needs a newer version of the game, and offers to quit.</summary>
public sealed class CloudDownloadVersionConflictPopupOpener : Component
{
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;
    [Authored] private PopupBlueprint _popup = null!;
    [Authored] private Sprite? _warningIcon;
    /// <summary>With "#TARGET_VERSION" and "#CURRENT_VERSION".</summary>
    [Authored] private GameText _popupText = new();
    [Authored] private GameText _quitGameText = new();
    [Authored] private GameText _continue = new();

    /// <summary>
    /// The inner subscription holds the popup back until the loading screen is hidden, so a
    /// mismatch found during loading is shown only afterwards.
    /// </summary>
    protected override void OnStarted() => _cloudSaveData.OnVersionCompatibilityIssue
        .Subscribe(versions => LoadingScreen.WhenHidden().Subscribe(_ => Show(versions.CloudVersion, versions.RunningVersion)).AddTo(this))
        .AddTo(this);

    /// <summary>
    /// Trimming keeps stray whitespace or a line break in the cloud version out of the sentence:
    /// "1.4\n" is shown as "1.4".
    /// </summary>
    private void Show(string cloudVersion, string runningVersion) => PopupManager.Instance.Create(_popup)
        .SetImage(_warningIcon)
        .SetDescription(_popupText.WithParameters(("#TARGET_VERSION", cloudVersion.Trim()), ("#CURRENT_VERSION", runningVersion)))
        .SetCancelButtonText(_continue)
        .SetConfirmationButtonText(_quitGameText)
        .SetConfirmAction(static () => Utils.ExitGame(onlyNotify: false))
        .SetIsRisky()
        .Show();
}
