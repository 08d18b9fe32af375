using Tools;

namespace InputTools;

/// <summary>A kind of device for which the player can choose controls.</summary>
public sealed class BindingGroupData : DataAsset
{
    /// <summary>One of <see cref="InputSystemTools.BindingGroups"/>.</summary>
    [Authored] private string _bindingGroup = "";
    [Authored] private GameText _label = new();
    /// <summary>Only controls below this path can be chosen.</summary>
    [Authored] private string _matchPath = "";

    public string BindingGroup => _bindingGroup;

    public GameText Label => _label;

    public string MatchPath => _matchPath;
}

/// <summary>Names the kind of device for whatever below it shows or changes controls.</summary>
public sealed class BindingGroupDataContainer : Component
{
    [Authored] private BindingGroupData _bindingGroup = null!;

    public BindingGroupData GetBindingGroup() => _bindingGroup;
}
