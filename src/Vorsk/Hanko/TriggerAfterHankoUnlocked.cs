/*
 * Gives TriggerAfter the state of one stamp: whether it is already earned, and the unlock events
 * narrowed to that stamp, without delay.
 */
using Tools;

public sealed class TriggerAfterHankoUnlocked : ProgressTrigger
{
    [Authored] private HankoData _hanko = null!;
    [Authored] private HankoSavedDataHolder _savedData = null!;
    [Authored] private bool _triggerOnStartIfUnlocked;

    protected override void OnStarted() => TriggerAfter(
        _savedData.IsUnlocked(_hanko), _triggerOnStartIfUnlocked, _savedData.OnHankoUnlocked.Where(hanko => hanko == _hanko), delaySec: 0);
}
