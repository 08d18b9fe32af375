/*
 * These tests drive the ways out of the game: the window's close request, the system's end of
 * session and the quit button. A test sets a Progress text or answers a review, disturbs the
 * server or the disk, asks to leave, then starts a device again to see what survived. Continue
 * reads what the device kept, while Restore on another device reads what reached the server.
 * MainThread.WorksInline is shared state, so tests that turn it off turn it on again before the
 * next start.
 */
using System.Diagnostics;
using SaveSystem;
using Tools;

namespace Tests.OnlineTests;

/// <summary>Leaving saves, uploads what is new, and asks only when something would be lost.</summary>
public sealed class LeavingTheGame : OnlineTest
{
    private static readonly string WaitingText = GameText.Parse("Cloud/Exit/Uploading"), Leave = GameText.Parse("ExitGame/Leave"), Stay = GameText.Parse("ExitGame/Stay");

    [Fact]
    public void A_slow_server_is_waited_for_with_a_text_and_a_way_to_leave()
    {
        // LinkedGame has already uploaded once, so the recorded requests are cleared; otherwise
        // the old PUT would end the wait below at once.
        LinkedGame();
        Progress = "new";
        Backend.Requests.Clear();
        Backend.Disturbance = ("PUT", Faults.Hang);
        MainThread.WorksInline = false;
        Assert.True(App.DelaysClosing!());
        // Advancing by zero lets work proceed without game time passing, so the seconds counted
        // below start when the upload does. The stopwatch limits the wait in real time.
        for (var waiting = Stopwatch.StartNew(); !Backend.Requests.Contains("PUT"); Engine.Advance(0))
            Assert.True(waiting.Elapsed.TotalSeconds < 20);

        // An upload that takes no longer than usual offers nothing that a hurried press could hit.
        Seconds(1.5);
        Assert.Contains(WaitingText, Shown, StringComparison.Ordinal);
        Assert.DoesNotContain(Leave, Shown, StringComparison.Ordinal);
        // Escape and a click in the corner must not dismiss the waiting text. By the end of these
        // 13 rounds the button to leave has to be there, since ClickOn needs it.
        for (var second = 2; second < 15; second++)
        {
            Seconds(1);
            Tap(Key.Escape);
            Click(5, 5);
            Assert.Contains(WaitingText, Shown, StringComparison.Ordinal);
        }

        Assert.False(App.IsQuitting);
        ClickOn(Leave);
        Assert.True(App.IsQuitting);

        Backend.Disturbance = null;
        MainThread.WorksInline = true;
        // The hanging upload lost nothing: the text was saved on the device, and the next
        // undisturbed quit brings it to the server, where the laptop finds it.
        Continue("home");
        Assert.Equal("new", Progress);
        Assert.True(Quit());
        Restore("laptop");
        Assert.Equal("new", Progress);
    }

    [Theory]
    [InlineData("no fault")]
    [InlineData("gone")]
    [InlineData("hangs")]
    [InlineData("conflict")]
    public void The_end_of_the_session_saves_and_uploads_without_a_question(string server)
    {
        LinkedGame();
        // Builds two diverging saves: the laptop uploads "elsewhere", then home starts while the
        // server is cut off, so it can't learn of the newer copy before it saves its own.
        if (server == "conflict")
        {
            Restore("laptop");
            Progress = "elsewhere";
            Assert.True(Quit());
            Backend.Disturbance = ("*", Faults.CutOff);
            Continue("home");
            Backend.Disturbance = null;
        }

        Progress = "new";
        if (server is "gone" or "hangs")
            Backend.Disturbance = ("*", server == "gone" ? Faults.CutOff : Faults.Hang);
        MainThread.WorksInline = false;
        App.EndSession();
        // The closing signal comes twice, with frames between, so a second one must be harmless
        // while the first is still being handled.
        for (var signal = 0; signal < 2; signal++)
        {
            if (!App.DelaysClosing!())
                App.Close();
            Frames(3);
        }

        // Each round gives 10 ms of real time to background work and 0.1 s to the game, which has
        // to quit within 5 game seconds even if the server hangs.
        for (var waited = 0.0; !App.IsQuitting; waited += 0.1)
        {
            Assert.True(waited < 5);
            Thread.Sleep(10);
            Seconds(0.1);
        }

        MainThread.WorksInline = true;
        Backend.Disturbance = null;
        // In a conflict the laptop already has a slot to continue; otherwise it must fetch the
        // account's copy, which shows whether the upload arrived.
        if (server == "conflict")
            Continue("laptop");
        else
            Restore("laptop");
        Assert.Equal(server switch { "no fault" => "new", "conflict" => "elsewhere", _ => "" }, Progress);
        Continue("home");
        Assert.Equal(server == "conflict", Cloud.IsInConflict);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_device_that_takes_no_more_is_told_and_staying_keeps_the_answers(bool isFull)
    {
        // Without this device file the full disk can't be simulated, so the case passes without
        // checking anything.
        if (isFull && !File.Exists("/dev/full"))
            return;

        NewGame("home");
        BeginReview(answers: 3);

        // Nobody can write where a folder stands, not even an administrator.
        var journal = $"{Slot}/{SlotBackup.Folder}/journal";
        // Writing through the link fails as on a full disk, while the folder in the other case
        // makes the file impossible to open for writing.
        if (isFull)
            File.CreateSymbolicLink(journal, "/dev/full");
        else
            Directory.CreateDirectory(journal);
        Assert.True(App.DelaysClosing!());
        Seconds(5);
        Assert.Contains(GameText.Parse(isFull ? "ExitGame/DiskFull" : "ExitGame/CannotWrite"), Shown, StringComparison.Ordinal);

        ClickOn(Stay);
        WaitForScene();
        Assert.Equal(3, ReviewedWords);
        Assert.Equal("takamatsu_square", Scenes.Active.Name);

        if (isFull)
            File.Delete(journal);
        else
            Directory.Delete(journal);
        Assert.True(Quit());
        Continue("home");
        Assert.Equal(3, ReviewedWords);
    }

    [Fact]
    public void A_review_goes_on_when_the_upload_fails_and_the_player_stays()
    {
        LinkedGame();
        BeginReview(answers: 3);
        Backend.Disturbance = ("*", Faults.CutOff);
        Assert.True(App.DelaysClosing!());
        Seconds(5);
        ClickOn(Stay);
        WaitForScene();
        Assert.Equal(3, ReviewedWords);

        Backend.Disturbance = null;
        ClickOn("Book");
        ClickOn("QuickReview");
        // Two more answers on top of the three from before prove that the review continued, hence
        // five after restoring.
        for (var answers = 0; answers < 2; answers++)
            new MouseHands().AnswerAndGoOn(Scenes.Find<TestStarterOnScreenOpened>()!.Get<TestDataContainer>()!.CurrentQuestion.Value!);
        Assert.True(Quit());
        Restore("laptop");
        Assert.Equal(5, ReviewedWords);
    }

    private void LinkedGame()
    {
        NewGame("home");
        Link();
        Assert.True(Quit());
        Continue("home");
    }
}
