using Japanese;

/// <summary>The prefix characters that identify the dictionary of a key. Conjugated forms have their own tags.</summary>
public static class JapaneseDictionariesTags
{
    public const char WordTag = 'w';
    public const char NameTag = 'n';
    public const char LocationTag = 'l';

    public static char GetTag(IJapaneseWordWithMeaning? word) => word switch
    {
        DictionaryEntry => WordTag,
        NPCNameModel => NameTag,
        ConjugatedEntry form => form.DictionaryTag,
        _ => LocationTag,
    };
}
