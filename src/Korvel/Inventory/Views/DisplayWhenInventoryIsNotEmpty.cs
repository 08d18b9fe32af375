/*
 * Decides on each enable, from the item count at that moment, whether to show the content; later
 * changes count at the next enable.
 */
using UITools;

namespace Inventory;

public sealed class DisplayWhenInventoryIsNotEmpty : WidgetWithContent
{
    [Authored] private InventorySaveDataHolder _inventorySavedData = null!;

    protected override void OnEnabled() => Show(_inventorySavedData.NItems > 0);
}
