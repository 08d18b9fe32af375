/*
 * These tests cause analytics events and feedback in the running game and read from the server's
 * database what arrived. Events wait on the device and leave in batches, so tests let 11 seconds
 * pass, or restart the game, before they look at Events. Feedback goes through the real form with
 * SendFeedback, and Forms holds the accepted ones.
 */
using System.Text.Json;
using Analytics;
using MicroMessage;
using Stores;
using UIFlow;

namespace Tests.OnlineTests;

/// <summary>Analytics events and feedback forms, as they arrive at the server.</summary>
public sealed class SentReports : OnlineTest
{
    /// <summary>
    /// The name and its JSON parameters are joined by a space, so a test can match the name with
    /// StartsWith and a parameter with Contains.
    /// </summary>
    private List<string> Events => Backend.Server.Database.Rows("SELECT name || ' ' || parameters FROM events", static row => row.GetString(0));

    private List<string> Forms => Backend.Server.Database.Rows("SELECT fields FROM forms", static row => row.GetString(0));

    /// <summary>Returns every text that was on screen while the feedback was sent.</summary>
    private static string SendFeedback(string message)
    {
        Stack.CloseAll();
        Assets.Load<UIScreen>("Screens/PlayerMenu").Open();
        Seconds(10);
        ClickOn("Feedback");
        ClickOn("I have an idea");
        // An empty message can't be sent; the button has to wake up once text is typed.
        Assert.False(Scenes.Find<Survey.SurveySendButton>()!.IsInteractable());
        ClickOn("Message");
        Type(message);
        ClickOn("Send");
        // Samples the screen 14 times over 7 seconds, so a message that shows up and vanishes in
        // between is still caught.
        return string.Concat(Enumerable.Range(0, 14).Select(static _ =>
        {
            Seconds(0.5);
            return Shown;
        }));
    }

    [Fact]
    public void Events_arrive_in_batches_within_the_limits_and_the_last_ones_at_quitting()
    {
        NewGame("a");
        // The name has characters that must become underscores, the text is overlong, and true has
        // to arrive as 1. The sixty events must all get through despite the limits.
        for (var i = 0; i < 60; i++)
            AnalyticsManager.CurrentPlatform.LogEvent("Long name!", new string('あ', 300), success: true);
        Seconds(11);
        Assert.Equal(60, Events.Count(static sent => sent.StartsWith("Long_name_ ", StringComparison.Ordinal) && sent.Contains("\"success\":1")));

        Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").CompleteLesson(Assets.Load<LessonData>("Lessons/p0g1"), save: true);
        // No time passes after the lesson, so its event can arrive only if closing the game sends
        // what still waits.
        Restart();
        Assert.Contains(Events, static sent => sent.StartsWith("LessonCompletion", StringComparison.Ordinal) && sent.Contains("\"value\":\"p0g1\""));
    }

    [Fact]
    public void The_ringing_of_the_bell_is_reported_as_the_end_of_the_game()
    {
        NewGame("a");
        foreach (var key in new[] { "trainMie", "endingBell" })
            Assets.Load<CutScenes.CutSceneSavedDataHolder>("Saves/CutScenes").MarkAsSeen(Assets.Load<CutScenes.CutSceneData>("Story/CutScenes/" + key));
        Seconds(11);

        // Two cutscenes are marked as seen, but exactly one completion may be reported. The game
        // has just begun, so it falls into the shortest range.
        Assert.Contains("-30min", Assert.Single(Events, static sent => sent.StartsWith("GameCompletion", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_fault_is_reported_without_its_message()
    {
        NewGame("a");
        // The folder doesn't exist, so the exception's message quotes the path. The report may
        // carry the type and the scene, but nothing from that path.
        AnalyticsManager.CurrentPlatform.LogException(Record.Exception(static () => File.ReadAllText("/home/yukiko/secret")));
        Seconds(11);

        var report = Assert.Single(Events, static sent => sent.StartsWith("exception", StringComparison.Ordinal));
        Assert.Contains("DirectoryNotFoundException", report);
        Assert.Contains("takamatsu_square", report);
        Assert.DoesNotContain("yukiko", report);
    }

    [Fact]
    public void Switching_analytics_off_drops_what_waits_and_sends_nothing_more()
    {
        NewGame("a");
        // Events from the start of the game arrive first, so the list to compare with is complete
        // before "Waiting" is logged.
        Seconds(11);
        var before = Events;
        AnalyticsManager.CurrentPlatform.LogEvent("Waiting");

        AnalyticsOptions.Instance.AnalyticsEnabled.Value = false;
        AnalyticsManager.CurrentPlatform.LogEvent("Later");
        Seconds(11);
        // The choice must also hold after a new start, and closing the game must not send
        // leftovers.
        Continue("a");
        Seconds(11);
        Restart();

        Assert.Equal(before, Events);
    }

    [Fact]
    public void Feedback_arrives_with_its_hidden_fields()
    {
        NewGame("a");

        Assert.Contains("Sent. Thank you!", SendFeedback("More cats & ねこ"));
        Assert.Contains(MicroMessageManager.Instance.Object.GetAllBelow<MicroMessageModelDataContainer>(includeInactive: true), static toast => toast.Value is { Sound: not null, SecondarySound: not null });

        Assert.DoesNotContain("Feedback", OpenScreens);
        var fields = JsonSerializer.Deserialize<Dictionary<string, string>>(Assert.Single(Forms))!;
        // The chosen topic and the message are two of the twelve fields; the scene and the
        // player's id are among those filled in without being asked.
        Assert.Equal(("Idea", "More cats & ねこ", 12), (fields["entry.1"], fields["entry.2"], fields.Count));
        Assert.Contains("takamatsu_square", fields["entry.6"]);
        Assert.Equal(PlayFabHelper.PlayFabManager.Instance!.PlayerId, fields["entry.12"]);
    }

    [Theory]
    [InlineData(true, "HTTP 404")]
    [InlineData(false, "not connected")]
    public void Feedback_that_is_refused_or_has_nowhere_to_go_is_told_as_a_failure(bool isConnected, string reason)
    {
        // This has to precede NewGame, which copies the settings to the device. The changed
        // address makes the server answer 404; without a connection the device gets no settings at
        // all.
        File.WriteAllText(Backend.Server.SettingsFile, File.ReadAllText(Backend.Server.SettingsFile).Replace("e/feedback", "e/closed"));
        NewGame("a", isConnected: isConnected);

        var shown = SendFeedback("Hello");

        Assert.Contains("could not be sent", shown);
        Assert.Contains(reason, shown);
        Assert.Equal(!isConnected, Shown.Contains("the form can't be sent", StringComparison.Ordinal));
        Assert.Empty(Forms);
    }

    [Fact]
    public void Without_a_store_page_nothing_leads_to_one()
    {
        NewGame("a", isConnected: false);
        Assets.Load<UIScreen>("Screens/PlayerMenu").Open();
        Seconds(1);

        Assert.Null(Scenes.Find<InAppRatingOpener>());
    }

    /// <summary>
    /// A range includes its upper end: 0.5 hours is still "-30min" and 10 hours still "9h-10h",
    /// while 0.501 and 10.1 fall into the next one.
    /// </summary>
    [Theory]
    [InlineData(0.5, "-30min")]
    [InlineData(0.501, "30min-1h")]
    [InlineData(10, "9h-10h")]
    [InlineData(10.1, "10h-15h")]
    [InlineData(50.1, "+50h")]
    public void The_play_time_of_a_finished_game_is_reported_as_a_range(double hours, string expected) =>
        Assert.Equal(expected, GameCompletionLogger.GetBucket(TimeSpan.FromHours(hours)));
}
