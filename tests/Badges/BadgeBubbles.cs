/*
 * Checks the numbers on the Book and PlayerMenu buttons while the data behind them changes. One
 * test sets the badge values directly; the others unlock a feature or add an unread change note,
 * then open the screens that clear the mark. BadgeOn gives the text on a button, or null without a
 * badge, and Continue between the steps shows what outlasts a restart.
 */
using Badges;
using Changelog;
using Tests.SmartTestTests;

namespace Tests.BadgeTests;

/// <summary>The badges of the game on their buttons.</summary>
public sealed class BadgeBubbles : LearnerTest
{
    private static SimpleBadgeData FocusTests => Assets.Load<SimpleBadgeData>("Badges/FocusTests");

    [Fact]
    public void A_combined_badge_sums_the_badges_that_are_switched_on()
    {
        var reviews = Assets.Load<SimpleBadgeData>("Badges/Reviews");
        Frames(2);
        FocusTests.SetValue(4, forceNotify: false);
        // The focus tests stay at 4, so the sums are 7, 99 and 100, and the last is cut to "99+".
        foreach (var (count, shown) in new[] { (3, "7"), (95, "99"), (96, "99+") })
        {
            reviews.SetValue(count, forceNotify: false);
            Assert.Equal(shown, BadgeOn("Book"));
        }

        // The reviews still hold 96 but no longer count, which leaves 4, and then no badge once
        // the focus tests fall to 0.
        BadgeOptions.Instance.SetBadgeVisibility(reviews.Key, false);
        Assert.Equal("4", BadgeOn("Book"));
        FocusTests.SetValue(0, forceNotify: false);
        Assert.Null(BadgeOn("Book"));
    }

    [Fact]
    public void The_badge_of_the_focus_tests_outlasts_restarts_until_they_are_opened()
    {
        Unlock("focusTest");
        Seconds(0.5);
        Continue();
        Continue();
        Assert.Equal("1", BadgeOn("Book"));

        ClickOn("Book");
        ClickOn("ReviewsTab");
        ClickOn("ChooseTest");
        Continue();
        Assert.Null(BadgeOn("Book"));
    }

    [Fact]
    public void Change_notes_are_marked_until_they_are_read_or_their_switch_is_off()
    {
        var notes = Assets.Load<ChangelogDataArrayHolder>("Changelog/All");
        Assert.Null(BadgeOn("PlayerMenu"));
        Assets.Load<ChangelogSavedDataHolder>("Saves/Changelog").AddToNeedToSeeList(notes.GetChangelogFromVersion(10700)!);
        Continue();
        Assert.Equal("1", BadgeOn("PlayerMenu"));

        // Both passes flip the same switch: the first hides the mark, the second brings it back,
        // because the note is still unread.
        foreach (var shown in new[] { null, "1" })
        {
            Open("Options");
            Scenes.FindAll<Toggle>().First(static tab => tab.GetBelow<Label>()?.Text == "Display").IsOn = true;
            Seconds(0.2);
            Widget("Mark unread change notes").Get<BadgeVisibilityOptionToggle>()!.TriggerAction();
            Stack.CloseAll();
            Seconds(0.5);
            Assert.Equal(shown, BadgeOn("PlayerMenu"));
        }

        ClickOn("PlayerMenu");
        ClickOn("ChangeNotes");
        var text = Texts.Single(static text => text.Contains("1.07.00"));
        // Sorted by their place in the text, the notes must come newest first. A version missing
        // from the text has index -1 and would move to the front.
        Assert.Equal(notes.Value.OrderByDescending(static note => note.GetIntVersion()), notes.Value.OrderBy(note => text.IndexOf($">{note.VersionString}<", StringComparison.Ordinal)));
        for (var i = 0; i < 12; i++)
            Tap(Key.Down);
        Assert.Equal(0, Scenes.Find<ScrollView>()!.VerticalPosition, 0.01f);
        Continue();
        Assert.Null(BadgeOn("PlayerMenu"));
    }
}
