using Tools;

namespace InputTools;

/// <summary>A kind of device for which the player can choose controls.</summary>
public sealed class BindingGroupData : DataAsset
{
    /// <summary>One of <see cref="InputSystemTools.BindingGroups"/>.</summary>
    [Authored] private string _bindingGroup = "";
    [Authored] private GameText _label = new();
    /// <summary>Only controls whose path starts with this can be chosen.</summary>
    [Authored] private string _matchPath = "";

    public string BindingGroup => _bindingGroup;

    public GameText Label => _label;

    public string MatchPath => _matchPath;
}
