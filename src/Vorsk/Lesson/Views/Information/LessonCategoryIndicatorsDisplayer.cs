/*
 * Follows the lesson provided above it and matches indicators to the lesson's categories by index,
 * taking each colour material from the library.
 */
using Tools;

/// <summary>Shows an indicator in the colour of each category of the lesson.</summary>
public sealed class LessonCategoryIndicatorsDisplayer : Component
{
    [Authored] private Image[] _indicators = [];
    [Authored] private LessonCategoryDataLibrary _library = null!;

    protected override void OnEnabled() => this.ListenAbove<LessonData>().Subscribe(Refresh).AddToEnabled(this);

    private void Refresh(LessonData? lesson)
    {
        var categories = lesson == null ? [] : lesson.GetCategories();
        // With 3 indicators and 2 categories, the third is hidden; categories beyond the last
        // indicator are not shown. No lesson counts as no categories, so all indicators are
        // hidden.
        for (var i = 0; i < _indicators.Length; i++)
        {
            _indicators[i].Object.SetActive(i < categories.Count);
            if (i < categories.Count)
                _indicators[i].Material = _library.GetColorMaterial(categories[i]);
        }
    }
}
