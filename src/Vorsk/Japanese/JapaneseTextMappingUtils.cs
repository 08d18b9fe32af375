using Japanese;

/// <summary>Lists the words that a text is matched against. Of words with the same spelling, the earlier one wins.</summary>
public static class JapaneseTextMappingUtils
{
    private const string Understood = "わかりました";

    public static IJapaneseWordWithMeaning[] GetJapaneseWords(
        DictionaryData dictionary, ConjugatedEntriesDictionaryVariable conjugatedVerbs, ConjugatedEntriesDictionaryVariable adjectives,
        NPCNameDictionaryData npcNameDictionary) =>
    [
        .. conjugatedVerbs.Values.Where(verb => verb.Word == Understood).Take(1),
        .. dictionary.GenerateDictionary(includeNotLessonsWord: true).Values
            .Where(entry => entry.IsAlreadyConjugated || !entry.HasConjugaison() || entry.IsEquivalent),
        .. conjugatedVerbs.Values.Where(verb => verb.Word != Understood),
        .. adjectives.Values,
        .. npcNameDictionary.GenerateDictionary<NPCNameModel>().Values,
    ];
}
