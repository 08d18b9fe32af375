using Tools;

namespace Popups;

/// <summary>The content of one popup and the actions of its buttons.</summary>
/// <param name="IsRisky">Confirming loses something, so the confirm key begins with the other button.</param>
public sealed record PopupModel(
    string Description = "",
    Sprite? Image = null,
    string ConfirmationButtonText = "",
    string CancelButtonText = "",
    Action? ConfirmationAction = null,
    Action? CancelAction = null,
    bool ClosePopupOnConfirmation = true,
    bool ClosePopupOnCancel = true,
    bool HasCancelButton = true,
    bool HasConfirmButton = true,
    bool ClosePopupOnBackground = true,
    string Title = "",
    bool IsRisky = false)
{
    /// <summary>True if the confirm key takes the cancel button first.</summary>
    public bool BeginsWithCancel => !HasConfirmButton || IsRisky && HasCancelButton;
}

/// <summary>Holds the model of the popup on its object; null until it is first shown.</summary>
public sealed class PopupModelContainer : ReactivePropertyDataContainer<PopupModel?>
{
    /// <summary>How often the popup has been shown, counting repeats of the same model.</summary>
    public int TimesShown { get; private set; }

    public void Show(PopupModel model)
    {
        TimesShown++;
        SetValue(model);
    }
}
