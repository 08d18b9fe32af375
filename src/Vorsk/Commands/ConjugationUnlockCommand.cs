/*
 * Unlocks conjugation forms from the console and saves after each one. The class supplies the
 * catalog, the lookup by key and the action, which CatalogCommand combines into a command.
 */
using DevConsole;

public sealed class ConjugationUnlockCommand : CatalogCommand<UnlockableConjugationForm>
{
    [Authored] private UnlockableConjugationFormArrayData _conjugationList = null!;
    [Authored] private ConjugationSaveDataHolder _savedData = null!;

    public override string Help =>
        "Unlock a conjugation form (adjective or verb).\n"
        + $"Ex: {CommandWord} conjugationKey\n"
        + $"Using {CommandWord} all unlock all the conjugation of the game.\n"
        + $"To check the list of conjugation forms: {CommandWord} {ListArg}.\n";

    protected override IEnumerable<UnlockableConjugationForm> All => _conjugationList.Value;

    /// <summary>
    /// The type name in brackets is only for the reader; Find accepts the key alone.
    /// </summary>
    protected override (string Kind, IEnumerable<string> Keys) Listing => ("conjugation forms", All.Select(static form => $"{form.Key}  ({form.ConjugableType.Name})"));

    /// <summary>
    /// The key must match exactly, including its case; an unknown one gives null.
    /// </summary>
    protected override UnlockableConjugationForm? Find(string key) => All.FirstOrDefault(form => form.Key == key);

    protected override void Apply(UnlockableConjugationForm element, string[] args) => _savedData.Unlock(element, save: true);
}
