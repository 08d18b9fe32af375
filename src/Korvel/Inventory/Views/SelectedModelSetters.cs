/*
 * Binds a selection variable to a details view. The base class listens to the variable and fills
 * the container, while each subclass supplies the variable and the conversion of its value to a
 * view model.
 */
using Tools;

namespace Inventory;

/// <summary>Gives the model container on its object the selected item, and hides that object while nothing is selected.</summary>
public abstract class SelectedModelSetter<T> : Component where T : class
{
    protected abstract ReactiveVariable<T?> Selected { get; }

    /// <summary>
    /// Called only with a selected value; an empty selection clears the container instead.
    /// </summary>
    protected abstract object Describe(T selected);

    /// <summary>
    /// Subscribes on start and not on enable, because the handler deactivates its own object: the
    /// subscription has to outlast that to show the object again at the next selection.
    /// </summary>
    protected override void OnStarted()
    {
        var container = this.Get<ModelContainer>()!;
        Selected.Property
            .Subscribe(selected =>
            {
                Object.SetActive(selected != null);
                container.SetValue(selected == null ? null : Describe(selected));
            })
            .AddTo(this);
    }
}

public sealed class CurrentInventoryItemModelSetter : SelectedModelSetter<InventoryItem>
{
    [Authored] private InventoryItemReactiveVariable _selectedItem = null!;

    protected override ReactiveVariable<InventoryItem?> Selected => _selectedItem;

    protected override object Describe(InventoryItem selected) => InventoryItemDetailsViewModel.From(selected);
}

/// <summary>
/// Works for items that need not be in the inventory, since its variable holds plain item data, the
/// kind that ItemContentScreenDisplayer sets before it opens its screen.
/// </summary>
public sealed class CurrentItemDataModelSetter : SelectedModelSetter<ItemData>
{
    [Authored] private ItemDataReactiveVariable _selectedItem = null!;

    protected override ReactiveVariable<ItemData?> Selected => _selectedItem;

    protected override object Describe(ItemData selected) => ItemDataViewModel.From(selected);
}
