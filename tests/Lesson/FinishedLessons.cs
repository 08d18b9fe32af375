/*
 * Opens the screen of finished lessons and checks its search, filters, sorting, replay and
 * scrolling. Each test completes lessons through Open, which also shows the screen, and then works
 * its controls; Shown puts the listed keys into one string, so that content and order are compared
 * together. The constructor adds the Journey template to the start scene before that. Frames have
 * to pass after most inputs before the list is read.
 */
using UIFlow;
using UITools;

namespace Tests.LessonTests;

/// <summary>The list of the lessons that the player has finished.</summary>
public sealed class FinishedLessons : GameTest
{
    public FinishedLessons()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Frames(2);
        Scenes.Add(Assets.Load<Template>("Templates/Game/Journey").Copy());
        Frames(2);
    }

    private static LessonListDataContainer List => Scenes.Find<LessonListDataContainer>()!;

    private static LessonFilterDataContainer Filter => Scenes.Find<LessonFilterDataContainer>()!;

    private static string Shown => string.Join(' ', List.LessonList.Value!.Select(static lesson => lesson.Key));

    /// <summary>
    /// The order of the keys is the order of completion, which the sorting depends on. Without keys
    /// the list opens empty.
    /// </summary>
    private static void Open(params string[] finished)
    {
        foreach (var key in finished)
            Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").CompleteLesson(Assets.Load<LessonData>($"Lessons/{key}"), save: false);
        Assets.Load<UIScreen>("Screens/Lessons").Open();
        Frames(3);
    }

    [Fact]
    public void Are_found_by_title_word_kind_and_tag()
    {
        Open("p0g1", "dakuten", "p1g1", "kagawaMaster", "p1g7");
        // Unsorted, the list begins with the lesson completed last, and its first lesson is
        // selected.
        Assert.Equal("p1g7 kagawaMaster p1g1 dakuten p0g1", Shown);
        Assert.Equal("p1g7", List.SelectedLesson.Value!.Key);

        // The array is built before any text is entered, so the Shown in its last row is the full
        // list: clearing the text must bring it back. Case and accents don't matter, and kana are
        // found by their romaji.
        foreach (var (text, found) in new[] { ("KABAN", "p1g1"), ("かばん", "p1g1"), ("LÓST", "p1g1"), ("konnichiwa", "p0g1"), ("two little", "dakuten"), ("no such thing", ""), ("", Shown) })
        {
            Scenes.Find<LessonListInputField>()!.Get<TextField>()!.Text = text;
            Assert.Equal(found, Shown);
            // The selection follows the first lesson found, and nothing found means nothing
            // selected.
            Assert.Equal(found.Length > 0 ? found.Split(' ')[0] : null, List.SelectedLesson.Value?.Key);
        }

        Assert.False(Filter.HasAnyFilterActive.Value);
        // The filter toggles are looked up only after their tab is open.
        Scenes.FindAll<Toggle>().First(static toggle => toggle.Object.Name == "FilterTab").IsOn = true;
        Frames(3);
        Assert.Equal(4, Scenes.FindAll<LessonCategoryFilterToggle>().Count());
        Press(Scenes.FindAll<LessonCategoryFilterToggle>().First(static toggle => toggle.Category == LessonCategory.Grammar));
        Assert.Equal(("p1g1 p0g1", true), (Shown, Filter.HasAnyFilterActive.Value));
        // A second press releases the category. p1g7 is not among the grammar lessons, so the tag
        // is to be tested alone.
        Press(Scenes.FindAll<LessonCategoryFilterToggle>().First(static toggle => toggle.Category == LessonCategory.Grammar));
        Press(Scenes.FindAll<LessonTagFilterToggle>().First(static toggle => toggle.Tag!.Key == "nature"));
        Assert.Equal("p1g7", Shown);
    }

    [Fact]
    public void Keep_their_order_until_the_player_changes_it()
    {
        Open("p0g1", "dakuten", "p1g1", "kagawaMaster");
        Scenes.FindAll<Toggle>().First(static toggle => toggle.Object.Name == "FilterTab").IsOn = true;
        Frames(3);
        var orders = Scenes.FindAll<LessonSortFilterToggle>().ToArray();
        // The numbers are positions among the sort toggles. Toggle 1 lists the lessons as they
        // were completed, and toggle 3 gives the reverse of toggle 2.
        foreach (var (order, shown) in new[]
        {
            (1, "p0g1 dakuten p1g1 kagawaMaster"), (2, "p0g1 p1g1 kagawaMaster dakuten"), (3, "dakuten kagawaMaster p1g1 p0g1"),
            (4, "kagawaMaster dakuten p1g1 p0g1"),
        })
        {
            Press(orders[order]);
            Assert.Equal(shown, Shown);
        }

        // The default of 7 tells a stored 0 from a setting that was never written.
        Assert.Equal((1, 0), (Settings.GetInt("lesson_sorting_type"), Settings.GetInt("lesson_sorting_order", 7)));
    }

    [Fact]
    public void Can_be_played_again()
    {
        Open();
        Assert.True(Scenes.Find<LessonListEmptyView>()!.IsShown());
        Assert.False(Scenes.Find<StartSelectedLessonButton>()!.IsInteractable());
        // Triggered although it is not interactable: no lesson screen may open.
        Scenes.Find<StartSelectedLessonButton>()!.TriggerAction();
        Assert.False(Assets.Load<UIScreen>("Screens/Lesson").IsInStack.Value);

        Assets.Load<UIScreen>("Screens/Lessons").Close();
        Open("p1g1", "p1g2");
        Scenes.FindAll<Toggle>().First(static toggle => toggle.Object.Name == "FilterTab").IsOn = true;
        Frames(2);
        // The newest lesson comes first, so the button at index 1 belongs to p1g1, the one
        // completed earlier.
        Scenes.FindAll<LessonSelectionButton>().ElementAt(1).TriggerAction();
        Frames(2);
        var summary = Scenes.Find<LessonSummaryTextView>()!.Get<Label>()!.Text;
        Assert.Contains("\n\n\n<b>", summary);
        Assert.Contains("Noun + の + Noun", summary);
        Scenes.Find<StartSelectedLessonButton>()!.TriggerAction();
        Assert.Equal("p1g1", LessonManager.Instance.Get<LessonDataContainer>()!.LessonData.Key);
        Assert.True(Assets.Load<UIScreen>("Screens/Lesson").IsInStack.Value);
    }

    [Fact]
    public void Are_read_from_their_top()
    {
        Open("p1g1", "p1g2");
        var view = Scenes.Find<LessonSummaryTextView>()!.GetAbove<ScrollView>()!;
        // 0 is the bottom and 1 the top. The check two frames later shows that the view stays down
        // by itself, so the return to 1 comes from selecting another lesson.
        view.VerticalPosition = 0;
        Frames(2);
        Assert.Equal(0, view.VerticalPosition);
        Scenes.FindAll<LessonSelectionButton>().ElementAt(1).TriggerAction();
        Frames(2);
        Assert.Equal(1, view.VerticalPosition);
    }

    private static void Press(BasicToggle toggle)
    {
        toggle.Get<Toggle>()!.OnSubmit();
        Frames(3);
    }
}
