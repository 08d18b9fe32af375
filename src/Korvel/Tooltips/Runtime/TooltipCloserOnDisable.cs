namespace Tooltips;

/// <summary>Closes all tooltips when its object is hidden, for a text that disappears without a press of the player.</summary>
public sealed class TooltipCloserOnDisable : Component
{
    protected override void OnDisabled() => TooltipManager.Instance?.CloseAll();
}
