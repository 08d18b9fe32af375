using Tools;

namespace VelmiraKanji;

/// <summary>The words that the card game deals.</summary>
public sealed class WordPool : ReactiveVariable<DictionaryEntry[]?>;

/// <summary>Fills the pool with the player's words that have kanji; for a player without any word, with those of the whole dictionary.</summary>
public sealed class WordPoolGenerator : Component
{
    [Authored] private WordsSavedDataHolder _wordsSaveData = null!;
    [Authored] private JapaneseWordDictionary _allWords = null!;
    [Authored] private WordPool _wordPool = null!;

    public void FillPool() => _wordPool.SetValue(GetCandidates());

    public DictionaryEntry[] GetCandidates() => _wordsSaveData.WordCount > 0
        ? Array.FindAll(_wordsSaveData.GetWords(includeBonus: false), static word => word.Word.HasKanji)
        : Array.FindAll(_allWords.GetValues(), static word => word.Word.HasKanji && !DictionaryEntry.IsBonus(word.Key) && word.Meaning.Length > 0);

    protected override void OnCreated() => FillPool();
}
