using Tools;

/// <summary>Picks one of the known kanji, for texts that only decorate.</summary>
public sealed class RandomKanjiSelector : Component, IStringSelector
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    public string SelectString() => _wordSavedData.KanjiUnlockedReactiveCollection.PickOneRandomElement().ToString();
}
