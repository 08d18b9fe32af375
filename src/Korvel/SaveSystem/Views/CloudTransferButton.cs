/*
 * Carries a click through to the outcome of a transfer. ClickAction reaches Start directly or
 * through the popup's confirm button, and the subclass's Start hands its stream to Run. A result
 * goes to the subclass's handler, which ends in ShowSuccess or Report, whereas a stream that fails
 * is reported by Run itself.
 */
using ErrorSystem;
using MicroMessage;
using Popups;
using Tools;

namespace SaveSystem;

/// <summary>Starts a transfer, optionally after a confirmation, and shows the outcome.</summary>
public abstract class CloudTransferButton : CloudSaveButton
{
    [Authored] protected PopupBlueprint _popupBlueprint = null!;
    [Authored] protected ErrorData _accountNotLinkedError = null!;
    [Authored] protected ErrorData _onlineFeatureDisabledError = null!;
    [Authored] protected ErrorData _cloudSaveDisabledError = null!;
    [Authored] protected ErrorData _unknownError = null!;
    [Authored] private bool _withConfirmationPopup;
    [Authored] private Sprite? _warning;
    [Authored] private GameText _confirmationText = new();
    [Authored] private GameText _confirmButtonText = new();
    [Authored] private GameText _cancelButtonText = new();
    [Authored] private GameText _successText = new();
    [Authored] private GameSound? _successSound;
    [Authored] private GameColor _successColor = null!;
    [Authored] private MicroMessageBlueprint _microMessageBlueprint = null!;
    /// <summary>"#ERROR" is replaced by what went wrong.</summary>
    [Authored] private GameText _errorText = new();

    /// <summary>
    /// Holds the subscription to the latest transfer; it is disposed of with this component, after
    /// which no outcome is shown.
    /// </summary>
    private readonly SerialDisposable _requestDisposable = new();

    public override void ClickAction()
    {
        if (!_withConfirmationPopup)
        {
            Start();
            return;
        }

        PopupManager.Instance.Create(_popupBlueprint)
            .SetImage(_warning)
            .SetDescription(_confirmationText)
            .SetConfirmationButtonText(_confirmButtonText)
            .SetCancelButtonText(_cancelButtonText)
            .SetConfirmAction(Start)
            .SetIsRisky()
            .Show();
    }

    public string GetErrorText(IError error) => _errorText.Replace("#ERROR", error.Text);

    protected override void OnCreated() => _requestDisposable.AddTo(this);

    protected abstract void Start();

    /// <summary>
    /// Assigning the new subscription disposes of the previous one, so only the latest transfer
    /// reports back. The error code tells which button's transfer failed: 30 for uploads, 40 for
    /// downloads.
    /// </summary>
    protected void Run<T>(Observable<T> transfer, Action<T> onResult, int errorCode) => _requestDisposable.Disposable = transfer.OnOutcome(
        onResult, failure => ErrorManager.Instance.NotifyError(new BasicError(errorCode, _errorText.WithFailure(failure), ShowContactSupport: true)));

    protected void ShowSuccess() => _microMessageBlueprint.Show(_successText, _successColor.Color, 1.5f, _successSound);

    /// <summary>
    /// Wraps the error's own text in the authored sentence: with "Failed: #ERROR" and the text
    /// "offline", the player reads "Failed: offline".
    /// </summary>
    protected void Report(ErrorData error) => ErrorManager.Instance.NotifyError(error.OverrideText(GetErrorText(error)));
}
