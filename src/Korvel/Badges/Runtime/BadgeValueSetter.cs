using Tools;

namespace Badges;

/// <summary>Sets the count of a badge when triggered.</summary>
public sealed class BadgeValueSetter : Component, ITriggerable
{
    [Authored] private BadgeWithEditableValueData _badge = null!;
    [Authored] private int _value = 1;

    public void Trigger(SceneObject? source = null) => _badge.SetValue(_value, forceNotify: false);
}
