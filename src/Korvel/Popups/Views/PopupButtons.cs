using UIFlow;
using UITools;

namespace Popups.Views;

/// <summary>Base of the buttons of a popup. Clicks are ignored while the popup is closing.</summary>
public abstract class PopupButton : BasicButton
{
    public sealed override void ClickAction()
    {
        var screen = this.GetAbove<UIScreenDisplayer>()!.Screen;
        if (!screen.IsInStack.Value)
            return;

        var container = this.GetAbove<PopupModelContainer>()!;
        var shown = container.TimesShown;
        if (Act(container.Value) && shown == container.TimesShown)
            screen.Close();
    }

    /// <summary>Runs the button's action and returns whether the popup should close. A popup that the action showed again stays open.</summary>
    protected abstract bool Act(PopupModel? model);
}

public sealed class ConfirmationActionButton : PopupButton
{
    protected override bool Act(PopupModel? model)
    {
        model?.ConfirmationAction?.Invoke();
        return model is { ClosePopupOnConfirmation: true };
    }
}

public sealed class CancelActionButton : PopupButton
{
    protected override bool Act(PopupModel? model)
    {
        model?.CancelAction?.Invoke();
        return model is { ClosePopupOnCancel: true };
    }
}

/// <summary>The background behind the popup. Clicking it closes the popup without any action.</summary>
public sealed class PopupBackgroundActionButton : PopupButton
{
    protected override bool Act(PopupModel? model) => model is not { ClosePopupOnBackground: false };
}
