/*
 * Shows a word in one form with the name of another, and asks the player to type it in that other
 * form. Conjugate runs for both forms while the base arguments are built, so the entry must have
 * both, or no question is created.
 */
using TextTools;

/// <summary>The player writes a word in another form.</summary>
public sealed class ConjugationOpenQuestion(DictionaryEntry entry, UnlockableConjugationForm originForm, UnlockableConjugationForm destinationForm)
    : WordQuestion(
        new TextQuestionWithHintStatement(
            destinationForm.Form.FullText.WithStyle(TextStyle.Conjugation),
            $"{Conjugate(entry, originForm).Word} → {WordQuestionUtils.GetPlaceHolder()}"),
        new OpenQuestionAnswer(WordQuestionUtils.GetReadingsInForm(entry, originForm, destinationForm)),
        entry, Conjugate(entry, destinationForm)), IConjugationFormData
{
    public override string DescriptionKey => "Exercice/Conjugation/Description";

    public ConjugationFormData ConjugationFormData { get; } = destinationForm.Form;

    /// <summary>
    /// Throws for an entry without a ConjugableEntry as well as for one that lacks this form, so a
    /// question never gets an empty word.
    /// </summary>
    private static ConjugatedEntry Conjugate(DictionaryEntry entry, UnlockableConjugationForm form) =>
        entry.ConjugableEntry?.GetConjugatedWord(form.Form) ?? throw new ArgumentException($"\"{entry}\" has no form \"{form.Key}\".");
}
