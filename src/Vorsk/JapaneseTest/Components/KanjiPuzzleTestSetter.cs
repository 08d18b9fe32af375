using Tools;

/// <summary>Gives the runner on its object a test in which pictures are to be matched with words of one kanji.</summary>
public sealed class KanjiPuzzleTestSetter : Component
{
    [Authored] private string[] _wordKeys = [];
    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private WordsSavedDataHolder _wordSaveData = null!;

    /// <summary>The wrong choices are words that the player knows. Before the first kanji they may be any.</summary>
    public WordImageKanjiPuzzleTest GenerateTest()
    {
        var unlockedKanji = _wordSaveData.GetUnlockedKanjisDictionary();
        return unlockedKanji.IsNullOrEmpty()
            ? new(GetTestedEntries(), GetAnswerCandidates(takeEventNotUnlocked: true), _wordSaveData.GetAllKanjisDictionary())
            : new(GetTestedEntries(), GetAnswerCandidates(takeEventNotUnlocked: false), unlockedKanji);
    }

    public DictionaryEntry[] GetTestedEntries() => [.. _wordKeys.Select(_dictionary.Get).OfType<DictionaryEntry>()];

    public DictionaryEntry[] GetAnswerCandidates(bool takeEventNotUnlocked) => Array.FindAll(
        _dictionary.GetValues(), entry => entry.Word.IsSingleKanjiWord && (takeEventNotUnlocked || _wordSaveData.IsDiscovered(entry.Key)));

    protected override void OnStarted() => this.Get<TestDataContainer>()!.SetTest(GenerateTest());
}
