using FeatureUnlock;
using SceneTools;

/// <summary>When a slot's scene is missing, falls back to its most recently discovered location.</summary>
public sealed class NewestPlaceFallback : SceneFallback
{
    [Authored] private LocationSaveDataHolder _discovered = null!;
    [Authored] private Lazy<LocationDataList> _locations = null!;
    [Authored] private FeaturesSavedDataHolder _features = null!;
    /// <summary>With this feature unlocked the introduction is only a replay, so it can't serve as the fallback.</summary>
    [Authored] private FeatureData _dictionaryFeature = null!;
    /// <summary>For a slot that has the dictionary but no location.</summary>
    [Authored] private SceneReferenceHolder _firstScene = null!;

    public override string? FindSceneTag()
    {
        foreach (var key in _discovered.Keys.Reverse())
            if (Array.Find(_locations.Value.Value, location => location.Key == key)?.GetMainScene() is { } scene)
                return scene.Tag;

        return _features.IsFeatureUnlocked(_dictionaryFeature) ? _firstScene.Tag : null;
    }
}
