/*
 * Keeps the keys of the unlocked features in a reactive list and converts them to and from the
 * serialized form. UnlockFeature adds a key and announces the feature, whereas Load and
 * ClearContent change the list alone, so OnFeatureUnlocked reports new unlocks but not restored
 * ones.
 */
using SaveSystem;

namespace FeatureUnlock;

/// <summary>The features that are unlocked in the slot.</summary>
public sealed class FeaturesSavedDataHolder : JsonBasedSaveData<SerializableFeaturesSaveData>
{
    private readonly ReactiveList<string> _features = [];
    private readonly Subject<FeatureData> _onFeatureUnlocked = new();

    public ReadOnlyReactiveList<string> Features => _features;

    public Observable<FeatureData> OnFeatureUnlocked => _onFeatureUnlocked;

    public bool IsFeatureUnlocked(FeatureData feature) => IsFeatureUnlocked(feature.Key);

    public bool IsFeatureUnlocked(string featureKey) => _features.Contains(featureKey);

    public void UnlockFeature(FeatureData feature, bool save)
    {
        // A repeated unlock is neither announced nor saved, even with save set.
        if (IsFeatureUnlocked(feature))
            return;

        _features.Add(feature.Key);
        // Announced after the key is added, so a subscriber that checks the feature finds it
        // unlocked.
        _onFeatureUnlocked.OnNext(feature);
        if (save)
            Save();
    }

    protected override void ClearContent() => _features.Clear();

    protected override void Load(SerializableFeaturesSaveData data)
    {
        // A null array counts as empty. Keys are added without a duplicate check, which is why
        // saving applies Distinct.
        foreach (var key in data.F ?? [])
            _features.Add(key);
    }

    protected override SerializableFeaturesSaveData ToSerializableData() => new() { F = [.. _features.Distinct()] };
}

/// <summary>The keys of the unlocked features.</summary>
public sealed class SerializableFeaturesSaveData
{
    public string[]? F;
}
