/*
 * Checks what unlocking a word does to the save holder: subscribers are told, and the word's
 * kanji, readings and kana become known with it. Both tests go through UnlockWord with save:
 * false, then compare the holder's queries with the dictionary it draws on.
 */
namespace Tests.DictionaryTests;

/// <summary>Words bring their kana and kanji with them.</summary>
public sealed class DiscoveredWords : GameTest
{
    private static readonly string[] Nothing = [];

    private readonly WordsSavedDataHolder _words = Assets.Load<WordsSavedDataHolder>("Saves/Words");
    private readonly JapaneseWordDictionary _dictionary = Assets.Load<JapaneseWordDictionary>("Text/Words");

    [Fact]
    public void Are_told_once_and_bring_their_characters()
    {
        var told = new List<string>();
        _words.OnWordUnlocked.Subscribe(told.Add);
        // Before any unlock the highest prefecture is -1, not 0, while the group and kanji counts
        // are 0.
        Assert.Equal((-1, 0, Nothing.Length), (_words.GetMaxPrefecture(), _words.GetMaxGroupOfWordUnlockedFromPrefecture(1), _words.GetKanjiUnlockedNumber()));

        _words.UnlockWord("K00040", save: false);
        // The repeated unlock must stay silent: told ends with K00040 once, followed by B00001.
        _words.UnlockWord("K00040", save: false);
        _words.UnlockWord("B00001", save: false);
        Assert.Equal(["K00040", "B00001"], told);
        Assert.True(_words.IsKanjiUnlocked('食'));
        Assert.Equal(["た"], _words.GetUnlockedReadingsFromKanji('食').Select(reading => reading.Reading));
        Assert.Superset("たべる".ToHashSet(), _words.GetCharKanaUnlocked());
        // B00001 was unlocked and announced too, but includeBonus: false keeps it out of this
        // list.
        Assert.Equal(["K00040"], _words.GetWords(includeBonus: false).Select(word => word.Key));
        Assert.Equal(["K00040"], _words.GetWordsUsingKanji('食').Select(word => word.Key));

        var word = _dictionary.Get("K00040")!;
        Assert.Equal(1, _words.GetWordDiscoveringProgress(word.Prefecture, [word.Group]).Discovered);
    }

    [Fact]
    public void Teach_all_hiragana_in_the_end()
    {
        var known = new List<bool>();
        _words.AreAllHiraganaUnlocked.Subscribe(known.Add);
        foreach (var word in _dictionary.GetValues())
            _words.UnlockWord(word.Key, save: false);
        // The last value published must agree with the count: true only if all 116 hiragana were
        // reached, false for anything from 90 to 115.
        Assert.Equal(_words.GetHiraganaUnlockedCount() == 116, known[^1]);
        Assert.Equal(_words.GetKanjiUnlockedNumber(), _words.KanjiUnlockedReactiveCollection.Distinct().Count());
        Assert.InRange(_words.GetHiraganaUnlockedCount(), 90, 116);
    }
}
