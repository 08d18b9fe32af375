using Tools;

namespace FeatureUnlock;

/// <summary>Tells code that knows no save slot whether a feature is open.</summary>
public sealed class FeaturesUnlockedAccessor : Singleton<FeaturesUnlockedAccessor>
{
    [Authored] private FeaturesSavedDataHolder _featureSaveData = null!;

    public bool IsUnlocked(string featureKey) => _featureSaveData.IsFeatureUnlocked(featureKey);
}
