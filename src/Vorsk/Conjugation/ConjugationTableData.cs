using Japanese;
using Tools;

/// <summary>A table of words with a column for each of their forms.</summary>
public abstract class ConjugationTableData : CSVDictionaryData
{
    private const string DictionaryKey = "Dictionary";
    private const string FuriganaKey = "Furigana";

    protected sealed override char Separator => '\t';

    /// <summary>The forms that the word has, in the order of the columns; its dictionary form comes last.</summary>
    protected Dictionary<ConjugationFormData, JapaneseWord> GetForms(
        string[] cells, (string Column, UnlockableConjugationForm Form)[] columns, UnlockableConjugationForm dictionaryForm, bool isFuriganaException)
    {
        var (infinitive, furigana) = (GetStringContent(DictionaryKey, cells), GetStringContent(FuriganaKey, cells));
        var forms = new Dictionary<ConjugationFormData, JapaneseWord>(columns.Length + 1);
        foreach (var (column, form) in columns)
            if (GetStringContent(column, cells) is not ("" or "N/A") and var word)
                Add(form, FuriganaUtils.GetJapaneseWord(word, furigana, infinitive, isFuriganaException));

        Add(dictionaryForm, new JapaneseWord(infinitive, furigana));
        return forms;

        void Add(UnlockableConjugationForm form, JapaneseWord word)
        {
            if (form.IsUnlockable && word.Word.Length > 0)
                forms[form.Form] = word;
        }
    }
}
