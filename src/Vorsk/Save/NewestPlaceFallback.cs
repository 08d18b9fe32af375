using FeatureUnlock;
using SceneTools;

/// <summary>Lets a slot that has lost its scene go on in the place that it discovered last.</summary>
public sealed class NewestPlaceFallback : SceneFallback
{
    [Authored] private LocationSaveDataHolder _discovered = null!;
    [Authored] private Lazy<LocationDataList> _locations = null!;
    [Authored] private FeaturesSavedDataHolder _features = null!;
    /// <summary>With this feature the introduction is a replay, which leads nowhere.</summary>
    [Authored] private FeatureData _dictionaryFeature = null!;
    /// <summary>For a slot that has the dictionary and no place.</summary>
    [Authored] private SceneReferenceHolder _firstScene = null!;

    public override string? FindSceneTag()
    {
        foreach (var key in _discovered.Keys.Reverse())
            if (Array.Find(_locations.Value.Value, location => location.Key == key)?.GetMainScene() is { } scene)
                return scene.Tag;

        return _features.IsFeatureUnlocked(_dictionaryFeature) ? _firstScene.Tag : null;
    }
}
