using UITools;

namespace Badges;

/// <summary>Resets a badge when its button is clicked.</summary>
public sealed class BadgeReseterButton : BasicButton
{
    [Authored] private BadgeWithEditableValueData _badge = null!;

    public override void ClickAction() => _badge.SetValue(0, forceNotify: false);
}
