/*
 * Collects the selectable buttons once at creation and, whenever one becomes selected, deselects
 * the others. Buttons added later are not tracked.
 */
namespace UITools;

/// <summary>Allows at most one selected <see cref="ReactiveSelectableButton"/> on its object and its children.</summary>
public sealed class RadioButtonsContainer : Component
{
    private ReactiveSelectableButton[] _elements = [];

    protected override void OnCreated()
    {
        _elements = [.. this.GetAllBelow<ReactiveSelectableButton>(includeInactive: true)];
        // The filter lets only selections through, so the deselections made by DeselectOthers do
        // not trigger it again.
        foreach (var element in _elements)
            element.IsSelected.Where(static isSelected => isSelected).Subscribe(_ => DeselectOthers(element)).AddTo(this);
    }

    private void DeselectOthers(ReactiveSelectableButton selected)
    {
        foreach (var element in _elements)
            if (element != selected)
                element.Select(false, forceNotify: false);
    }
}
