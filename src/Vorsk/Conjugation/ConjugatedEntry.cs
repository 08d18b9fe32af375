using Japanese;
using TextTools;
using Tools;

/// <summary>One form of one word, which can be displayed, played and tested like a word.</summary>
public sealed class ConjugatedEntry(
    JapaneseWord word, ConjugationDataEntry conjugation, ConjugationFormData form, string wordDictionaryKey, string definition, Sprite? image)
    : JapaneseWord(word), IJapaneseWordWithMeaning, IImage
{
    public string Key { get; } = GenerateEntryKey(conjugation.Key, form);

    /// <summary>The name of the voice clip.</summary>
    public string AudioKey => GenerateEntryAudioKey(conjugation.Key, Form);

    /// <summary>The definition of the base word.</summary>
    public string Definition { get; } = definition;

    public string WordDictionaryKey { get; } = wordDictionaryKey;

    public ConjugationFormData Form { get; } = form;

    public ConjugableEntryType Type => conjugation.Type;

    public ConjugableEntryCategory? Category => conjugation.Category;

    public Sprite? Image { get; } = image;

    public char DictionaryTag => Type.DictionaryTag;

    public string AudioFolder => Type.AudioFolder;

    string IJapaneseWordWithMeaning.Reading => Reading;

    string IJapaneseWordWithMeaning.Word => Word;

    string IJapaneseWordWithMeaning.Furigana => Furigana;

    /// <summary>The definition followed by the name of the form.</summary>
    public string Meaning => $"{Definition}<br>{Form.FullText.WithStyle(TextStyle.Conjugation)}";

    public AudioClip? Audio => Assets.Find<AudioClip>($"{AudioFolder}/{AudioKey}");

    public static string GenerateEntryKey(string conjugationKey, ConjugationFormData form) => conjugationKey + form.Tag;

    public static string GenerateEntryAudioKey(string conjugationKey, ConjugationFormData form) => conjugationKey + form.AudioTag;

    public bool HasAudio() => Audio != null;

    public string GetText() => ToDisplayString(GameOptions.Instance.Furigana.Value, withColor: false);

    /// <summary>The rich text for a label; conjugated forms have no colour.</summary>
    public string ToDisplayString(bool withFurigana, bool withColor) => ToDisplayString(withFurigana).Link($"{DictionaryTag}:{Key}");
}
