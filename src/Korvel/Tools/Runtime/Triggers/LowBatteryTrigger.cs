namespace Tools;

/// <summary>Fires once when the battery runs low, if the warning option is on.</summary>
public sealed class LowBatteryTrigger : BaseTrigger
{
    [Authored] private float _threshold = 0.1f;

    private bool _hasFired;

    protected override void OnUpdate()
    {
        if (_hasFired || !BatteryOptions.Instance.LowBatteryWarning.Property.Value || Device.Battery is not > 0 || Device.Battery > _threshold)
            return;

        _hasFired = true;
        Trigger();
    }
}
