using Tools;

namespace Badges;

/// <summary>Gives a badge a count when it is triggered.</summary>
public sealed class BadgeValueSetter : Component, ITriggerable
{
    [Authored] private BadgeWithEditableValueData _badge = null!;
    [Authored] private int _value = 1;

    public void Trigger(SceneObject? source = null) => _badge.SetValue(_value, forceNotify: false);
}
