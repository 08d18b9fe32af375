using Japanese;

/// <summary>The character before a key that tells in which dictionary it stands. Conjugated forms have tags of their own.</summary>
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
