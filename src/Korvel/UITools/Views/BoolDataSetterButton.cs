/*
 * Writes its authored bool into the nearest container above on each click, whatever the container
 * held before.
 */
using Tools;

namespace UITools;

public sealed class BoolDataSetterButton : BasicButton
{
    [Authored] private bool _value;

    private ReactiveBoolDataContainer _data = null!;

    public override void ClickAction() => _data.SetValue(_value);

    protected override void OnCreated() => _data = this.GetAbove<ReactiveBoolDataContainer>()!;
}
