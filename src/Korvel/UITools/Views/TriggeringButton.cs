using Tools;

namespace UITools;

/// <summary>Fires the triggerables of its object when it is pressed, with any device.</summary>
public sealed class TriggeringButton : BasicButton
{
    public override void ClickAction()
    {
        foreach (var triggerable in Object.GetAll<ITriggerable>())
            triggerable.Trigger(Object);
    }
}
