/*
 * Checks words of the game's own dictionary: the form in which they are shown, their audio path,
 * their rich text, and how a tag and a key lead to them. The tests load the real assets, so a
 * change of those tables can change the expected strings. Unlocking the dictionary-form feature
 * switches the shown form of entries that were fetched before.
 */
using FeatureUnlock;

namespace Tests.DictionaryTests;

/// <summary>Verbs, adjectives and です in all their forms, as the game's own tables have them.</summary>
public sealed class ConjugatedWords : GameTest
{
    private static JapaneseWordDictionary Words => Assets.Load<JapaneseWordDictionary>("Text/Words");

    [Fact]
    public void Verbs_are_polite_until_the_player_learns_to_use_a_dictionary()
    {
        // The same entry objects are used before and after the unlock, so their text must be
        // worked out at each call and not kept.
        var entries = new[] { "K00048", "K00001", "K00002", "K00191" }.Select(key => Words.Get(key)!).ToArray();
        Assert.Equal(["行きます", "です", "ではありません", "おいしい"], entries.Select(entry => entry.ToString()));
        Assert.Equal(["bv", "z", "cv", "z"], entries.Select(Voice));

        Scenes.OpenOnTopNow("Scenes/Start");
        Assets.Load<FeaturesSavedDataHolder>("Saves/Features").UnlockFeature(Assets.Load<FeatureData>("Story/Features/verbDictionaryForm"), save: false);

        Assert.Equal(["行く", "です", "ではありません", "おいしい"], entries.Select(entry => entry.ToString()));
        Assert.Equal(["z", "z", "cv", "z"], entries.Select(Voice));

        // "/V0001" only lends its length, a slash and a five-character key. What remains of the
        // path is the tag of the form, such as "bv" or "z".
        static string Voice(DictionaryEntry entry) => entry.GetAudioPath()[(entry.ConjugableEntry!.AudioFolder + "/V0001").Length..];
    }

    [Fact]
    public void A_word_without_a_form_stands_in_its_dictionary_form()
    {
        var (eat, desu) = (Words.Get("K00040")!.ConjugableEntry!, Words.Get("K00001")!.ConjugableEntry!);
        var (volitional, plain) = (Form("verbLets"), Form("desuPlain"));

        Assert.Equal(("食べましょう", "たべましょう", "V0002gv"), (eat.GetConjugatedWord(volitional)!.Word, eat.GetConjugatedWord(volitional)!.Reading, eat.GetConjugatedWord(volitional)!.Key));
        // The plain form of です does not exist for a verb. Asked with the form object, the entry
        // falls back to its dictionary form; asked with the bare tag, it returns null.
        Assert.Equal("食べる", eat.GetConjugatedWord(plain)!.Word);
        Assert.Null(eat.GetConjugatedWord(plain.Tag));
        Assert.Equal("だ", desu.GetConjugatedWord(plain)!.Word);
        Assert.Equal(
            "to eat<br><style=Conjugation>Let's ... (-mashou)</style>",
            eat.GetConjugatedWord("gv")!.Meaning);
        Assert.Equal("<link=v:V0002gv>食べましょう</link>", eat.GetConjugatedWord("gv")!.ToDisplayString(withFurigana: false, withColor: true));

        static ConjugationFormData Form(string name) => Assets.Load<ConjugationFormData>("Conjugation/Forms/" + name);
    }

    /// <summary>
    /// The tag chooses where to look, so a key that exists elsewhere is not found: V0002hv is a
    /// verb form and gives null under 'a'. The tag of null is 'l', which explains the last two
    /// rows.
    /// </summary>
    [Theory]
    [InlineData('w', "K00050", "猫", 'w')]
    [InlineData('n', "N001", "ポンベル", 'n')]
    [InlineData('v', "V0002hv", "食べました", 'v')]
    [InlineData('a', "A0001ca", "おいしくありません", 'a')]
    [InlineData('a', "V0002hv", null, 'l')]
    [InlineData('l', "K00076", null, 'l')]
    public void Tags_lead_to_words_names_and_forms(char tag, string key, string? word, char tagOfWord)
    {
        var found = Assets.Load<JapaneseWordsDictionaries>("Dictionary/All").Get(key, tag);

        Assert.Equal(word, found?.Word);
        Assert.Equal(tagOfWord, JapaneseDictionariesTags.GetTag(found));
    }
}
