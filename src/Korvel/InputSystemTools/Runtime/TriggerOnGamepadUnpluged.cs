using Tools;

namespace InputSystemTools;

/// <summary>Fires when a gamepad is disconnected or, if so configured, when one is connected.</summary>
public sealed class TriggerOnGamepadUnpluged : BaseTrigger
{
    [Authored] private bool _triggerOnUnpluged = true;

    protected override void OnEnabled() => (_triggerOnUnpluged ? Input.Disconnected : Input.Connected)
        .Where(static device => device.IsGamepad())
        .Subscribe(_ => Trigger())
        .AddToEnabled(this);
}
