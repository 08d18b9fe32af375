/*
 * Plays the loot feedback for each entry that the save data reports as added. There is a single
 * image and a single flight, so a new loot cuts the running sound and flight short and starts them
 * over, while each loot creates its own message. The image is active only during a flight.
 */
using MicroMessage;
using Tools;

namespace Inventory;

/// <summary>Animates a new item flying to the inventory icon, with a sound and a toast.</summary>
public sealed class InventoryItemLootFeedbackView : Component
{
    [Authored] private GameSound? _unlockSound;
    [Authored] private InventorySaveDataHolder _saveData = null!;
    [Authored] private Image _itemImage = null!;
    [Authored] private Easing _moveAnimationEase = Easing.InQuint;
    [Authored] private float _moveAnimationDuration = 1.5f;
    /// <summary>The inventory icon on the screen.</summary>
    [Authored] private Transform _moveAnimationTarget = null!;
    [Authored] private GameText _lootMessage = new();
    [Authored] private GameColor _messageColor = null!;
    [Authored] private MicroMessageBlueprint _messageBlueprint = null!;
    [Authored] private float _messageDisplayDuration = 2.5f;

    private AudioSource? _source;
    private Tween? _flight;

    protected override void OnStarted()
    {
        // Without an audio source above this object the field stays null and the loot is silent.
        _source = this.GetAbove<AudioSource>();
        _itemImage.Object.SetActive(false);
        _saveData.OnItemyAdded.Subscribe(ShowLoot).AddTo(this);
    }

    private void ShowLoot(InventoryItem entry)
    {
        _source?.PlayGameSound(_unlockSound, stopCurrent: true);
        Fly(entry.ItemData.Sprite);
        // "#VALUE" in the authored message is the placeholder for the item's name; a message
        // without it is shown unchanged.
        MicroMessageManager.Instance.Create(_messageBlueprint)
            .SetText(_lootMessage.ToString().Replace("#VALUE", entry.ItemData.Name))
            .SetTextColor(_messageColor.Color)
            .Show(_messageDisplayDuration);
    }

    private void Fly(Sprite? sprite)
    {
        // The old flight has to stop before the image is reused, or two tweens would move the same
        // transform.
        _flight?.Kill();
        _itemImage.Sprite = sprite;
        // Each flight starts at the origin of the image's parent. Without this reset, the next one
        // would start where the last one ended, at the target.
        _itemImage.Transform.LocalPosition = Vector2.Zero;
        _itemImage.Object.SetActive(true);
        _flight = _itemImage.Transform.MoveTo(_moveAnimationTarget.Position, _moveAnimationDuration)
            .Ease(_moveAnimationEase)
            .OnCompleted(() => _itemImage.Object.SetActive(false))
            .AddTo(this);
    }
}
