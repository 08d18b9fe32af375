/*
 * Writes one authored number into a reactive variable whenever it is triggered.
 */
namespace Tools;

public sealed class IntReactiveVariableSetter : Component, ITriggerable
{
    [Authored] private IntReactiveVariable _variable = null!;
    [Authored] private int _value;

    public void Trigger(SceneObject? source = null) => _variable.SetValue(_value);
}
