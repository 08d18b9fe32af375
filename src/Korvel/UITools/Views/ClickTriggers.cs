/*
 * Turns pointer clicks into triggers, either on each click or on the second of two close ones.
 */
using Tools;

namespace UITools;

public sealed class TriggerOnClick : BaseTrigger, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer) => Trigger();
}

public sealed class TriggerOnDoubleClick : BaseTrigger, IPointerClick
{
    /// <summary>The seconds of game time in which the second click must follow.</summary>
    [Authored] private float _doubleClickThreshold = 0.5f;

    private double _lastClickTime;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Time.Now - _lastClickTime > _doubleClickThreshold)
        {
            _lastClickTime = Time.Now;
            return;
        }

        Trigger();
        // Ends the pair, so that a quick third click starts a new one instead of triggering again.
        _lastClickTime = 0;
    }
}
