/*
 * Console command that unlocks features by key and saves. The base class is given the full list,
 * the keys to print, a lookup and the action to apply to a feature.
 */
using DevConsole;

namespace FeatureUnlock;

public sealed class UnlockFeatureCommand : CatalogCommand<FeatureData>
{
    [Authored] private FeatureDataList _gameFeatures = null!;
    [Authored] private FeaturesSavedDataHolder _featureSavedData = null!;

    public override string Help => $"""
        Unlock a given feature.
        Ex: {CommandWord} key.
        Using {CommandWord} {AllArg} unlock all the features of the game.
        To check the list of features do: {CommandWord} {ListArg}
        """;

    protected override IEnumerable<FeatureData> All => _gameFeatures.Value;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("features", All.Select(static feature => feature.Key));

    /// <summary>
    /// The key must match exactly, including case; an unknown key gives null.
    /// </summary>
    protected override FeatureData? Find(string key) => Array.Find(_gameFeatures.Value, feature => feature.Key == key);

    /// <summary>
    /// Saves per feature; one that is unlocked already is skipped without a save.
    /// </summary>
    protected override void Apply(FeatureData element, string[] args) => _featureSavedData.UnlockFeature(element, save: true);
}
