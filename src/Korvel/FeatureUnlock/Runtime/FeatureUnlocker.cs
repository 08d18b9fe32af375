/*
 * Unlocks one feature and saves at once when triggered. HasNoEffect turns true with the unlock,
 * after which further triggers change nothing.
 */
using Tools;

namespace FeatureUnlock;

public sealed class FeatureUnlocker : Component, ITriggerable
{
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _featureSaveData = null!;

    public void Trigger(SceneObject? source = null) => UnlockFeature();

    public bool HasNoEffect() => _featureSaveData.IsFeatureUnlocked(_feature);

    public void UnlockFeature() => _featureSaveData.UnlockFeature(_feature, save: true);
}
