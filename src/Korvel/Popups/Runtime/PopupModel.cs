using Tools;

namespace Popups;

/// <summary>What one popup says and what its buttons do.</summary>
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
    string Title = "");

/// <summary>Holds what the popup on its object shows; none before it is shown for the first time.</summary>
public sealed class PopupModelContainer : ReactivePropertyDataContainer<PopupModel?>
{
    /// <summary>How often the popup was shown, also with the same model again.</summary>
    public int TimesShown { get; private set; }

    public void Show(PopupModel model)
    {
        TimesShown++;
        SetValue(model);
    }
}
