using Tools;

/// <summary>Picks a random known kanji, for decorative texts.</summary>
public sealed class RandomKanjiSelector : Component, IStringSelector
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    public string SelectString() => _wordSavedData.KanjiUnlockedReactiveCollection.PickOneRandomElement().ToString();
}
