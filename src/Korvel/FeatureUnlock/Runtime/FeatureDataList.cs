using Tools;

namespace FeatureUnlock;

/// <summary>Every feature that progress opens.</summary>
public sealed class FeatureDataList : StaticDataHolder<FeatureData[]>;
