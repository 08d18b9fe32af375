using Tools;

/// <summary>Gives the <see cref="TestDataContainer"/> on its object a test that matches pictures with single-kanji words.</summary>
public sealed class KanjiPuzzleTestSetter : Component
{
    [Authored] private string[] _wordKeys = [];
    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private WordsSavedDataHolder _wordSaveData = null!;

    /// <summary>The wrong choices are known words, or any words while the player knows no kanji.</summary>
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
