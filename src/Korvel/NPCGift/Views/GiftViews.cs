using Inventory;
using MicroMessage;
using RPG2D;
using Tools;
using UIFlow;
using UITools;

namespace NPCGift;

/// <summary>Offers the selected inventory item to the NPC the player is talking to.</summary>
public sealed class OfferGiftToNPCButton : BasicButton
{
    [Authored] private NPCGiftSaveData _saveData = null!;
    [Authored] private InventoryItemReactiveVariable _selectedItem = null!;
    [Authored] private UIScreen _inventoryPanelScreen = null!;

    private NPCReactiveDataContainer? _npc;

    public override void ClickAction()
    {
        // Read the selection first, because closing the inventory clears it.
        if (_npc?.Value is not { } npc || _selectedItem.Value?.ItemData is not { } item)
            return;

        _inventoryPanelScreen.Close();
        _saveData.GiveGift(new NPCItemGift(npc, item), 1);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _npc = this.GetAbove<NPCReactiveDataContainer>();
    }
}

/// <summary>Shows whether a gift was accepted.</summary>
public sealed class NPCGiftFeedbackView : Component
{
    [Authored] private NPCGiftSaveData _savedData = null!;
    [Authored] private GameSound? _successSound;
    [Authored] private GameSound? _bagSound;
    [Authored] private GameSound? _failedSound;
    /// <summary>"#GIFT" and "#NPC" are replaced by the names of the item and the NPC.</summary>
    [Authored] private GameText _microMessageText = new();
    [Authored] private float _messageDisplayDurationSec = 2;
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private GameColor _messageColor = null!;

    private AudioSource _source = null!;

    protected override void OnStarted()
    {
        _source = this.Get<AudioSource>()!;
        _savedData.OnGiftDone.Subscribe(Tell).AddTo(this);
    }

    private void Tell(NPCGiftDoneEventData done)
    {
        _source.PlayGameSound(done.Accepted ? _successSound : _failedSound, stopCurrent: true);
        if (done.Accepted)
            MicroMessageManager.Instance.Create(_microMessage)
                .SetText(_microMessageText.ToString().Replace("#GIFT", done.Gift.Item.Name).Replace("#NPC", $"{done.Gift.NPC.Name}"))
                .SetTextColor(_messageColor.Color)
                .SetSound(_bagSound)
                .Show(_messageDisplayDurationSec);
    }
}

/// <summary>Plays a shake animation when a gift is refused.</summary>
public sealed class AnimatorAfterWrongGiftSend : Component
{
    [Authored] private NPCGiftSaveData _savedData = null!;

    private BasicAnimator _animator = null!;

    protected override void OnCreated() => _animator = this.Get<BasicAnimator>()!;

    protected override void OnEnabled() => _savedData.OnGiftDone
        .Where(static done => !done.Accepted)
        .Subscribe(_ => _animator.Animate())
        .AddToEnabled(this);
}
