/*
 * Holds one option, kept out of the save slot by onlyForThisDevice.
 */
namespace Tools;

public sealed class BatteryOptions : LazySingleton<BatteryOptions>
{
    public readonly BoolOption LowBatteryWarning = new("triggerBatteryWarning", false, onlyForThisDevice: true);
}
