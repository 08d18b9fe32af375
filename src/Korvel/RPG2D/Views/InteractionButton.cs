using UITools;

namespace RPG2D.Views;

/// <summary>Shows the current interaction target, and starts the interaction when pressed.</summary>
public sealed class InteractionButton : BasicButton
{
    [Authored] private Image _interactibleImage = null!;
    [Authored] private Image _backgroundImage = null!;
    /// <summary>The figure shown for NPCs, which have no single sprite.</summary>
    [Authored] private NPCReactiveDataContainer _npcData = null!;
    /// <summary>Shown for targets that have neither a sprite nor a figure.</summary>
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
