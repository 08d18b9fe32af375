/*
 * Gives the base class the feature's state at start, a stream of its later unlocks, the delay and
 * the flag for a feature that is unlocked already.
 */
using Tools;

namespace FeatureUnlock;

public sealed class TriggerAfterFeatureUnlockement : ProgressTrigger
{
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _saveFeatureData = null!;
    [Authored] private bool _triggerOnStartIfCompleted;
    [Authored] private float _triggerDelaySec;

    protected override void OnStarted() => TriggerAfter(
        _saveFeatureData.IsFeatureUnlocked(_feature),
        _triggerOnStartIfCompleted,
        _saveFeatureData.OnFeatureUnlocked.Where(feature => feature == _feature),
        _triggerDelaySec);
}
