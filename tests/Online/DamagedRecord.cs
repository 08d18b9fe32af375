/*
 * Damages the file that holds the progress, usually along with its backup, while the device is
 * off, then starts the game and checks where the progress comes back from. PlayOnTwoDevices leaves
 * the same linked game on "home" and "laptop", and it or the test calls Remember to store the path
 * that Damage and Backup work on. PlayOffline adds progress that never reaches the cloud. The
 * laptop then mostly serves as witness: what it shows after Continue is what the cloud copy really
 * held.
 */
using PlayFabHelper;
using SaveSystem;

namespace Tests.OnlineTests;

/// <summary>A record that is missing or damaged on one device, together with its backup, stays in the cloud copy and on the other devices.</summary>
public sealed class DamagedRecord : OnlineTest
{
    /// <summary>The file that holds the progress at home.</summary>
    private string _record = "";

    /// <summary>
    /// Built from _record, so it is meaningful only after Remember: a record "slot/a.data" has its
    /// backup at "slot/", then SlotBackup.Folder, then "a.data".
    /// </summary>
    private string Backup => $"{Path.GetDirectoryName(_record)}/{SlotBackup.Folder}/{Path.GetFileName(_record)}";

    /// <summary>Progress in another file.</summary>
    private static string OtherProgress
    {
        get => Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").CharacterName;
        set => Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").ChangeName(value);
    }

    [Theory]
    [InlineData("emptied")]
    [InlineData("zeroed without a change of length or time")]
    [InlineData("damaged beside a lost backup")]
    [InlineData("unreadable")]
    [InlineData("missing")]
    public void Comes_back_from_the_cloud_copy_at_the_next_load(string damage)
    {
        PlayOnTwoDevices("played");

        Continue("home", whileOff: () => Damage(damage));
        Assert.Equal(("played", false), (Progress, Cloud.IsInConflict));
        Assert.Empty(Errors);
        // A change in another file gives Quit something new to upload. The laptop must then show
        // both values, which proves that the recovered record went up again and not the damaged
        // one.
        OtherProgress = "Haru";
        Assert.True(Quit());

        Continue("laptop");
        Assert.Equal(("played", "Haru"), (Progress, OtherProgress));
    }

    [Theory]
    [InlineData("no server", "emptied")]
    [InlineData("no server", "missing")]
    [InlineData("a broken download", "emptied")]
    [InlineData("online features are off", "emptied")]
    [InlineData("no server, and none has confirmed the last upload", "emptied")]
    public void Replaces_no_cloud_copy_unasked_when_that_was_out_of_reach(string reason, string damage)
    {
        PlayOnTwoDevices("played");
        // Here the server finishes the upload but its answer is lost, so the cloud holds a copy
        // that this device has never seen confirmed.
        if (reason.Contains("last upload", StringComparison.Ordinal))
        {
            Continue("home");
            OtherProgress = "Aki";
            Backend.Disturbance = ("FinalizeFileUploads", Faults.AnswerLost);
            Assert.False(Quit());
        }

        // SwitchOn stops before the game is loaded, which leaves room to set the switch and the
        // disturbance before Continue is clicked.
        SwitchOn("home", whileOff: () => Damage(damage));
        PlayFabOptions.Instance.PlayFabIsEnabled.Value = reason != "online features are off";
        // In the broken download only GET fails, so the game can still log in and list the files;
        // otherwise every request is cut off.
        Backend.Disturbance = (reason == "a broken download" ? "GET" : "*", Faults.CutOff);
        ClickOn("Continue");
        WaitForScene();
        Assert.Equal(("", true), (Progress, Cloud.HasCopy(Slot)));

        PlayFabOptions.Instance.PlayFabIsEnabled.Value = true;
        Backend.Disturbance = null;
        Stack.CloseAll();
        // New progress on top of the loss: if this were uploaded unasked, it would replace the
        // only whole copy of "played".
        OtherProgress = "Haru";
        Seconds(100);
        Assert.True(Cloud.IsInConflict);
        ClickOn("KeepCloud");
        ClickOn("Replace");
        WaitForScene();
        Assert.Equal("played", Progress);
        Assert.True(Quit());

        Continue("laptop");
        Assert.Equal("played", Progress);
    }

    /// <summary>The list of checksums names the records that must be there.</summary>
    [Theory]
    [InlineData("a zero byte in each name", " ", " \0")]
    [InlineData("another separator and other names", " ", "/x")]
    [InlineData("a lost line break", "\n", "")]
    public void Is_not_found_in_a_damaged_list_of_checksums(string damage, string whole, string damaged)
    {
        // The record itself stays whole here. Only the list beside the backup is changed, and
        // names garbled by that must not be taken for lost records.
        PlayOnTwoDevices("played");
        var list = $"{Path.GetDirectoryName(Backup)}/checksums";
        Continue("home", whileOff: () => File.WriteAllText(list, File.ReadAllText(list).Replace(whole, damaged, StringComparison.Ordinal)));
        Assert.Equal((damage, "played", false), (damage, Progress, Cloud.IsInConflict));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Comes_back_beside_newer_progress_which_the_player_may_keep()
    {
        PlayOnTwoDevices("played");
        PlayOffline(static () => OtherProgress = "Haru");

        // Now each side lacks something: the device has "Haru" but no "played", the cloud has
        // "played" but no "Haru". Hence the question, and KeepLocal must still fetch the missing
        // record, so that both values are there afterwards.
        Continue("home", whileOff: () => Damage("emptied"));
        Assert.True(Cloud.IsInConflict);
        ClickOn("KeepLocal");
        ClickOn("Replace");
        WaitForScene();
        Assert.Equal(("played", "Haru"), (Progress, OtherProgress));
        Assert.True(Quit());

        Continue("laptop");
        Assert.Equal(("played", "Haru"), (Progress, OtherProgress));
    }

    [Theory]
    [InlineData("emptied")]
    [InlineData("missing")]
    public void Begins_anew_without_a_question_if_the_cloud_copy_lacks_it_too(string damage)
    {
        // With null no progress is written before the upload, so the cloud copy has none to give
        // back, and what PlayOffline adds next is lost with the damaged files.
        PlayOnTwoDevices(progress: null);
        PlayOffline(static () => Progress = "never uploaded");

        Continue("home", whileOff: () => Damage(damage));
        Assert.Equal(("", false), (Progress, Cloud.IsInConflict));
        Assert.Empty(Errors);
        OtherProgress = "Haru";
        Assert.True(Quit());

        Backend.Requests.Clear();
        Continue("home");
        // The loss was settled at the previous start, so this one must not download the copy again
        // in search of the record.
        Assert.DoesNotContain("GET", Backend.Requests);
        Continue("laptop");
        Assert.Equal("Haru", OtherProgress);
    }

    [Fact]
    public void Comes_back_from_its_backup_if_that_is_whole()
    {
        PlayOnTwoDevices("played");
        PlayOffline(static () => Progress = "played on");

        Backend.Requests.Clear();
        // Only the record is emptied, not its backup. "played on" was never uploaded, so the
        // backup is the one place it can come from, and the absence of GET below confirms it.
        Continue("home", whileOff: () => File.WriteAllText(_record, ""));
        Assert.Equal(("played on", false), (Progress, Cloud.IsInConflict));
        Assert.DoesNotContain("GET", Backend.Requests);
        Assert.True(Quit());

        Continue("laptop");
        Assert.Equal("played on", Progress);
    }

    [Fact]
    public void Stays_as_it_is_in_a_game_without_an_account_and_raises_no_question_once_that_has_one()
    {
        NewGame("home");
        Progress = "played";
        Remember();
        Assert.True(Quit());
        Backend.Requests.Clear();

        Continue("home", whileOff: () => Damage("emptied"));
        // A length of 0 shows that loading neither rewrote nor removed the damaged file.
        Assert.Equal(("", 0L), (Progress, new FileInfo(_record).Length));
        Assert.Null(Cloud.ReadData(Slot));
        Assert.DoesNotContain("GetFiles", Backend.Requests);

        Link();
        Assert.True(Quit());
        Restore("laptop");
        Assert.True(Quit());
        // Each device in turn loads, changes something and uploads, so a loss that was still
        // treated as open would raise a conflict in one of the rounds.
        foreach (var device in (string[])["laptop", "home"])
        {
            Continue(device);
            OtherProgress = device;
            Assert.True(Quit());
            Assert.False(Cloud.IsInConflict);
        }
    }

    /// <summary>
    /// Needs a loaded game, because the path is made from the current Slot.
    /// </summary>
    private void Remember() => _record = Assets.Load<CharacterNameSavedDataHolder>("Saves/RivalName").GetFullPath(Slot);

    private void PlayOnTwoDevices(string? progress)
    {
        NewGame("home");
        Link();
        if (progress != null)
            Progress = progress;
        Remember();
        Assert.True(Quit());
        Restore("laptop");
        Assert.True(Quit());
    }

    private void PlayOffline(Action play)
    {
        Backend.Disturbance = ("*", Faults.CutOff);
        Continue("home");
        play();
        // Ends the session without Quit while the server is still cut off; with the disturbance
        // lifted earlier, the offline progress might reach the cloud.
        Engine.Reset();
        Backend.Disturbance = null;
    }

    /// <summary>
    /// Expects _record to be set. Files that don't exist are skipped, so a deleted backup isn't
    /// created again as an empty or zeroed file.
    /// </summary>
    private void Damage(string damage)
    {
        if (damage == "damaged beside a lost backup")
            File.Delete(Backup);
        foreach (var file in new[] { _record, Backup }.Where(File.Exists))
        {
            if (damage is "unreadable" or "missing")
            {
                if (damage == "unreadable")
                    MakeUnreadable(file);
                else
                    File.Delete(file);
                continue;
            }

            // Read before the write, which changes both. A file of 40 bytes becomes 0 bytes if
            // "emptied" and 40 zero bytes if zeroed.
            var (length, written) = (new FileInfo(file).Length, File.GetLastWriteTimeUtc(file));
            File.WriteAllBytes(file, new byte[damage == "emptied" ? 0 : length]);
            // With its old time and length the zeroed file looks untouched, so only its content
            // can give the damage away.
            if (damage.StartsWith("zeroed", StringComparison.Ordinal))
                File.SetLastWriteTimeUtc(file, written);
        }
    }
}
