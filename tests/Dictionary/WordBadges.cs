/*
 * Opens a small screen with three badges under a word container and checks which of them show as
 * the container's word changes.
 */
using Japanese;
using Tests.EngineTests;

namespace Tests.DictionaryTests;

public sealed class WordBadges : InterfaceTest
{
    /// <summary>
    /// Only the grammar flag and the level vary, since these two decide the badges; an empty level
    /// stands for a word without one.
    /// </summary>
    private static DictionaryEntry Word(bool isGrammar, string level) =>
        new() { Key = "K1", DictionaryFormWord = new JapaneseWord("すし", ""), IsGrammar = isGrammar, JLPT = level };

    [Fact]
    public void Tell_what_kind_of_word_is_shown_and_its_level()
    {
        var word = OpenScreen("""
            { "name": "Word", "rect": {}, "DictionaryEntryDataContainer": {}, "children": [
              { "rect": {}, "DictionaryEntryGrammarTagView": { "content": "#Grammar" }, "children": [ { "name": "Grammar", "rect": {} } ] },
              { "rect": {}, "DictionaryEntryVocabularyTagView": { "content": "#Vocabulary" }, "children": [ { "name": "Vocabulary", "rect": {} } ] },
              { "rect": {}, "DictionaryEntryJlptTagView": { "content": "#Level" }, "children": [ { "name": "Level", "rect": {}, "Label": {} } ] }
            ] }
            """).Child("Word")!;
        // Each badge view sits on a parent and switches its first child, so activity is read from
        // that child. The level badge yields its label's text, the others their object's name.
        string Badges() => string.Join(' ', word.Children.Select(badge => badge.Children[0])
            .Where(badge => badge.ActiveSelf)
            .Select(badge => badge.Get<Label>()?.Text ?? badge.Name));
        // No badge may show before a word has been set.
        Assert.Equal("", Badges());

        word.Get<DictionaryEntryDataContainer>()!.SetValue(Word(isGrammar: true, "N5"));
        Assert.Equal("Grammar N5", Badges());

        // Reusing the same container proves that badges are also switched off: Grammar and N5 must
        // both disappear.
        word.Get<DictionaryEntryDataContainer>()!.SetValue(Word(isGrammar: false, ""));
        Assert.Equal("Vocabulary", Badges());
    }
}
