using InputSystemTools;
using Popups;
using TextTools;
using Tools;
using UITools;

namespace InputTools;

/// <summary>Gives the action above the controls that the game came with.</summary>
public sealed class ResetActionBindingButton : BasicButton
{
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;

    private IControlMapper _controlMapper = null!;

    public override void ClickAction() => _saveData.ResetToDefault(_controlMapper.ActionRef);

    protected override void OnCreated() => _controlMapper = this.GetAbove<IControlMapper>()!;
}
