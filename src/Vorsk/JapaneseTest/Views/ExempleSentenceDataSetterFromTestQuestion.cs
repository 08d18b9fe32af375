/// <summary>Gives the containers on its object the word of the current question and a sentence that uses it.</summary>
public sealed class ExempleSentenceDataSetterFromTestQuestion : Component
{
    [Authored] private ExempleSentencesDictionary _exempleSentences = null!;

    /// <summary>
    /// Null questions aren't filtered out: they set both containers to null, so no word or sentence
    /// of an earlier question remains.
    /// </summary>
    protected override void OnCreated() => this.GetAbove<TestDataContainer>()!.CurrentQuestion.Subscribe(Show).AddTo(this);

    private void Show(TestQuestion? question)
    {
        var entry = question?.Topic as DictionaryEntry;
        // A sentence that the question brings itself wins; the dictionary is searched only without
        // one. A topic that is no DictionaryEntry makes entry null, and the search then finds
        // nothing.
        var sentence = (question as IExempleSentence)?.ExempleSentence ?? FindSentence(entry, (question as IConjugationFormData)?.ConjugationFormData);
        this.Get<ExempleSentenceDataContainer>()!.SetValue(sentence);
        this.Get<DictionaryEntryDataContainer>()!.SetValue(entry);
    }

    private ExempleSentence? FindSentence(DictionaryEntry? entry, ConjugationFormData? form)
    {
        if (entry == null)
            return null;

        // Stays null without a form, or when the entry has no ConjugableEntry.
        var conjugated = form == null ? null : entry.ConjugableEntry?.GetConjugatedWord(form);
        // Looks first for a sentence with the conjugated word, then for any unlocked sentence of
        // the entry.
        return _exempleSentences.GetRandomExempleSentence(entry.Key, onlyUnlocked: true, conjugated)
            ?? _exempleSentences.GetRandomExempleSentence(entry.Key, onlyUnlocked: true);
    }
}
