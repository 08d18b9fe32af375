using UITools;

namespace RPG2D.Views;

/// <summary>Shows the button while there is an interaction target, unless that is automatic.</summary>
public sealed class InteractionButtonDisplayView : WidgetWithContent
{
    [Authored] private InteractorTargetReactiveVariable _currentTarget = null!;
    [Authored] private InteractionButton _interactionButton = null!;

    protected override void OnStarted() => _currentTarget.CurrentTarget.Subscribe(Refresh).AddTo(this);

    private void Refresh(IInteractable? target)
    {
        var isShown = target is not (null or AutoInteractor);
        Show(isShown);
        if (isShown)
            _interactionButton.Init(target!, _currentTarget.Interactor!);
    }
}
