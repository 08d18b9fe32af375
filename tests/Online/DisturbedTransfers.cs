/*
 * Breaks uploads, downloads and whole sessions at chosen requests and checks that the slot on
 * disk, the cloud copy and the messages still agree. A test sets Backend.Disturbance to the name
 * of a request and a handler from Faults, acts as the player would, then clears it and tries
 * again. KillAfter goes further and returns an action that puts the device's files back to the
 * moment of that request, to be run while the device is off. UploadOnLaptop prepares the
 * downloads, and Archive builds the copies they receive.
 */
using System.Diagnostics;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Http;
using SaveSystem;
using Tools;

namespace Tests.OnlineTests;

/// <summary>Whatever happens to a transfer, the slot stays whole, the player is told, and the next attempt works.</summary>
public sealed class DisturbedTransfers : OnlineTest
{
    /// <summary>
    /// In the order in which an upload sends them.
    /// </summary>
    private static readonly string[] UploadSteps = ["LoginWithCustomID", "GetFiles", "InitiateFileUploads", "PUT", "FinalizeFileUploads"];

    [Theory]
    [InlineData("cut off")]
    [InlineData("answer lost")]
    [InlineData("nonsense")]
    [InlineData("redirect")]
    public void An_upload_that_fails_at_any_step_is_told_and_blocks_no_later_one(string fault)
    {
        NewGame("home");
        // Lets the account be linked while its first upload fails, so the loop begins without a
        // confirmed copy.
        Backend.Disturbance = ("PUT", Faults.Named(fault));
        Link();
        OpenOnlineOptions();

        // Runs from FinalizeFileUploads back to LoginWithCustomID. The progress carries the name
        // of the step, so the last upload holds UploadSteps[0], which the laptop must show at the
        // end.
        foreach (var step in UploadSteps.Reverse())
        {
            Progress = step;
            Backend.Disturbance = (step, Faults.Named(fault));
            ClickOn("Upload");
            // The step stands on both sides only so that a failed comparison names it.
            Assert.Equal((step, 30), (step, Assert.Single(Errors).Code));
            Assert.Contains("could not be saved to the cloud", Shown, StringComparison.Ordinal);
            ClickOn("OK");

            Errors.Clear();
            Backend.Disturbance = null;
            ClickOn("Upload");
            Assert.Equal((step, 0, false), (step, Errors.Count, Cloud.IsInConflict));
            // The checksum recorded in the slot must be the SHA-256 of the bytes that the server
            // holds, or the next comparison with the cloud would start from a wrong record.
            Assert.Equal(Convert.ToHexStringLower(SHA256.HashData(CloudCopy)), Cloud.ReadData(Slot)!.U!.C);
        }

        // The redirect fault points to this path, so a request for it would mean that the game had
        // followed the redirect.
        Assert.DoesNotContain("elsewhere", Backend.Requests);
        Restore("laptop");
        Assert.Equal(UploadSteps[0], Progress);
    }

    [Fact]
    public void A_download_that_fails_at_any_step_or_brings_a_bad_archive_leaves_the_slot_as_it_was()
    {
        // Leaves "at home" on disk and "on the train" in the cloud, so that a download which got
        // through by mistake would show.
        UploadOnLaptop();
        OpenOnlineOptions();
        var good = CloudCopy;
        var outside = $"{Files.DataFolder}/outside";
        // Collected as actions and run one by one, because each must set its fault after the loop
        // has cleared the one before.
        var failures = new List<Action>();
        foreach (var step in (string[])["LoginWithCustomID", "GetFiles", "GET"])
            foreach (var fault in (string[])["cut off", "answer lost", "nonsense", "empty", "redirect"])
                failures.Add(() => Backend.Disturbance = (step, Faults.Named(fault)));
        // The list of files is genuine in form but names a download address that isn't the
        // server's: once a local file, once another host.
        foreach (var address in (string[])["file:///etc/passwd", "http://example.org/save.gz"])
            failures.Add(() => Backend.Disturbance = ("GetFiles", Faults.Answer(
                $$"""{"data":{"ProfileVersion":9,"Metadata":{"save.gz":{"FileName":"save.gz","Size":1,"LastModified":"2031-01-01T00:00:00Z","DownloadUrl":"{{address}}" } } } }""")));
        // Half an archive, one byte more than FileLimit, no version.data, a file of 65 MiB that
        // packs to very little, paths that climb out of the folder or are absolute, two top
        // folders, and 10,001 entries. Each breaks one rule that an archive must keep before it
        // may replace a slot.
        byte[][] archives =
        [
            good[..(good.Length / 2)],
            new byte[WebCall.FileLimit + 1],
            Archive(("X/a.data", 1)),
            Archive(("X/version.data", 1), ("X/zeros", 65 << 20)),
            Archive(("X/version.data", 1), ("X/../../../../outside", 1)),
            Archive(("X/version.data", 1), ("X/../other/a", 1)),
            Archive(("X/version.data", 1), (outside, 1)),
            Archive(("X/version.data", 1), ("Y/version.data", 1)),
            Archive([("X/version.data", 1), .. Enumerable.Range(0, 10_000).Select(static number => ($"X/{number}", 0))]),
        ];
        failures.AddRange(archives.Select<byte[], Action>(archive => () => CloudCopy = archive));

        foreach (var (number, fail) in failures.Index())
        {
            Errors.Clear();
            Backend.Disturbance = null;
            fail();
            Download();
            Assert.Equal((number, 1, "at home"), (number, Errors.Count, ProgressOnDisk()));
            Assert.Contains("The game on this device is unchanged.", Shown, StringComparison.Ordinal);
            // Nothing may be left behind either: no file outside the slot, no temporary folder, no
            // archive.
            Assert.False(File.Exists(outside) || Directory.Exists(BaseCloudSaveData.GetDownloadedFileTemporaryFolder()));
            Assert.Empty(Directory.GetFiles(Files.DataFolder, "*.zip"));
            ClickOn("OK");
        }

        CloudCopy = good;
        Download();
        WaitForScene();
        Assert.Equal("on the train", Progress);
    }

    [Fact]
    public void A_damaged_copy_is_told_at_the_start_and_can_be_replaced()
    {
        NewGame("home");
        Progress = "at home";
        Link();
        Continue("home", whileOff: () =>
        {
            CloudCopy = [1, 2, 3];
            // Moves the stored time forward, so that the replaced copy counts as newer than the
            // one this device knows and is fetched at the start.
            Backend.Server.Database.Run("UPDATE files SET modified = modified + 60000");
        });
        Assert.Equal("at home", Progress);
        Assert.Contains("The copy is damaged.", Shown, StringComparison.Ordinal);

        Progress = "further";
        // Quit can't finish while the damaged copy is in the way; the player first has to decide
        // that the local game replaces it.
        Assert.False(Quit());
        ClickOn("KeepLocal");
        ClickOn("Replace");
        Restore("laptop");
        Assert.Equal("further", Progress);
    }

    [Fact]
    public void A_copy_of_a_newer_game_is_not_loaded()
    {
        UploadOnLaptop();
        // Archive fills version.data with nine times the digit 1, which is read as version
        // 111111111, the number in the message below.
        CloudCopy = Archive(("X/version.data", 9));
        OpenOnlineOptions();
        Download();

        Assert.Contains("comes from version 111111111 of the game", Shown, StringComparison.Ordinal);
        // A copy that is too new is told to the player but isn't counted as an error, unlike a
        // damaged one.
        Assert.Equal(("at home", 0), (ProgressOnDisk(), Errors.Count));
    }

    [Fact]
    public void A_server_that_hangs_holds_up_no_frame_and_the_wait_ends_also_in_a_pause()
    {
        NewGame("home");
        Link();
        // Off for this test, so that frames go on while a request hangs, and on again before the
        // last upload is awaited.
        MainThread.WorksInline = false;
        foreach (var step in UploadSteps)
        {
            Backend.Requests.Clear();
            Backend.Disturbance = (step, Faults.Hang);
            Exception? failure = null;
            Cloud.UploadToTheCloud(force: false).OnOutcome(static _ => { }, failed => failure = failed);
            // Steps frames of zero length until the request has reached the server. The limit of
            // 20 seconds is real time and only keeps a request that never comes from blocking the
            // test.
            for (var waiting = Stopwatch.StartNew(); !Backend.Requests.Contains(step); Engine.Advance(0))
                Assert.True(waiting.Elapsed.TotalSeconds < 20, step);

            // The server never answers, so these frames would never end if one of them waited.
            Time.Scale = 0;
            // The timeout must strike within these 21 seconds although Time.Scale is 0, so it
            // can't be counted in scaled time.
            Seconds(21);
            Time.Scale = 1;
            Assert.IsType<TimeoutException>(failure);
        }

        MainThread.WorksInline = true;
        Backend.Disturbance = null;
        Assert.True(Await(Cloud.UploadToTheCloud(force: false))!.Success);
    }

    [Fact]
    public void Without_a_server_the_game_starts_and_can_be_left_or_not()
    {
        NewGame("home");
        Progress = "at home";
        Link();
        Backend.Disturbance = ("*", Faults.CutOff);

        Continue("home");
        Assert.Equal(("at home", 10), (Progress, Assert.Single(Errors).Code));
        Assert.Contains("The server can't be reached.", Shown, StringComparison.Ordinal);
        Assert.False(Quit());
        // A click away from the buttons must not close the question about leaving.
        Click(5, 5);
        Assert.Contains("saved on this device, but not in the cloud", Shown, StringComparison.Ordinal);

        ClickOn(GameText.Parse("ExitGame/Stay"));
        WaitForScene();
        Assert.Equal(("at home", "takamatsu_square", ""), (Progress, Scenes.Active.Name, OpenScreens));
        Assert.False(Quit());
        ClickOn(GameText.Parse("ExitGame/Leave"));
        Assert.True(App.IsQuitting);
    }

    [Fact]
    public void Closing_the_window_waits_for_the_running_upload_and_uploads_again()
    {
        NewGame("home");
        Link();
        Cloud.UploadToTheCloud(force: false).Subscribe();
        // Three frames start the upload without finishing it, so "last deed" is written while it
        // is under way and needs a second one.
        Frames(3);
        Progress = "last deed";
        // The first attempt to close is held up and the second isn't. The test doesn't close the
        // window after that, but waits for the game to quit by itself once its uploads are done.
        Assert.True(App.DelaysClosing!());
        Assert.False(App.DelaysClosing());
        while (!App.IsQuitting)
            Frames();

        Restore("laptop");
        Assert.Equal("last deed", Progress);
    }

    [Theory]
    [InlineData("GetFiles")]
    [InlineData("InitiateFileUploads")]
    public void An_upload_never_reaches_the_account_or_the_record_of_the_next_slot(string step)
    {
        NewGame("home");
        Progress = "linked";
        Link();
        Progress = "sent";
        Backend.Requests.Clear();
        Cloud.UploadToTheCloud(force: false).Subscribe();
        // Stops as soon as the request has arrived, so that the new game begins in the middle of
        // the upload.
        while (!Backend.Requests.Contains(step))
            Frames();
        SaveManager.Instance.StartNewGame();
        WaitForScene();

        // The rest of the upload must neither leave a record in the new slot nor store a file for
        // another player: one row, owned by the linked address, is all there may be.
        Assert.Null(Cloud.ReadData(Slot));
        Assert.Equal([Email], Backend.Server.Database.Rows("SELECT email FROM files JOIN players ON row = player", static row => row.GetString(0)));
        Restore("laptop");
        Assert.Equal("sent", Progress);
    }

    [Theory]
    [InlineData("InitiateFileUploads", true)]
    [InlineData("FinalizeFileUploads", true)]
    [InlineData("PUT", false)]
    [InlineData("FinalizeFileUploads", false)]
    public void A_game_that_is_killed_during_an_upload_goes_on_without_a_conflict(string step, bool isFirst)
    {
        NewGame("home");
        if (!isFirst)
            Link();
        Progress = "at home";
        var rewind = KillAfter(step);
        // The first upload comes with Link, a later one with Quit, so KillAfter has to be armed
        // before either.
        if (isFirst)
            Link();
        else
            Quit();

        Continue("home", whileOff: rewind);
        Assert.Equal(("at home", 0), (Progress, Errors.Count));
        Assert.True(Quit());
        Restore("laptop");
        Assert.Equal("at home", Progress);
    }

    [Fact]
    public void Another_devices_upload_is_not_taken_for_the_one_that_was_killed()
    {
        NewGame("home");
        Link();
        Progress = "at home";
        var rewind = KillAfter("InitiateFileUploads");
        Quit();
        // Takes the step back, so that the laptop's upload ends at the very version that the killed one expected.
        Backend.Server.Database.Run("DELETE FROM uploads; UPDATE players SET profile_version = profile_version - 1");
        Backend.Disturbance = null;
        Restore("laptop");
        Progress = "on the train";
        Quit();

        Continue("home", whileOff: rewind);
        // The version matches by construction but the content is the laptop's, so the game has to
        // ask instead of taking the copy for its own.
        Assert.True(Cloud.IsInConflict);
    }

    [Fact]
    public void A_game_that_is_killed_during_a_restore_downloads_its_copy_at_the_next_start()
    {
        NewGame("home");
        Progress = "at home";
        Link();
        SwitchOn("laptop");
        // Called only after SwitchOn, because KillAfter notes the data folder at once and must get
        // the laptop's.
        var rewind = KillAfter("GET");
        ClickOn("Restore");
        FillIn(Email, Password);
        WaitForScene();

        Continue("laptop", whileOff: rewind);
        Assert.Equal("at home", Progress);
    }

    [Fact]
    public void A_slot_that_was_moved_aside_when_the_game_was_killed_comes_back()
    {
        NewGame("home");
        Progress = "at home";
        var (slot, area) = (Slot, BaseCloudSaveData.GetDownloadedFileTemporaryFolder());

        // Builds by hand what a kill in the middle of a replacement leaves: the slot moved to
        // SaveBackup and its former path in SaveBackup.txt. The next start must move it back there
        // and remove the folder.
        Continue("home", whileOff: () =>
        {
            Directory.CreateDirectory(area);
            File.WriteAllText($"{area}/SaveBackup.txt", slot);
            Directory.Move(slot, $"{area}/SaveBackup");
        });
        Assert.Equal(("at home", slot, false), (Progress, Slot, Directory.Exists(area)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_file_that_cannot_be_read_is_replaced_by_its_backup(bool isLinked)
    {
        NewGame("home");
        if (isLinked)
            Link();
        Progress = "at home";
        var file = Assets.Load<CharacterNameSavedDataHolder>("Saves/RivalName").GetFullPath(Slot);
        Assert.True(Quit());

        // Only the record becomes unreadable. Its backup stays whole, so no account is needed for
        // the repair, and the linked case also checks that the repaired game uploads.
        Continue("home", whileOff: () => MakeUnreadable(file));
        Assert.Equal(("at home", "takamatsu_square"), (Progress, Scenes.Active.Name));
        Assert.Empty(Errors);
        Assert.True(Quit());
        if (isLinked)
        {
            Restore("laptop");
            Assert.Equal("at home", Progress);
        }
    }

    /// <summary>
    /// Reads the slot's file rather than the loaded value, so that a change on disk shows even
    /// before anything is loaded again.
    /// </summary>
    private static string? ProgressOnDisk() => Assets.Load<CharacterNameSavedDataHolder>("Saves/RivalName").ReadName(Slot, null);

    private static void Download()
    {
        ClickOn("Download");
        ClickOn("Replace");
    }

    /// <summary>Files of so many times the digit 1.</summary>
    private static byte[] Archive(params (string Name, int Length)[] files)
    {
        using var packed = new MemoryStream();
        // The block must end before ToArray: closing the archive writes its directory and flushes
        // the gzip stream. MemoryStream.ToArray still works after the stream has been closed.
        using (var zip = new ZipArchive(new GZipStream(packed, CompressionLevel.Fastest), ZipArchiveMode.Create))
            foreach (var (name, length) in files)
            {
                using var entry = zip.CreateEntry(name).Open();
                entry.Write(Encoding.ASCII.GetBytes(new string('1', length)));
            }

        return packed.ToArray();
    }

    /// <summary>Ends at home, with a newer copy in the cloud.</summary>
    private void UploadOnLaptop()
    {
        NewGame("home");
        Link();
        Restore("laptop");
        Progress = "on the train";
        Quit();
        var copy = CloudCopy;
        // Cut off, so that "home" neither downloads the laptop's copy at its start nor uploads its
        // own progress. The errors this causes are cleared below, and the last check proves that
        // the cloud copy is unchanged.
        Backend.Disturbance = ("*", Faults.CutOff);
        Continue("home");
        Progress = "at home";
        Backend.Disturbance = null;
        Errors.Clear();
        Assert.Equal(copy, CloudCopy);
    }

    /// <summary>
    /// Copies the device's files when the server has done the step and the game still waits for the answer. The returned action restores
    /// them, as if the game had been killed at that moment.
    /// </summary>
    private Action KillAfter(string step)
    {
        // Both paths are fixed now, since the returned action runs later, when another device may
        // have been in use.
        var (device, frozen) = (Files.DataFolder, Files.DataFolder + " killed");
        Backend.Disturbance = (step, Freeze);
        return () =>
        {
            Backend.Disturbance = null;
            // Directory.Move needs a free destination, so the files written since the copy have to
            // go first.
            Directory.Delete(device, recursive: true);
            Directory.Move(frozen, device);
        };

        Task Freeze(HttpContext context, RequestDelegate server)
        {
            // Copied before AnswerLost lets the server work. The game is waiting for the answer
            // either way, so the copy holds what it knew without it.
            FileUtils.CopyDirectoryContent(device, frozen, deleteDestinationDirectoryContent: true);
            // Copying gives folders new times, so the old ones are set again. For a device "/d",
            // the time of "/d/a" goes to "/d killed/a".
            foreach (var folder in Directory.GetDirectories(device, "*", SearchOption.AllDirectories))
                Directory.SetLastWriteTimeUtc(frozen + folder[device.Length..], Directory.GetLastWriteTimeUtc(folder));
            return Faults.AnswerLost(context, server);
        }
    }
}
