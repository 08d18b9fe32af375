/*
 * Resets the bindings of a single action through the save data, finding the mapper once at
 * creation but reading its action at each click.
 */
using InputSystemTools;
using UITools;

namespace InputTools;

/// <summary>Restores the default bindings of the parent's input action.</summary>
public sealed class ResetActionBindingButton : BasicButton
{
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;

    private IControlMapper _controlMapper = null!;

    public override void ClickAction() => _saveData.ResetToDefault(_controlMapper.ActionRef);

    protected override void OnCreated() => _controlMapper = this.GetAbove<IControlMapper>()!;
}
