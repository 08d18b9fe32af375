using UITools;

namespace InputTools;

/// <summary>Cancels rebinding, for players who only have a pointer.</summary>
public sealed class StopRebindingButton : BasicButton
{
    [Authored] private CurrentBindingDataHolder _bindingData = null!;

    public override void ClickAction() => _bindingData.FinishBinding();
}
