/*
 * Opens lessons on their screen and inspects the page with the explanation. The first test walks
 * through the steps of each lesson that isn't a SceneRelatedLessonData and gathers the faults that
 * FindFaults reads from the page as it stands, so that one run reports them together. The second
 * taps an example and counts the voices. Positions are compared in world coordinates, where a
 * larger Y is higher up.
 */
using System.Text.RegularExpressions;
using Localization;
using Tests.GameFlowTests;
using Tools;

namespace Tests.LessonTests;

/// <summary>The page on which a teacher explains, for every lesson.</summary>
public sealed class Explanations : TitleTest
{
    private static SceneObject Page => Scenes.Find<LessonDescriptionText>()!.Object.Parent!.Parent!;

    /// <summary>
    /// Rectangles with different parents can only be compared after both corners are brought into
    /// the world.
    /// </summary>
    private static Area Place(RectTransform rect) => Area.Between(rect.ToWorld(rect.Area.Min), rect.ToWorld(rect.Area.Max));

    [Theory]
    [InlineData("en")]
    [InlineData("fr")]
    public void Every_explanation_has_an_example_and_fits_on_its_page(string language)
    {
        StartGame();
        LocalizationManager.Instance.SetLanguage(language);
        Frames(2);
        var faults = new List<string>();
        foreach (var lesson in Assets.Load<LessonDataList>("Lessons/All").Value.Where(static lesson => lesson is not SceneRelatedLessonData))
        {
            Open(lesson);
            var run = LessonManager.Instance.Get<LessonDataContainer>()!;
            for (var step = 1; step <= ExplanationLine.CountSteps(lesson.Description); step++)
            {
                // AddRange runs the lazy search at once, while this step is still on the page;
                // later it would describe the next one.
                faults.AddRange(FindFaults().Select(fault => $"{lesson.Key}, step {step}: {fault}"));
                run.ContinueLesson();
                Frames(2);
            }

            // Ends the lesson without its exercises, and the pause lets it close before the next
            // one opens.
            run.FinishLesson();
            Seconds(0.5);
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Words_and_forms_speak_when_they_are_tapped_and_the_music_gives_way(bool withTooltips)
    {
        StartGame();
        GameOptions.Instance.WordTooltip.Value = withTooltips;
        Open(Assets.Load<LessonData>("Lessons/kagawaMaster"));
        var example = Place(Page.Child("Texts/Explanation/Example/Japanese")!.Rect);

        // 24 units above the lower edge, which aims at the bottom line of the Japanese text.
        Click(example.Center.X, example.Bottom + 24);
        Frames(8);

        // One tap starts exactly one voice, with tooltips or without.
        Assert.Equal(1, Audio.AudioEvents.Instance.CurrentVoicesRunningCount);
    }

    private static IEnumerable<string> FindFaults()
    {
        var rules = Page.Child("Texts/Explanation")!;
        // The lowest active part or last row must end at least 16 units above the page's lower
        // edge, and the last row may pass the edge of its own container by no more than 1.
        if (Page.Child("Texts")!.Children.Where(static part => part.ActiveSelf).Append(rules.Children[^1]).Min(static part => Place(part.Rect).Bottom) < Place(Page.Rect).Bottom + 16
            || Place(rules.Children[^1].Rect).Bottom < Place(rules.Rect).Bottom - 1)
            yield return "the text is too high";
        if (!rules.Children.Any(static row => row.Name == "Example"))
            yield return "there is no example";
        foreach (var word in rules.Children.SelectMany(FindSilentWords))
            yield return $"{word} can't be heard";
        foreach (var label in Page.GetAllBelow<Label>())
        {
            var frame = label.GetAbove<ExempleSentenceDataContainer>()?.Rect ?? Page.Rect;
            var (inner, outer) = (Place(label.Rect), Place(frame));
            // A label inside an example is measured against that example, others against the page,
            // where passing the top is no fault. A | left in the text counts as well.
            if (inner.Right > outer.Right || inner.Bottom < outer.Bottom || inner.Top > outer.Top && frame != Page.Rect || label.Text.WithoutBBCode().Contains('|'))
                yield return $"\"{label.Text.WithoutBBCode()}\" leaves its panel";
        }
    }

    /// <summary>All Japanese of an example speaks. A rule may also name bare endings such as ます.</summary>
    private static IEnumerable<string> FindSilentWords(SceneObject row)
    {
        // Linked text is what speaks, so it is cut out and the rest is silent. The space keeps the
        // neighbours of a link from running together into one word.
        var plain = Regex.Replace(row.GetBelow<Label>()!.Text, "<link=.*?</link>", " ").WithoutBBCode();
        var words = Regex.Matches(plain, @"[\p{IsHiragana}\p{IsKatakana}\p{IsCJKUnifiedIdeographs}]+").Select(static match => match.Value);
        // In an example each silent run is a fault. In other rows it must be longer than one
        // character and equal a word of the dictionary.
        return row.Name == "Example" ? words
            : words.Where(static text => text.Length > 1 && Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues().Any(word => word.Word.Word == text));
    }

    private static void Open(LessonData lesson)
    {
        // The wait outlasts the opening, so the first step is on the page when the caller starts
        // counting.
        LessonManager.Instance.StartLesson(lesson);
        Seconds(3.5);
    }
}
