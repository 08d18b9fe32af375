using Japanese;
using Tools;

/// <summary>Finds words of every kind: those of the dictionary, their conjugated forms and the names of characters.</summary>
public sealed class JapaneseWordsDictionaries : DataAsset
{
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private GameTextDictionaryVariable _nameDictionary = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _conjugatedVerbs = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _conjugatedAdjectives = null!;

    /// <summary>Looks up a key in the dictionary that the tag identifies.</summary>
    public IJapaneseWordWithMeaning? Get(string key, char tag) =>
        tag == _conjugatedVerbs.DictionaryTag ? _conjugatedVerbs.Get(key)
        : tag == _conjugatedAdjectives.DictionaryTag ? _conjugatedAdjectives.Get(key)
        : tag == JapaneseDictionariesTags.NameTag ? _nameDictionary.Get<NPCNameModel>(key)
        : tag == JapaneseDictionariesTags.WordTag ? _wordDictionary.Get(key)
        : null;

    public DictionaryEntry? GetDictionaryEntry(string key) => Get(key, JapaneseDictionariesTags.WordTag) as DictionaryEntry;
}

/// <summary>Gives global access to the dictionaries, for objects without authored fields, such as sentences.</summary>
public sealed class JapaneseWordsDictionariesSingletonContainer : LazySingleton<JapaneseWordsDictionariesSingletonContainer>
{
    private JapaneseWordsDictionaries? _dictionaries;

    /// <summary>Null until a scene has set them.</summary>
    public JapaneseWordsDictionaries? Data => _dictionaries;

    public void SetDictionaries(JapaneseWordsDictionaries dictionaries) => _dictionaries = dictionaries;
}

/// <summary>Registers the dictionaries in <see cref="JapaneseWordsDictionariesSingletonContainer"/>.</summary>
public sealed class JapaneseWordsDictionaryContainerSetter : Component
{
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    private JapaneseWordsDictionariesSingletonContainer _container = null!;

    protected override void OnCreated()
    {
        Object.SurviveSceneLoads();
        _container = JapaneseWordsDictionariesSingletonContainer.Instance;
        _container.SetDictionaries(_dictionaries);
    }
}
