/*
 * Subscribes at start to failures of holder writes, slot-file writes and holder loads. Both write
 * streams meet in one handler, which picks a popup by the underlying cause and then logs the
 * report; load failures are only logged. Wrapper exceptions add the holder's name to the message
 * and keep the original exception for that choice.
 */
using Analytics;
using Popups;
using Tools;
using UITools;

namespace SaveSystem;

/// <summary>Reports every slot file that could not be written or read. The player is notified once if the device refuses to save.</summary>
public sealed class SaveErrorHandler : Component
{
    [Authored] private PopupBlueprint _errorPopup = null!;
    [Authored] private Sprite? _warningIcon;
    [Authored] private GameText _diskFullErrorMessage = null!;
    /// <summary>Shown for any other write failure, such as a read-only folder.</summary>
    [Authored] private GameText? _cannotWriteMessage;
    [Authored] private GameText _ok = null!;
    [Authored] private SaveDataList? _gameSaveList;

    /// <summary>
    /// One flag per message, so a full disk can still be announced after another write failure.
    /// </summary>
    private bool _diskFullPopupDisplayed, _cannotWritePopupDisplayed;

    protected override void OnStarted()
    {
        BasicSaveData.SaveExceptionObservable.Subscribe(failure => OnWriteFailed(new SaveException(failure.Holder, failure.Exception))).AddTo(this);
        SaveManager.OnSlotFailure.Subscribe(OnWriteFailed).AddTo(this);
        BasicSaveData.LoadExceptionObservable
            .Subscribe(static failure => AnalyticsManager.CurrentPlatform.LogException(new LoadException(failure.Holder, failure.Exception)))
            .AddTo(this);
    }

    private void OnWriteFailed(Exception report)
    {
        // Slot failures arrive unwrapped. Without unwrapping the others, the type test below would
        // miss an IOException inside a SaveException.
        var cause = (report as SaveException)?.Exception ?? report;
        if (cause is IOException fault && fault.IsDiskFullException())
            TellOnce(_diskFullErrorMessage, ref _diskFullPopupDisplayed);
        else if (Files.IsDeviceFault(cause) && _cannotWriteMessage != null)
            TellOnce(_cannotWriteMessage, ref _cannotWritePopupDisplayed);

        // Reached on repeated failures too, when no popup is due.
        AnalyticsManager.CurrentPlatform.LogException(report);
    }

    private void TellOnce(GameText message, ref bool isTold)
    {
        if (!isTold && !App.IsQuitting)
            LoadingScreen.WhenHidden().Subscribe(_ => Tell(message)).AddTo(this);
        // Set before the popup appears, so that failures repeated behind the loading screen don't
        // queue a second one.
        isTold = true;
    }

    private void Tell(GameText message) => PopupManager.Instance.Create(_errorPopup)
        .SetImage(_warningIcon)
        .SetDescription(message)
        .SetConfirmationButtonText(_ok)
        .SetHasCancelButton(false)
        .Show();

    /// <summary>An exception together with the holder in which it occurred.</summary>
    public abstract class HolderException(BasicSaveData holder, Exception exception)
        : Exception($"[{holder.Name}] - {exception.Message}", exception)
    {
        public readonly Exception Exception = exception;

        /// <summary>
        /// The wrapper is logged without being thrown, so its own trace would be null.
        /// </summary>
        public override string? StackTrace => Exception.StackTrace;
    }

    public sealed class SaveException(BasicSaveData holder, Exception exception) : HolderException(holder, exception);

    public sealed class LoadException(BasicSaveData holder, Exception exception) : HolderException(holder, exception);
}
