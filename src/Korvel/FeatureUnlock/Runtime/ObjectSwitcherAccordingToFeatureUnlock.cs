/*
 * Gives the base class two objects, the feature's state at creation and, if listening is on, a
 * stream of that feature's later unlocks. With listening off the stream is null.
 */
using Tools;

namespace FeatureUnlock;

public sealed class ObjectSwitcherAccordingToFeatureUnlock : ProgressObjectSwitcher
{
    [Authored] private SceneObject _notCompletedObject = null!;
    [Authored] private SceneObject _completedObject = null!;
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _savedData = null!;
    [Authored] private bool _listenToFeatureUnlock;

    protected override void OnCreated() => SwitchAfter(
        _notCompletedObject,
        _completedObject,
        _savedData.IsFeatureUnlocked(_feature),
        _listenToFeatureUnlock ? _savedData.OnFeatureUnlocked.Where(feature => feature == _feature) : null);
}
