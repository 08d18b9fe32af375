/// <summary>The filter values that occur in the unfiltered kanji list on its object; only these get a toggle.</summary>
public sealed class KanjidexExistingFilterDataContainer : Component
{
    /// <summary>
    /// These three stay null until the first list arrives, and the toggles that depend on them are
    /// not offered before then.
    /// </summary>
    private readonly ReactiveValue<string[]?> _schoolGrades = new();
    private readonly ReactiveValue<string[]?> _jlpts = new();
    private readonly ReactiveValue<int[]?> _frequencies = new();

    public ReadOnlyReactiveValue<string[]?> ExistingSchoolGrades => _schoolGrades;

    public ReadOnlyReactiveValue<string[]?> ExistingJLPTs => _jlpts;

    public ReadOnlyReactiveValue<int[]?> ExistingFrequencies => _frequencies;

    /// <summary>
    /// Follows OnInitDone and not List, because values from the filtered list would make toggles
    /// vanish as others are chosen. A Subject does not replay, so a list set before this
    /// subscription is missed.
    /// </summary>
    protected override void OnCreated() => this.Get<KanjiListDataContainer>()!.OnInitDone.Subscribe(Refresh).AddTo(this);

    private void Refresh(KanjiModel[] all)
    {
        // Ordinal order puts the digits before the "J" grades. The levels and frequencies below
        // are not sorted.
        _schoolGrades.Value = [.. all.Select(static kanji => kanji.KanjiEntry.SchoolGrade).Distinct().Order(StringComparer.Ordinal)];
        _jlpts.Value = [.. all.Select(static kanji => kanji.KanjiEntry.JLPT).Distinct()];
        _frequencies.Value = [.. all.Select(static kanji => kanji.KanjiEntry.FrequencyInt).Distinct()];
    }
}
