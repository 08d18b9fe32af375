/*
 * Fills one entry of a school grade legend from its authored grade code and switches a marker on
 * while the selected kanji has that grade. OnStarted sets what depends on the grade alone, while
 * OnEnabled sets the school's name and follows the list's selection until the component is
 * disabled.
 */
using Localization;

/// <summary>Explains the colour of one school grade, and marks the grade of the selected kanji.</summary>
public sealed class SchoolGradeElementView : Component
{
    public const string ElementarySchoolKey = "Basic/ElementarySchool";
    public const string JuniorHighSchoolKey = "Basic/JuniorHighSchool";

    private const int FirstAge = 6;

    /// <summary>
    /// The index is the number of years after FirstAge, so the order matters: "J1" is at index 6
    /// and gives "12-13".
    /// </summary>
    private static readonly string[] Grades = ["1", "2", "3", "4", "5", "6", "J1", "J2", "J3"];

    [Authored] private string _schoolGrade = "";
    [Authored] private Label _gradeText = null!;
    [Authored] private Label _ageText = null!;
    [Authored] private Label _establishmentText = null!;
    [Authored] private Image _schoolGradeImage = null!;
    [Authored] private SceneObject _selectedObject = null!;

    protected override void OnEnabled()
    {
        _establishmentText.Text = new LocalizedString(_schoolGrade.StartsWith('J') ? JuniorHighSchoolKey : ElementarySchoolKey);
        // Without a selected kanji, null is compared with the grade, which turns the marker off.
        this.GetAbove<KanjiListDataContainer>()!.SelectedElement
            .Subscribe(kanji => _selectedObject.SetActive(kanji?.KanjiEntry.SchoolGrade == _schoolGrade))
            .AddToEnabled(this);
    }

    protected override void OnStarted()
    {
        var year = Array.IndexOf(Grades, _schoolGrade);
        _schoolGradeImage.Color = SchoolGradeConstants.GetColorFromSchoolGrade(_schoolGrade);
        _gradeText.Text = _schoolGrade;
        _ageText.Text = year < 0 ? "?" : $"{FirstAge + year}-{FirstAge + year + 1}";
    }
}
