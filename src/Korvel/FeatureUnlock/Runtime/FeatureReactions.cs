/*
 * Connects scene objects to the unlocked features in the save data. The unlocker writes to it when
 * triggered; the other components read the current state when they are created or started and can
 * react to later changes. The enabler follows the list of keys, while the switcher and the trigger
 * hand their base class the current state and a stream of unlocks filtered to their own feature.
 */
using Tools;

namespace FeatureUnlock;

public sealed class FeatureUnlocker : Component, ITriggerable
{
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _featureSaveData = null!;

    public void Trigger(SceneObject? source = null) => UnlockFeature();

    /// <summary>
    /// Once the feature is unlocked, UnlockFeature returns early, so triggering again changes
    /// nothing.
    /// </summary>
    public bool HasNoEffect() => _featureSaveData.IsFeatureUnlocked(_feature);

    public void UnlockFeature() => _featureSaveData.UnlockFeature(_feature, save: true);
}

/// <summary>Shows an object while a feature is unlocked, or while it is locked, in the current slot.</summary>
public sealed class FeatureObjectEnabler : Component
{
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _featureSaved = null!;
    [Authored] private SceneObject _object = null!;
    [Authored] private bool _disableIfUnlocked;

    /// <summary>
    /// The flag inverts the result: a locked feature with the flag set gives false != true, so the
    /// object is shown, and unlocking it gives true != true, so it is hidden.
    /// </summary>
    public bool ShouldBeShown() => _featureSaved.IsFeatureUnlocked(_feature) != _disableIfUnlocked;

    public void ShowObject(bool show) => _object.SetActive(show);

    protected override void OnCreated()
    {
        // Clearing the list and loading keys into it don't raise OnFeatureUnlocked, so the list's
        // own events are needed to keep the object right after such changes.
        _featureSaved.Features.Cleared.Subscribe(_ => Refresh()).AddTo(this);
        _featureSaved.Features.Added.Where(added => added.Value == _feature.Key).Subscribe(_ => Refresh()).AddTo(this);
        Refresh();
    }

    private void Refresh() => ShowObject(ShouldBeShown());
}

public sealed class ObjectSwitcherAccordingToFeatureUnlock : ProgressObjectSwitcher
{
    [Authored] private SceneObject _notCompletedObject = null!;
    [Authored] private SceneObject _completedObject = null!;
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _savedData = null!;
    [Authored] private bool _listenToFeatureUnlock;

    /// <summary>
    /// Without the listen flag the base class gets null instead of a stream, so it has just the
    /// state read at creation to go by.
    /// </summary>
    protected override void OnCreated() => SwitchAfter(
        _notCompletedObject,
        _completedObject,
        _savedData.IsFeatureUnlocked(_feature),
        _listenToFeatureUnlock ? _savedData.OnFeatureUnlocked.Where(feature => feature == _feature) : null);
}

public sealed class TriggerAfterFeatureUnlockement : ProgressTrigger
{
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _saveFeatureData = null!;
    [Authored] private bool _triggerOnStartIfCompleted;
    [Authored] private float _triggerDelaySec;

    /// <summary>
    /// The state is read once at start; the filtered stream then brings a later unlock of this
    /// feature.
    /// </summary>
    protected override void OnStarted() => TriggerAfter(
        _saveFeatureData.IsFeatureUnlocked(_feature),
        _triggerOnStartIfCompleted,
        _saveFeatureData.OnFeatureUnlocked.Where(feature => feature == _feature),
        _triggerDelaySec);
}
