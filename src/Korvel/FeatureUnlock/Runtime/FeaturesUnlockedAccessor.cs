using Tools;

namespace FeatureUnlock;

/// <summary>Lets code without a reference to the save data check whether a feature is unlocked.</summary>
public sealed class FeaturesUnlockedAccessor : Singleton<FeaturesUnlockedAccessor>
{
    [Authored] private FeaturesSavedDataHolder _featureSaveData = null!;

    public bool IsUnlocked(string featureKey) => _featureSaveData.IsFeatureUnlocked(featureKey);
}
