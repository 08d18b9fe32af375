/*
 * Moves to the next usable toggle of the group on each press, wrapping at the end, and returns
 * false when there is none.
 */
using InputSystemTools;
using UITools;

namespace InputTools;

/// <summary>Lets an action cycle through the toggles of the group on its object.</summary>
public sealed class ToggleTabNavigator : ActionMapper
{
    [Authored] private InputAction _tabNavigationAction = null!;

    private ToggleGroup _group = null!;

    public override InputAction ActionRef => _tabNavigationAction;

    protected override void OnCreated() => _group = this.Get<ToggleGroup>()!;

    protected override bool OnPerformed()
    {
        var tabs = this.GetAllBelow<Toggle>().Where(tab => tab.Group == _group && tab.IsClickableAndInteractable()).ToList();
        if (tabs.Count == 0)
            return false;

        // With three tabs and the last one on, (2 + 1) % 3 gives 0. If no listed tab is on,
        // FindIndex gives -1 and the first is chosen.
        var next = tabs[(tabs.FindIndex(static tab => tab.IsOn) + 1) % tabs.Count];
        next.IsOn = true;
        Focus.SelectByKeys(next.Object);
        return true;
    }
}
