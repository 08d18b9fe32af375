// The search field and the filter and sort toggles of the kanji list.

public sealed class KanjiListInputField : FilterSearchField<KanjiModelFitler>;

public sealed class KanjiModelSortFilterToggle : SortFilterToggle<KanjiModelFitler, KanjiModelFitler.Sorting>;

/// <summary>
/// Gives the toggles for grade, level and frequency access to the values that occur in the
/// unfiltered list, so that each can tell whether it is worth offering.
/// </summary>
public abstract class KanjiFilterToggle : FilterToggle<KanjiModelFitler>
{
    protected KanjidexExistingFilterDataContainer Existing => this.GetAbove<KanjidexExistingFilterDataContainer>()!;
}

/// <summary>
/// Has no value of its own to look for in the list, so it keeps the inherited IsOffered.
/// </summary>
public sealed class KanjiHideNotUnlockedFilterToggle : KanjiFilterToggle
{
    protected override bool IsChosen(KanjiModelFitler filter) => filter.HideNotUnlocked;

    protected override void Choose(KanjiModelFitler filter, bool isOn) => filter.SetHideNotUnlocked(isOn);
}

public sealed class KanjiSchoolGradeFilterToggle : KanjiFilterToggle
{
    /// <summary>
    /// Must equal a KanjiEntry.SchoolGrade exactly, such as "6" or "J1", or the toggle is not
    /// offered.
    /// </summary>
    [Authored] private string _schoolGrade = "";

    /// <summary>
    /// The grades are null until a list has been set. The lookup then gives null, and the
    /// comparison with true turns that into false, so the toggle is not offered yet.
    /// </summary>
    protected override Observable<bool> IsOffered => Existing.ExistingSchoolGrades.Select(grades => grades?.Contains(_schoolGrade) == true);

    protected override bool IsChosen(KanjiModelFitler filter) => filter.SchoolGrades.Contains(_schoolGrade);

    protected override void Choose(KanjiModelFitler filter, bool isOn) => AddOrRemove(isOn, _schoolGrade, filter.AddSchoolGrade, filter.RemoveSchoolGrade);
}

public sealed class KanjiJPTFilterToggle : KanjiFilterToggle
{
    /// <summary>
    /// Compared with KanjiEntry.JLPT as a whole string, case included.
    /// </summary>
    [Authored] private string _jlpt = "";

    protected override Observable<bool> IsOffered => Existing.ExistingJLPTs.Select(levels => levels?.Contains(_jlpt) == true);

    protected override bool IsChosen(KanjiModelFitler filter) => filter.JLPTs.Contains(_jlpt);

    protected override void Choose(KanjiModelFitler filter, bool isOn) => AddOrRemove(isOn, _jlpt, filter.AddJLPT, filter.RemoveJPT);
}

public sealed class KanjiFrequencyFilterToggle : KanjiFilterToggle
{
    /// <summary>
    /// A number of marks, compared with KanjiEntry.FrequencyInt and not with the rank in Frequency.
    /// </summary>
    [Authored] private int _frequency;

    protected override Observable<bool> IsOffered => Existing.ExistingFrequencies.Select(steps => steps?.Contains(_frequency) == true);

    protected override void OnCreated()
    {
        // The label follows from the value, so a toggle for 2 shows two lit marks out of three. It
        // is found even while it is inactive.
        this.GetBelow<Label>(includeInactive: true)!.Text = KanjiEntryUtils.GetKanjiFrequencyDisplayText(_frequency);
        base.OnCreated();
    }

    protected override bool IsChosen(KanjiModelFitler filter) => filter.Frequencies.Contains(_frequency);

    protected override void Choose(KanjiModelFitler filter, bool isOn) => AddOrRemove(isOn, _frequency, filter.AddFrequency, filter.RemoveFrequency);
}
