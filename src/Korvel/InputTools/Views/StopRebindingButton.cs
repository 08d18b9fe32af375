using InputSystemTools;
using Popups;
using TextTools;
using Tools;
using UITools;

namespace InputTools;

/// <summary>Stops waiting for a control, for those who have only the pointer at hand.</summary>
public sealed class StopRebindingButton : BasicButton
{
    [Authored] private CurrentBindingDataHolder _bindingData = null!;

    public override void ClickAction() => _bindingData.FinishBinding();
}
