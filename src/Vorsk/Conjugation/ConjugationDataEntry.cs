using Japanese;

/// <summary>A row of a conjugation table: one word in all its forms.</summary>
public sealed record ConjugationDataEntry(
    string Key, ConjugableEntryType Type, Dictionary<ConjugationFormData, JapaneseWord> ConjugatedFormsDict, ConjugableEntryCategory? Category);
