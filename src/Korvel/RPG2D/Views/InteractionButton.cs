using UITools;

namespace RPG2D.Views;

/// <summary>Shows what the player could turn to, and does it when it is pressed.</summary>
public sealed class InteractionButton : BasicButton
{
    [Authored] private Image _interactibleImage = null!;
    [Authored] private Image _backgroundImage = null!;
    /// <summary>The figure that stands for people, who have no picture of their own.</summary>
    [Authored] private NPCReactiveDataContainer _npcData = null!;
    /// <summary>Stands for places that have neither a picture nor a figure.</summary>
    [Authored] private Image? _placeImage;

    private Interactor? _interactor;

    public void Init(IInteractable interactable, Interactor interactor)
    {
        _interactor = interactor;
        RefreshImageView(interactable);
        RefreshImageBackground(interactable);
    }

    public override void ClickAction() => Interact();

    public void Interact() => _interactor?.Interact();

    public void RefreshImageView(IInteractable interactable)
    {
        _npcData.Object.SetActive(false);
        _interactibleImage.Enabled = interactable.Image != null;
        if (_placeImage != null)
            _placeImage.Enabled = interactable is { Image: null } and not NPCInteractable;
        if (interactable.Image != null)
            _interactibleImage.Sprite = interactable.Image;
        else if (interactable is NPCInteractable npc)
        {
            _npcData.Object.SetActive(true);
            _npcData.SetValue(npc.NpcData);
        }
    }

    public void RefreshImageBackground(IInteractable interactable) => _backgroundImage.Color = interactable.Color;
}

/// <summary>Shows the button while there is something to turn to. What happens by itself needs none.</summary>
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
