using Tools;

namespace FeatureUnlock;

/// <summary>All unlockable features.</summary>
public sealed class FeatureDataList : StaticDataHolder<FeatureData[]>;
