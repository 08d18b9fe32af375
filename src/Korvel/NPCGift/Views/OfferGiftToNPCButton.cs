using Inventory;
using RPG2D;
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
        // Read the selection first, because closing the inventory clears it. While it closes, the button can still be pressed.
        if (!_inventoryPanelScreen.IsInStack.Value || _npc?.Value is not { } npc || _selectedItem.Value?.ItemData is not { } item)
            return;

        _inventoryPanelScreen.Close();
        _saveData.GiveGift(new NPCItemGift(npc, item), 1);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _npc = this.GetAbove<NPCReactiveDataContainer>();
        TakeFocusAfter(_selectedItem.Property);
    }
}
