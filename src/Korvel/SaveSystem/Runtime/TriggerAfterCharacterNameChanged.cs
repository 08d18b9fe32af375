/*
 * Passes each change of the character name on as a trigger, at once or after a set delay.
 */
using Tools;

namespace SaveSystem;

public sealed class TriggerAfterCharacterNameChanged : BaseTrigger
{
    [Authored] private CharacterNameSavedDataHolder _characterName = null!;
    [Authored] private float _delaySec;

    protected override void OnStarted() => _characterName.OnNameChanged.Subscribe(_ => TriggerLater()).AddTo(this);

    /// <summary>
    /// Timers already running are left alone, so two changes within the delay call Trigger twice.
    /// </summary>
    private void TriggerLater()
    {
        if (_delaySec > 0)
            Observable.Timer(TimeSpan.FromSeconds(_delaySec)).Subscribe(_ => Trigger()).AddTo(this);
        else
            Trigger();
    }
}
