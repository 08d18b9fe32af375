namespace InputTools;

/// <summary>Provides a <see cref="BindingGroupData"/> to the child views that show or rebind controls.</summary>
public sealed class BindingGroupDataContainer : Component
{
    [Authored] private BindingGroupData _bindingGroup = null!;

    public BindingGroupData GetBindingGroup() => _bindingGroup;
}
