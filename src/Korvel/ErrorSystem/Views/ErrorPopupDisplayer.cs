/*
 * Listens to the ErrorManager from its start and turns each error into a popup once the loading
 * screen is hidden. The popup has a confirm button if the error offers support, and that button
 * opens a mail whose subject and body are built here from the same error.
 */
using Popups;
using Tools;
using UITools;

namespace ErrorSystem;

/// <summary>Shows each reported error as a popup, from which the player can write to support.</summary>
public sealed class ErrorPopupDisplayer : Component
{
    private const int LinesForThePlayer = 5;

    private static readonly string Rule = new('-', 32);

    [Authored] private PopupBlueprint _popupBlueprint = null!;
    [Authored] private Sprite? _errorSprite;
    [Authored] private GameText _ok = new();
    [Authored] private GameText _contactSupportText = new();
    [Authored] private StringDataHolder _supportEmail = null!;
    [Authored] private GameText _emailBodyText = new();

    public void DisplayErrorPopup(IError error) => PopupManager.Instance.Create(_popupBlueprint)
        .SetImage(_errorSprite)
        .SetDescription(error.Text)
        .SetCancelButtonText(_ok)
        .SetHasConfirmButton(error.ShowContactSupport)
        .SetConfirmationButtonText(_contactSupportText)
        .SetConfirmAction(() => ShowContactSupportEmail(error))
        .SetIsRisky()
        .Show();

    /// <summary>Opens the device's mail program with a report that the player can complete.</summary>
    public void ShowContactSupportEmail(IError error) =>
        Utils.SendEmail(_supportEmail, GetEmailSubject(error), GetEmailBody(error));

    public string GetEmailSubject(IError error) => "Pellucan Error Report";

    /// <summary>
    /// The authored text comes first, then 5 empty lines for the player to write in, then the code
    /// and message between two rules of 32 dashes.
    /// </summary>
    public string GetEmailBody(IError error) => string.Join('\n', (string[])[
        _emailBodyText,
        .. Enumerable.Repeat("", LinesForThePlayer),
        Rule,
        $"Error Code: {error.Code}",
        $"Error Message: {error.Text}",
        Rule]);

    /// <summary>
    /// Each error gets its own wait for the loading screen, so two errors raised during loading
    /// lead to two popups.
    /// </summary>
    protected override void OnStarted() => ErrorManager.Instance.OnError
        .Subscribe(error => LoadingScreen.WhenHidden().Subscribe(_ => DisplayErrorPopup(error)).AddTo(this))
        .AddTo(this);
}
