/*
 * Shows an item by putting it in a shared variable and opening a popup; the interaction lasts
 * until that popup leaves the screen stack.
 */
using Inventory;
using Tools;
using UIFlow;

namespace RPG2D;

/// <summary>An interactable that opens the item screen.</summary>
public sealed class ItemInteractable : PicturedInteractable
{
    [Authored] private ItemData _item = null!;
    [Authored] private ItemDataReactiveVariable _currentItemVariable = null!;
    [Authored] private UIScreen _popupInfoScreen = null!;
    [Authored] private GameColor _color = null!;

    public override Color Color => _color.Color;

    public override Observable<Unit> InteractionAction(Interactor interactor)
    {
        // Set before opening, so the screen finds this item and not the previous one.
        _currentItemVariable.SetValue(_item);
        _popupInfoScreen.OpenWithReplace();
        return _popupInfoScreen.IsInStack.Where(static isInStack => !isInStack).AsUnitObservable();
    }

    public override void CancelInteraction() => _popupInfoScreen.Close();
}
