/*
 * Sorts lessons into categories by their type and grammar flags, and looks up the authored label
 * and colour of a category. A conjugation lesson is matched before the single-topic case that
 * would also fit it, and a null lesson falls under Other.
 */
using Tools;

public enum LessonCategory
{
    Vocabulary = 0,
    Grammar = 1,
    Conjugation = 2,
    Other = 3,
}

public static class LessonCategoryExtensions
{
    /// <summary>The main category comes first.</summary>
    public static List<LessonCategory> GetCategories(this LessonData? lesson) => lesson switch
    {
        WordLessonData { HasGrammar: true } => [LessonCategory.Vocabulary, LessonCategory.Grammar],
        WordLessonData => [LessonCategory.Vocabulary],
        ConjugationLessonData => [LessonCategory.Conjugation],
        SingleTopicLessonData { IsGrammar: true } => [LessonCategory.Other, LessonCategory.Grammar],
        _ => [LessonCategory.Other],
    };
}

/// <summary>What each category is called, and its colour.</summary>
public sealed class LessonCategoryDataLibrary : DataAsset
{
    [Authored] private CategoryData[] _data = [];

    public string? GetLabel(LessonCategory category) => Find(category)?.Label.ToString();

    /// <summary>
    /// Null can mean that the category has no entry or that its entry has no material.
    /// </summary>
    public Material? GetColorMaterial(LessonCategory category) => Find(category)?.Color;

    /// <summary>
    /// The first match wins, so a second entry for the same category has no effect.
    /// </summary>
    private CategoryData? Find(LessonCategory category) => Array.Find(_data, data => data.Category == category);

    public sealed record CategoryData(LessonCategory Category, GameText Label, Material? Color = null);
}
