using Japanese;
using Tarnwick;
using Tools;

/// <summary>Finds words of every kind: those of the dictionary, their conjugated forms and the names of characters.</summary>
public sealed class JapaneseWordsDictionaries : DataAsset
{
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private GameTextDictionaryVariable _nameDictionary = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _conjugatedVerbs = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _conjugatedAdjectives = null!;
    [Authored] private AlsoRightChoices _alsoRight = null!;

    public AlsoRightChoices AlsoRight => _alsoRight;

    /// <summary>Looks up a key in the dictionary that the tag identifies.</summary>
    public IJapaneseWordWithMeaning? Get(string key, char tag) =>
        tag == _conjugatedVerbs.DictionaryTag ? _conjugatedVerbs.Get(key)
        : tag == _conjugatedAdjectives.DictionaryTag ? _conjugatedAdjectives.Get(key)
        : tag == JapaneseDictionariesTags.NameTag ? _nameDictionary.Get<NPCNameModel>(key)
        : tag == JapaneseDictionariesTags.WordTag ? _wordDictionary.Get(key)
        : null;

    public DictionaryEntry? GetDictionaryEntry(string key) => Get(key, JapaneseDictionariesTags.WordTag) as DictionaryEntry;

    /// <summary>How else the word may be read where nothing but its writing is seen: ふります for 降ります (おります).</summary>
    public HashSet<string> GetReadingsOf(IJapaneseWordWithMeaning word) =>
        [.. GetWordsInFormOf(word).Where(other => other.Word == word.Word).SelectMany(static other => other.Readings)];

    /// <summary>How else the word may be written where nothing but its reading is seen: 早い for 速い, and 温かい for 暖かい.</summary>
    public HashSet<string> GetWritingsOf(IJapaneseWordWithMeaning word) =>
    [
        .. GetWordsInFormOf(word).Where(other => other.Readings.Contains(word.Reading)).Select(static other => other.Word),
        .. _alsoRight.OfMeaning((word as ConjugatedEntry)?.WordDictionaryKey ?? word.Key, word.Word),
    ];

    /// <summary>The words that can't be told from this one where nothing but its writing in one form is seen: after 降りました, both 降りる and 降る.</summary>
    public IEnumerable<ConjugableEntry> GetWordsWrittenLike(ConjugableEntry word, ConjugationFormData form) =>
        _wordDictionary.GetValues().Select(static entry => entry.ConjugableEntry).OfType<ConjugableEntry>()
            .Where(other => other.GetConjugatedWord(form)?.Word == word.GetConjugatedWord(form)?.Word);

    /// <summary>True if a word is read so, in whichever form and kana.</summary>
    public bool HasReading(string kana) => _wordDictionary.GetValues()
        .SelectMany(static entry => (entry.ConjugableEntry?.ConjugatedFormsDict.Values ?? Enumerable.Empty<JapaneseWord>()).Append(entry.Word))
        .Any(word => Array.Exists(word.Readings, reading => KanaTools.KatakanaToHiragana(reading) == KanaTools.KatakanaToHiragana(kana)));

    private IEnumerable<JapaneseWord> GetWordsInFormOf(IJapaneseWordWithMeaning word) => _wordDictionary.GetValues().Select(entry => entry.InFormOf(word));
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
