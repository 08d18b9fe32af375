/*
 * Keeps the criteria chosen for the kanji list and applies them. Apply drops the kanji that fail a
 * criterion and sorts the rest into a new array, so the given array keeps its content and order.
 * The toggles change the criteria through the Set, Add and Remove methods, while the searched text
 * and the sorting come from the base class. A criterion with no values chosen lets all kanji
 * through.
 */
using Japanese;
using Tools;

/// <summary>Filters and sorts a kanji list. A kanji must match every criterion, and any one value of each.</summary>
public sealed class KanjiModelFitler() : ListFilter<KanjiModelFitler.Sorting>("kanjidex", Sorting.Index, SortingOrder.Asc)
{
    public enum Sorting
    {
        Index = 0,
        Frequency = 1,
        SchoolGrade = 2,
        Unlock = 3,
    }

    public Func<KanjiModel, List<string>, bool> SchoolGradeFilter = static (kanji, grades) => grades.Count == 0 || grades.Contains(kanji.KanjiEntry.SchoolGrade);

    public Func<KanjiModel, List<string>, bool> JPTFilter = static (kanji, levels) => levels.Count == 0 || levels.Contains(kanji.KanjiEntry.JLPT);

    /// <summary>
    /// Compares the number of marks, while sorting by frequency uses the rank.
    /// </summary>
    public Func<KanjiModel, List<int>, bool> FrequencyFilter = static (kanji, steps) => steps.Count == 0 || steps.Contains(kanji.KanjiEntry.FrequencyInt);

    /// <summary>
    /// A search does not find an unknown kanji, even by its own character. An empty search lets it
    /// through, since &amp;&amp; binds tighter than ||.
    /// </summary>
    public Func<KanjiModel, SearchedText, bool> SearchFilter = static (kanji, search) => search.IsEmpty || kanji.IsUnlocked && IsFound(kanji, search);

    public List<string> SchoolGrades { get; set; } = [];

    public List<string> JLPTs { get; set; } = [];

    public List<int> Frequencies { get; set; } = [];

    public bool HideNotUnlocked { get; set; }

    /// <summary>
    /// Covers the toggles only; a searched text or another sorting does not make the filter active
    /// here.
    /// </summary>
    public override bool IsActive => HideNotUnlocked || SchoolGrades.Count + JLPTs.Count + Frequencies.Count > 0;

    public void SetHideNotUnlocked(bool hide) => HideNotUnlocked = hide;

    public void AddSchoolGrade(string grade) => AddOnce(SchoolGrades, grade);

    public void RemoveSchoolGrade(string grade) => SchoolGrades.Remove(grade);

    public void AddJLPT(string level) => AddOnce(JLPTs, level);

    public void RemoveJPT(string level) => JLPTs.Remove(level);

    public void AddFrequency(int step) => AddOnce(Frequencies, step);

    public void RemoveFrequency(int step) => Frequencies.Remove(step);

    public KanjiModel[] Apply(KanjiModel[] kanji) => [.. Sort(kanji.Where(Passes))];

    private bool Passes(KanjiModel kanji) =>
        (kanji.IsUnlocked || !HideNotUnlocked)
        && SearchFilter(kanji, Searched)
        && SchoolGradeFilter(kanji, SchoolGrades)
        && JPTFilter(kanji, JLPTs)
        && FrequencyFilter(kanji, Frequencies);

    /// <summary>
    /// Ascending order puts the kanji used most first, as they have the least rank, and known kanji
    /// first, as false sorts before true. Ordinal comparison puts "6" before "J1". Many kanji share
    /// a grade or an unlock state, so the index settles ties, and it does so upwards even when the
    /// main order is descending.
    /// </summary>
    private IEnumerable<KanjiModel> Sort(IEnumerable<KanjiModel> all) => SortingType switch
    {
        Sorting.Index => Sort(all, IndexOf, IsAscending),
        Sorting.Frequency => Sort(all, static kanji => kanji.KanjiEntry.Frequency, IsAscending),
        Sorting.SchoolGrade => Sort(all, static kanji => kanji.KanjiEntry.SchoolGrade, IsAscending, StringComparer.Ordinal).ThenBy(IndexOf),
        Sorting.Unlock => Sort(all, static kanji => !kanji.IsUnlocked, IsAscending).ThenBy(IndexOf),
        _ => all.OrderBy(IndexOf),
    };

    private static int IndexOf(KanjiModel kanji) => kanji.KanjiEntry.Index;

    /// <summary>
    /// The kanji is looked for in the searched text, but that text is looked for in the readings
    /// and the meaning. A search for two kanji can thus find both.
    /// </summary>
    private static bool IsFound(KanjiModel kanji, SearchedText search) =>
        search.Contains(kanji.KanjiEntry.Kanji)
        || kanji.Readings.Any(reading => search.IsIn(new JapaneseWord(reading.Reading, furigana: null)))
        || search.IsIn(kanji.KanjiEntry.Meaning);
}
