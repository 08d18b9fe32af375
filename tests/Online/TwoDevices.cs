/*
 * Plays one account on two devices, "home" and "laptop", and checks that saves in the cloud lose
 * no progress and that the player is asked just when both sides have some. NewGame, Restore and
 * Continue switch to the device they name, and Progress is a text that travels with its save.
 * Putting an older CloudCopy back on the server, and the newer one again later, imitates a device
 * that was switched on before the other had uploaded. Quit tells whether the game could leave at
 * once, and tests assert it where the next device depends on the upload. PlayOnBoth prepares a
 * conflict, and Do performs deeds that count as no progress.
 */
using PlayFabHelper;
using SaveSystem;
using SceneTools;
using Tools;

namespace Tests.OnlineTests;

public sealed class TwoDevices : OnlineTest
{
    [Fact]
    public void Taking_turns_and_starting_again_never_shows_a_conflict()
    {
        NewGame("home");
        Link();
        Progress = "turn 0";
        Assert.True(Quit());
        Restore("laptop");
        Assert.Equal(("turn 0", "takamatsu_square", Email), (Progress, Scenes.Active.Name, Credentials.Email));
        Assert.True(Quit());

        // Covers changing devices as well as starting the same one ten times in a row. Turn n
        // expects the text that turn n - 1 wrote, and turn 0 the one written before the loop, so a
        // lost upload shows at the very next turn.
        string[] turns = ["home", "laptop", "home", .. Enumerable.Repeat("laptop", 10), "home"];
        foreach (var (turn, device) in turns.Index())
        {
            Continue(device);
            Assert.Equal(($"turn {turn}", false), (Progress, Cloud.IsInConflict));
            Assert.Empty(Errors);
            Progress = $"turn {turn + 1}";
            Assert.True(Quit());
        }
    }

    [Theory]
    [InlineData("closes the window")]
    [InlineData("quits")]
    [InlineData("begins another game")]
    public void What_runs_when_the_player_leaves_reaches_the_other_device(string leaves)
    {
        NewGame("home");
        Link();
        // The review is still open when the player leaves, so its six answers reach the cloud
        // through what runs on leaving.
        BeginReview(answers: 6);

        switch (leaves)
        {
            case "closes the window":
                // True holds the window open, which gives the upload time to finish. The game then
                // quits by itself within the seconds below.
                Assert.True(App.DelaysClosing!());
                break;
            case "quits":
                Utils.NotifyExitGame();
                break;
            default:
                SaveManager.Instance.StartNewGame();
                break;
        }

        Seconds(12);
        // Beginning another game uploads the old one too, but the program goes on running.
        Assert.Equal(leaves != "begins another game", App.IsQuitting);
        Restore("laptop");
        Assert.Equal(6, ReviewedWords);
    }

    [Theory]
    [InlineData(true, "KeepLocal", "at home")]
    [InlineData(true, "KeepCloud", "on the train")]
    [InlineData(false, "KeepLocal", "at home")]
    [InlineData(false, "KeepCloud", "on the train")]
    public void Progress_on_both_is_replaced_only_by_the_players_choice(bool isAtStart, string choice, string kept)
    {
        PlayOnBoth();
        if (isAtStart)
            Continue("home");
        else
        {
            Continue("home");
            // "Later" at the start lets the game load with the home progress. The question then
            // returns on quitting, which is why Quit is false below and the same screen is tested
            // in both cases.
            ClickOn("Later");
            WaitForScene();
            Assert.Equal("at home", Progress);
            // Long enough to show that the postponed question doesn't come back in the middle of
            // the game.
            Seconds(10);
            Assert.False(Cloud.IsInConflict);
            Assert.False(Quit());
        }

        var conflict = Cloud.CurrentConflict!;
        Assert.EndsWith("CloudConflict", OpenScreens, StringComparison.Ordinal);
        Assert.Contains(conflict.LocalFile.LastEdited.ToString("G", Culture.Device), Shown, StringComparison.Ordinal);
        Assert.Contains(conflict.CloudFile.LastUploaded.ToString("G", Culture.Device), Shown, StringComparison.Ordinal);
        // The home side comes first and the cloud side second. PlayOnBoth puts the laptop in the
        // plane cabin so that the two places differ. The label goes on after a comma, so the part
        // before it is compared.
        Assert.Equal([PlaceOf("takamatsu_square"), PlaceOf("plane_cabin")], Scenes.FindAll<CloudConflictGameInfoText>().Select(static text => text.Get<Label>()!.Text.Split(',')[0]));
        // Neither Escape nor closing all screens may dismiss the question, since that would leave
        // it without an answer.
        Tap(Key.Escape);
        Stack.CloseAll();
        Seconds(0.5);
        Assert.Equal("CloudConflict", OpenScreens);

        // Read before the choice, so that the expected time comes from the downloaded copy itself
        // and not from what replacing leaves behind.
        var cloudTime = Assets.Load<GameDurationSavedDataHolder>("Saves/GameDuration").ReadDuration(conflict.CloudFilesTemporaryLocalFolder);
        ClickOn(choice);
        ClickOn("Replace");
        if (choice == "KeepCloud")
            Assert.Equal(cloudTime, Assets.Load<GameDurationSavedDataHolder>("Saves/GameDuration").ReadDuration(conflict.LocalFile.SaveFolder));
        // At the start the choice leads into the game, which then has to be quit. When the
        // question came from quitting, the choice itself completes it, so there is no second Quit.
        if (isAtStart)
        {
            WaitForScene();
            Assert.Equal((kept, false), (Progress, OpenScreens.Contains("CloudConflict", StringComparison.Ordinal)));
            Assert.True(Quit());
        }

        Assert.True(App.IsQuitting);

        Continue("laptop");
        Assert.Equal(kept, Progress);

        static string PlaceOf(string scene) => Assets.Load<LocationDataList>("Story/Locations")
            .GetLocationFromSceneTag(Assets.Load<SceneReferenceHolder>($"Travel/{scene}").Tag)!.GetLocationName(allowSuffix: true);
    }

    [Fact]
    public void The_game_can_be_left_without_deciding_and_asks_again_at_the_next_start()
    {
        PlayOnBoth();
        Continue("home");
        ClickOn("Later");
        WaitForScene();
        Assert.False(Quit());
        // The second "Later", given while quitting, lets the game end. The conflict isn't settled
        // by it, as the next start shows.
        ClickOn("Later");
        Assert.True(App.IsQuitting);

        Continue("home");
        Assert.True(Cloud.IsInConflict);
    }

    [Theory]
    [InlineData("KeepLocal", "played on")]
    [InlineData("KeepCloud", "played")]
    public void A_server_that_was_set_back_to_an_older_copy_takes_no_progress_unasked(string choice, string kept)
    {
        NewGame("home");
        Link();
        Progress = "played";
        Assert.True(Quit());
        // Taken between the two uploads of the home device, so that the files and the version
        // number can be set back together, as a restored backup of the server would do.
        var (copy, version) = (CloudCopy, Backend.Server.Database.Value<long>("SELECT profile_version FROM players"));
        Continue("home");
        Progress = "played on";
        Assert.True(Quit());
        // The laptop now holds "played on" as well, so the last assertion can tell which devices
        // are ahead of the old copy.
        Restore("laptop");
        Assert.True(Quit());

        CloudCopy = copy;
        Backend.Server.Database.Run("UPDATE players SET profile_version = $1", version);
        // The home device has already uploaded "played on" and played nothing since. It has to ask
        // all the same, because taking the cloud copy would lose that progress.
        Continue("home");
        Assert.True(Cloud.IsInConflict);
        ClickOn(choice);
        ClickOn("Replace");
        WaitForScene();
        Assert.Equal(kept, Progress);
        Assert.True(Quit());

        Continue("laptop");
        // After KeepCloud the server stays at "played" while the laptop has "played on", so the
        // laptop has to ask too. After KeepLocal the server has what the laptop has, and there is
        // nothing to ask.
        Assert.Equal(choice == "KeepCloud", Cloud.IsInConflict);
    }

    [Fact]
    public void An_undecided_conflict_stays_when_the_other_device_plays_on()
    {
        PlayOnBoth();
        Continue("home");
        Assert.True(Cloud.IsInConflict);

        // Leaves the question on the home device unanswered. A newer upload from the laptop must
        // not make the home device forget its own progress and simply take the cloud copy.
        Continue("laptop");
        Progress = "further";
        Assert.True(Quit());
        Continue("home");

        Assert.True(Cloud.IsInConflict);
    }

    [Theory]
    [InlineData("a few steps")]
    [InlineData("a walk through a door")]
    [InlineData("a lesson that was only opened")]
    [InlineData("files of other programs")]
    public void A_device_on_which_nothing_was_reached_neither_asks_nor_uploads(string deed)
    {
        NewGame("home");
        Link();
        Restore("laptop");
        Assert.True(Quit());
        var before = CloudCopy;
        Continue("home");
        Progress = "played";
        Assert.True(Quit());
        var after = CloudCopy;

        // The laptop was switched on first.
        CloudCopy = before;
        // The laptop starts while the server shows the old copy, so it finds nothing newer. The
        // home progress appears after that, behind its back.
        Continue("laptop");
        CloudCopy = after;
        Do(deed);
        // Gives the regular upload time to run, which must not replace the newer copy with the
        // deed.
        Seconds(60);
        Assert.True(Quit());
        Assert.Equal(after, CloudCopy);

        Continue("laptop");
        Assert.Equal("played", Progress);
        // By now the laptop has taken over the newer copy. Ten quiet seconds and a quit must not
        // ask the server for the files again.
        Backend.Requests.Clear();
        Seconds(10);
        Assert.True(Quit());
        Assert.DoesNotContain("GetFiles", Backend.Requests);
    }

    [Theory]
    [InlineData("a review goes on elsewhere")]
    [InlineData("the other clock is ahead")]
    public void What_only_loading_changes_is_no_progress(string cause)
    {
        NewGame("home");
        Link();
        BeginReview(answers: 3);
        if (cause == "the other clock is ahead")
        {
            // Saves made from here on carry times that lie in the future for a device with the
            // right clock.
            Time.Calendar = new FastClock();
            Stack.CloseAll();
        }

        // Long enough for the regular upload, so that the earlier copy contains the three answers.
        Seconds(40);
        var earlier = CloudCopy;
        Progress = "played on";
        Assert.True(Quit());
        var later = CloudCopy;

        CloudCopy = earlier;
        Restore("laptop");
        Assert.Equal(("", 3), (Progress, ReviewedWords));
        // The laptop has done nothing but load the earlier copy. If the changes made by loading
        // counted as progress, it would now ask or overwrite the later copy.
        CloudCopy = later;
        Seconds(40);
        Assert.True(Quit());
        Assert.Equal(later, CloudCopy);
    }

    [Theory]
    [InlineData("a few steps", false)]
    [InlineData("a few steps", true)]
    [InlineData("a walk through a door", false)]
    public void A_walk_on_another_device_stops_no_progress(string walk, bool isKilled)
    {
        NewGame("home");
        Link();
        Assert.True(Quit());
        var before = CloudCopy;
        Restore("laptop");
        Do(walk);
        Assert.True(Quit());
        var after = CloudCopy;
        // With nothing newer in the cloud, the walk is uploaded. The rest of the test needs this,
        // since otherwise the home device would meet no foreign copy.
        Assert.NotEqual(before, after);

        // The home device was switched on first.
        CloudCopy = before;
        Continue("home");
        Progress = "played";
        if (isKilled)
            Engine.Reset();
        CloudCopy = after;
        if (isKilled)
            Continue("home");
        // Quit succeeds without a question, although the cloud copy changed since the home device
        // first started: a walk may be replaced by real progress.
        Assert.True(Quit());
        Continue("laptop");
        Assert.Equal("played", Progress);
    }

    [Fact]
    public void The_cloud_copy_that_the_player_chooses_during_a_review_stays_as_it_is()
    {
        NewGame("home");
        Link();
        Assert.True(Quit());
        var before = CloudCopy;
        Restore("laptop");
        Progress = "on the train";
        Assert.True(Quit());
        var after = CloudCopy;

        CloudCopy = before;
        Continue("home");
        // Gives the home device progress of its own after the start, so the copy that turns up
        // next is a conflict and not a plain update.
        BeginReview(answers: 3);
        CloudCopy = after;
        Seconds(40);
        ClickOn("KeepCloud");
        ClickOn("Replace");
        WaitForScene();
        // The open review has to be gone along with its three answers. If it went on, it would
        // save them into the chosen files and the quit below would upload them.
        Assert.Equal(("on the train", 0, ""), (Progress, ReviewedWords, OpenScreens));
        Assert.True(Quit());
        Assert.Equal(after, CloudCopy);
    }

    [Fact]
    public void The_time_of_a_battle_stands_still_while_the_player_chooses()
    {
        PlayOnBoth();
        Continue("home");
        // Postpones the question, so that the upload requested during the battle brings it up
        // again.
        ClickOn("Later");
        WaitForScene();
        LearnWords(8);
        BattleManager.Instance.StartBattle(Assets.Load<BattleData>("Story/Battles/rival1"));
        Seconds(6);
        BattleManager.Instance.Get<BattleDataContainer>()!.StartTest();
        var time = BattleManager.Instance.Get<BattleTimer>()!.TimeLeftPrc;
        Seconds(2);

        Cloud.UploadToTheCloud(force: false).Subscribe();
        Seconds(1);
        Assert.True(Cloud.IsInConflict);
        var left = time.Value;
        Seconds(10);
        // Exact equality is meant: not even one frame of battle time may pass while the question
        // is open.
        Assert.Equal(left, time.Value);

        ClickOn("Later");
        Seconds(5);
        // After "Later" the time runs on. The margins demand that some of it has passed and that
        // some is left, so the battle continued and didn't end.
        Assert.InRange(time.Value, 0.01f, left - 0.01f);
    }

    [Theory]
    [InlineData("battle")]
    [InlineData("lesson")]
    [InlineData("minigame")]
    public void Progress_of_a_game_that_was_killed_is_not_replaced_unasked(string progress)
    {
        NewGame("home");
        Link();
        // Brings both devices level with the cloud, so the progress made next on the home device
        // is the sole difference.
        Restore("laptop");
        Assert.True(Quit());
        Continue("home");
        if (progress == "battle")
            Assets.Load<BattleSavedDataHolder>("Saves/Battles").SaveBattleScore(Assets.Load<BattleDataList>("Story/Battles").Value[0].Key, 900, save: true);
        else if (progress == "minigame")
            Assets.Load<Minigames.MinigameSavedDataHolder>("Saves/Minigames").SaveScoreIfBest("zephrin", 900);
        else
        {
            var (lesson, run) = (Assets.Load<LessonData>("Lessons/p1g1"), LessonManager.Instance.Get<LessonDataContainer>()!);
            LessonManager.Instance.StartLesson(lesson);
            run.StartLesson();
            // Finishes just the first exercise. That is already progress, unlike a lesson that was
            // merely opened.
            run.ExerciceSequence!.Exercices[0].AutoFinish();
            Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").SaveLessonProgress(lesson, run.ExerciceSequence);
        }

        // Stops the game before it can upload, so the progress is in the home files alone and the
        // next start has to recognize it there.
        Engine.Reset();

        Continue("laptop");
        Progress = "on the train";
        Assert.True(Quit());
        Continue("home");
        Assert.True(Cloud.IsInConflict);
    }

    [Fact]
    public void Progress_is_uploaded_once_it_has_settled()
    {
        NewGame("home");
        Link();
        Continue("home");
        // Gets past the time after the start, so that the counts begin from rest. The three
        // seconds that follow show that nothing is sent without new progress.
        Seconds(32);
        Backend.Requests.Clear();
        Seconds(3);
        Assert.DoesNotContain("PUT", Backend.Requests);

        Progress = "further";
        foreach (var battle in Assets.Load<BattleDataList>("Story/Battles").Value.Take(2))
        {
            Assets.Load<BattleSavedDataHolder>("Saves/Battles").SaveBattleScore(battle.Key, 900, save: true);
            // Each save starts the wait anew: after two saves and 2.8 seconds nothing has been
            // sent, and one upload within the next three seconds carries both.
            Seconds(1.4);
        }

        Assert.DoesNotContain("PUT", Backend.Requests);
        Seconds(3);
        Assert.Single(Backend.Requests, "PUT");

        // A review saves each answer, which needs no upload each.
        for (var answers = 0; answers < 4; answers++)
        {
            Progress = $"answer {answers}";
            Seconds(5);
        }

        Assert.Single(Backend.Requests, "PUT");
        Seconds(15);
        Assert.Equal(2, Backend.Requests.Count(static step => step == "PUT"));
        Restore("laptop");
        Assert.Equal("answer 3", Progress);
    }

    [Fact]
    public void A_refused_upload_is_repeated_after_ever_longer_pauses_until_one_succeeds()
    {
        NewGame("home");
        Link();
        Continue("home");
        Seconds(32);
        Backend.Disturbance = ("PUT", Faults.CutOff);
        Backend.Requests.Clear();
        Progress = "refused";
        // The waits add up: one attempt after 20 seconds, two after 80, three after 200 and four
        // after 440. The seconds stand on both sides of the comparison so that a failure names its
        // step.
        foreach (var (seconds, attempts) in new[] { (20, 1), (60, 2), (120, 3), (240, 4) })
        {
            Seconds(seconds);
            Assert.Equal((seconds, attempts), (seconds, Backend.Requests.Count(static step => step == "PUT")));
        }

        // Leaving doesn't wait.
        Assert.False(Quit());
        Backend.Disturbance = null;
        ClickOn(GameText.Parse("ExitGame/Stay"));
        WaitForScene();
        Assert.True(Await(Cloud.UploadToTheCloud(force: false))!.Success);
        Backend.Requests.Clear();
        Progress = "further";
        // One success ends the long pauses: new progress is uploaded within the usual 35 seconds
        // again.
        Seconds(35);
        Assert.Single(Backend.Requests, "PUT");
    }

    [Fact]
    public void Progress_that_settles_during_an_upload_is_uploaded_after_it()
    {
        NewGame("home");
        Link();
        Continue("home");
        Seconds(32);
        Assets.Load<BattleSavedDataHolder>("Saves/Battles").SaveBattleScore("rival1", 900, save: true);
        Seconds(1.45);

        Cloud.UploadToTheCloud(force: false).OnOutcome(static _ => { });
        // Two frames let the upload pack its files, so the progress set next isn't in them.
        // IsTransferring then proves that this upload was still under way when it was saved.
        Frames(2);
        Progress = "after the packing";
        Frames(2);
        Assert.True(Cloud.IsTransferring.Value);
        Seconds(3);

        // There is no Quit before this, so the text can reach the laptop just through a second
        // upload that started by itself.
        Restore("laptop");
        Assert.Equal("after the packing", Progress);
    }

    [Fact]
    public void Restoring_beside_another_game_touches_only_the_new_slot_and_a_failure_leaves_nothing()
    {
        NewGame("home");
        Progress = "mine";
        Link();
        NewGame("laptop");
        Progress = "my sister's";
        // Remembers the slot and player of the sister's game, which a failed restore has to leave
        // in use.
        var (slot, player) = (Slot, Await(PlayFabManager.Instance.Login())!.PlayFabId);

        Backend.Disturbance = ("GET", Faults.CutOff);
        OpenOnlineOptions();
        ClickOn("Restore");
        FillIn(Email, Password);
        WaitForScene();
        Assert.Single(Errors);
        // The slot begun for the restore has to be removed again, and the login has to return to
        // the earlier player, or the sister's game would go on under the wrong account.
        Assert.Equal([slot], SaveManager.Instance.GetSaveFilesPaths());
        Assert.Equal((slot, player), (Credentials.GetCurrentSaveDirectory(), Await(PlayFabManager.Instance.Login())!.PlayFabId));

        Backend.Disturbance = null;
        ClickOn("OK");
        // The form still holds the address and password after the error, so sending it again is
        // enough.
        ClickOn("Send");
        WaitForScene();
        Assert.Equal(("mine", 2), (Progress, SaveManager.Instance.GetSaveSlotNumber()));
        // The sister's slot must not be tied to the restored account, or her progress would be
        // uploaded into it.
        Assert.Null(Cloud.ReadData(slot));

        Assets.Load<UIFlow.UIScreen>("Screens/LoadGame").Open();
        Seconds(0.5);
        Assert.Single(Shown.Split('\n'), "yuk***o@example.org");

        // The account is on the device now, so a second restore only loads its slot.
        Backend.Requests.Clear();
        OpenOnlineOptions();
        ClickOn("Restore");
        FillIn(Email, Password);
        WaitForScene();
        Assert.Equal(("mine", 2), (Progress, SaveManager.Instance.GetSaveSlotNumber()));
        // No GET means that no file was downloaded. The number of slots stays at two as well.
        Assert.DoesNotContain("GET", Backend.Requests);
    }

    /// <summary>Does something that brings the player no further.</summary>
    private static void Do(string deed)
    {
        switch (deed)
        {
            case "a few steps":
                var place = Scenes.FindTagged("Player")!.Transform.Position;
                Hold(Key.Left);
                Seconds(2);
                Release(Key.Left);
                // Makes sure that the player really moved. Otherwise the test would pass without
                // any deed.
                Assert.NotEqual(place, Scenes.FindTagged("Player")!.Transform.Position);
                break;
            case "a walk through a door":
                Scenes.FindAll<SceneTeleporter>().First(static door => door.Object.Parent?.Name == "arcade").Trigger();
                WaitForScene();
                Assert.Equal("takamatsu_arcade", Scenes.Active.Name);
                break;
            case "a lesson that was only opened":
                LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p1g1"));
                Seconds(2);
                Assets.Load<UIFlow.UIScreen>("Screens/Lesson").Close();
                Seconds(1);
                // Opening the lesson does change the save, so a plain comparison of files would
                // take it for progress.
                Assert.True(Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").IsLessonStarted("p1g1"));
                break;
            default:
                // Puts files into the slot that aren't saves of the game: one of the system and a
                // half-written one. Neither may count as a change.
                File.WriteAllText($"{Slot}/.DS_Store", "icons");
                File.WriteAllText($"{Slot}/quests.data.new", "half of them");
                break;
        }
    }

    /// <summary>The home device plays first, and offline, so its files are older than the laptop's upload.</summary>
    private void PlayOnBoth()
    {
        NewGame("home");
        Link();
        Progress = "at home";
        // The attempt to upload while offline shows that "at home" stays on the device. The switch
        // has to be on again before the laptop restores, which needs the server.
        PlayFabOptions.Instance.PlayFabIsEnabled.Value = false;
        Assert.Equal(CloudSaveUploadStatus.OnlineFeatureDisabled, Await(Cloud.UploadToTheCloud(force: false))!.Status);
        PlayFabOptions.Instance.PlayFabIsEnabled.Value = true;

        Restore("laptop");
        Progress = "on the train";
        // Moves the laptop's save to another place, so that the conflict screen shows two
        // different locations.
        Assets.Load<SceneTagSaveData>("Travel/CurrentScene").UpdateSceneTag(Assets.Load<SceneReferenceHolder>("Travel/plane_cabin").Tag, save: true);
        Assert.True(Quit());
    }

    /// <summary>Ten minutes ahead.</summary>
    private sealed class FastClock : TimeProvider
    {
        /// <summary>
        /// A fixed zone keeps local times independent of the machine that runs the test.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => System.GetUtcNow().AddMinutes(10);
    }
}
