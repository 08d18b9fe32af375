/*
 * Collects the titles of the lessons and the completed quests, switches to French and collects
 * them again from the reopened screens; no title may occur in both lists.
 */
using Localization;
using Tests.MinigameTests;

namespace Tests.LocalizationTests;

/// <summary>Screens keep their objects when they close, so their texts must follow a later change of language.</summary>
public sealed class LanguageOfOpenedScreens : GardenTest
{
    [Fact]
    public void Titles_of_lessons_and_finished_quests_change_with_the_language()
    {
        Assets.Load<UnlockUntilCommand>("Commands/UnlockUntil").Process(["kurashiki"]);
        Seconds(40);
        var english = ReadTitles();

        LocalizationManager.Instance.SetLanguage("fr");
        Seconds(1);
        Assert.Empty(ReadTitles().Intersect(english));
    }

    private static List<string> ReadTitles()
    {
        Stack.CloseAll();
        Open("Lessons");
        // Empty labels are left out, since an empty text in both lists would count as a title that
        // didn't change.
        var titles = Scenes.FindAll<LessonTitleText>().Select(static view => view.Get<Label>()!.Text).Where(static text => text != "").ToList();
        Stack.CloseAll();
        Open("Quests");
        ClickOn("CompletedTab");
        titles.AddRange(Scenes.FindAll<Quest.QuestTitleView>().Select(static view => view.Get<Label>()!.Text));
        // Two empty lists have nothing in common either, so without this check the test could pass
        // with no titles at all.
        Assert.True(titles.Count > 5);
        return titles;
    }
}
