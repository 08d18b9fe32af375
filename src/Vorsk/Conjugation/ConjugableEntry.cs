using Japanese;

/// <summary>The conjugated forms of one word of the dictionary.</summary>
public sealed record ConjugableEntry(
    string Key, ConjugableEntryType Type, Dictionary<ConjugationFormData, ConjugatedEntry> ConjugatedFormsDict, ConjugableEntryCategory? Category)
{
    public char DictionaryTag => Type.DictionaryTag;

    public string AudioFolder => Type.AudioFolder;

    public static ConjugableEntry? From(
        ConjugationDataEntry? dataEntry, JapaneseWord dictionaryForm, string dictionaryEntryKey, string dictionaryEntryMeaning, Sprite? image)
    {
        if (dataEntry == null)
            return null;

        var forms = new Dictionary<ConjugationFormData, ConjugatedEntry>(dataEntry.ConjugatedFormsDict.Count);
        foreach (var (form, word) in dataEntry.ConjugatedFormsDict)
            forms.Add(form, new ConjugatedEntry(word, dataEntry, form, dictionaryEntryKey, dictionaryEntryMeaning, image)
            {
                OtherReadings = dictionaryForm.GetOtherReadings(word),
            });
        return new ConjugableEntry(dataEntry.Key, dataEntry.Type, forms, dataEntry.Category);
    }

    /// <summary>False for a form of another kind of word, and for one that makes no sense: nobody can be invited to rain.</summary>
    public bool HasForm(ConjugationFormData form) => ConjugatedFormsDict.ContainsKey(form);

    /// <summary>The word in this form, or in its dictionary form if it lacks this one.</summary>
    public ConjugatedEntry? GetConjugatedWord(ConjugationFormData form) =>
        ConjugatedFormsDict.TryGetValue(form, out var word) ? word : GetConjugatedWord(ConjugatedFormTagConstants.GetDictionaryFormTag());

    /// <summary>
    /// The part of the form's explanation that holds for this word. A line such as "く → いて" holds for words that end in this kana, one
    /// that begins with a whole word for that word, and all others for every word.
    /// </summary>
    public string GetRule(ConjugationFormData form)
    {
        var word = GetConjugatedWord(ConjugatedFormTagConstants.GetDictionaryFormTag())?.Reading ?? "";
        var lines = form.GeAdditionalInformation(Type, Category).Split("<br>").ToLookup(static line => line.Contains('→'));
        return lines[true].LastOrDefault(line => line.Split('→')[0].Split(',', StringSplitOptions.TrimEntries)
            .Any(ending => ending.Length == 1 ? word.EndsWith(ending, StringComparison.Ordinal) : word == ending))
            ?? string.Join("<br>", lines[false]);
    }

    public ConjugatedEntry? GetConjugatedWord(string formTag)
    {
        foreach (var (form, word) in ConjugatedFormsDict)
            if (form.Tag == formTag)
                return word;

        return null;
    }
}
