/*
 * Follows an account from the first link through login, restore and lost password to its deletion,
 * and checks what the player reads and what the server receives. Tests either use the forms as a
 * player would, by mouse, keys or gamepad, or call PlayFabManager directly where the order of
 * requests matters. Backend.Requests records what was sent and is cleared just before the part
 * under test, while Backend.Disturbance replaces or breaks single answers. Several tests also
 * query the server's database, because the game's own view could hide a wrong write.
 */
using PlayFabHelper;
using SaveSystem;
using Tools;

namespace Tests.OnlineTests;

public sealed class KeepingAnAccount : OnlineTest
{
    private static PlayFabManager Manager => PlayFabManager.Instance;

    [Fact]
    public void Nothing_is_sent_without_settings_or_with_the_switches_off()
    {
        NewGame("home", isConnected: false);
        Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").ChangeName("Yuki");
        OpenOnlineOptions();
        Assert.Contains("not connected to a server", Shown, StringComparison.Ordinal);
        // Switched off while there is no server, so the connected start below already finds the
        // features off.
        ClickOn("OnlineFeatures");

        Continue("home");
        OpenOnlineOptions();
        Assert.Contains("You play offline", Shown, StringComparison.Ordinal);
        // With the features off, even a direct call ends with null instead of an error or a
        // request.
        Assert.Null(Await(Manager.GetAccountInfo()));
        Seconds(15);
        // The analytics request has a switch of its own, which is why it remains until that one is
        // turned off too.
        Assert.Equal(["collect"], Backend.Requests.Distinct());

        ClickOn(GameText.Parse("OptionMenu/Analytics"));
        Backend.Requests.Clear();
        Continue("home");
        Seconds(15);
        Assert.Empty(Backend.Requests);

        OpenOnlineOptions();
        ClickOn("OnlineFeatures");
        Continue("home");
        // The name was chosen before any server was known, so it has to be kept as unsent and
        // delivered at the first start that may send it.
        Assert.Equal("Yuki", Backend.Server.Database.Value<string>("SELECT display_name FROM players"));
        Assert.False(Assets.Load<PlayFabDisplayNameSaveDataHolder>("Saves/DisplayName").IsDirty);
    }

    /// <summary>
    /// "letters" has 7 characters but no sign, so it fails for the sign alone, while "other!" is
    /// just long enough with 6. The address in capitals is refused as taken, so case makes no
    /// difference.
    /// </summary>
    [Theory]
    [InlineData("Link", "yukiko@example", "other!", "This e-mail address is incomplete.")]
    [InlineData("Link", "other@example.org", "letters", "At least 6 characters, with a sign")]
    [InlineData("Link", "YUKIKO@example.org", "other!", "Another game is linked to this address.")]
    [InlineData("Restore", Email, "wrong password", "The address or the password is wrong.")]
    [InlineData("Restore", "other@example.org", Password, "No game is linked to this address.")]
    public void A_form_tells_what_is_wrong_beside_its_field(string form, string email, string password, string told)
    {
        // Gives the address to another player directly on the server, so that it is taken before
        // this game tries it.
        Backend.Call("/Client/AddUsernamePassword", new { Email, Password, Username = "yukiko" }, Backend.LogIn("yukiko"));
        NewGame("home");
        OpenOnlineOptions();
        ClickOn(form);
        FillIn(email, password);

        Assert.Contains(told, Shown, StringComparison.Ordinal);
        // A refused form is the player's matter: it is told beside the field and must not appear
        // among the errors.
        Assert.Equal((0, 1, false), (Errors.Count, SaveManager.Instance.GetSaveSlotNumber(), Credentials.IsEmailLinked()));
    }

    [Theory]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    public void An_address_is_linked_with_one_device_alone(string device)
    {
        NewGame("home");
        var hands = HandsWith(device);
        OpenOnlineOptions();
        hands.Press(Widget("Link"));
        // Nothing moves the focus between the two texts, so confirming the address must lead to
        // the password by itself, and confirming that must send the form.
        foreach (var text in (string[])[Email, Password])
        {
            Seconds(1);
            if (device == "keyboard")
                hands.Write(text);
            else
            {
                // A gamepad can't type, so the text goes through the on-screen keyboard, whose
                // validate key takes the place of Enter.
                InputSystemTools.OnScreenVirtualKeyboard.Instance.ReplaceInput(text);
                hands.Press(Scenes.Find<InputSystemTools.KeyboardValidateKey>()!.Button);
            }
        }

        Seconds(1);
        Assert.Equal((Email, "Options"), (Credentials.Email, OpenScreens));
    }

    [Fact]
    public void Enter_stays_where_something_must_still_be_written()
    {
        NewGame("home");
        OpenOnlineOptions();
        ClickOn("Link");
        // Enter on an empty address stays there, and the address leads on to the password.
        // "letter" has 6 characters but no sign, so Enter stays again. "e." is added to it, and
        // "lettere." is accepted.
        foreach (var text in (string[])["", Email, "letter", "e."])
        {
            Type(text);
            Tap(Key.Enter);
            Seconds(0.5);
        }

        Assert.Equal((Email, "Options"), (Credentials.Email, OpenScreens));
    }

    /// <summary>
    /// The last value is the index of the field at fault: 0 for the address, 1 for the password.
    /// The focus must return there with the old text ready to be replaced.
    /// </summary>
    [Theory]
    [InlineData("Restore", Email, "wrong password", 1)]
    [InlineData("Restore", "other@example.org", Password, 0)]
    [InlineData("Link", Email, Password, 0)]
    [InlineData("Forgotten", "other@example.org", null, 0)]
    public void After_a_refused_form_what_is_typed_replaces_what_was_wrong(string form, string email, string? password, int wrong)
    {
        Backend.Call("/Client/AddUsernamePassword", new { Email, Password, Username = "yukiko" }, Backend.LogIn("yukiko"));
        NewGame("home");
        foreach (var withMouse in (bool[])[false, true])
        {
            OpenOnlineOptions();
            ClickOn(form == "Link" ? "Link" : "Restore");
            if (form == "Forgotten")
                ClickOn("Forgotten");
            Seconds(0.5);
            var fields = Scenes.FindAll<TextField>().Where(static field => field.IsInteractable && Focus.Reaches(field)).ToArray();
            // Starts with an empty address, so that the typed one can't mix with text already in
            // the field.
            fields[0].Text = "";
            FillInByKeys(withMouse);
            Seconds(1);

            // The first letter replaces the refused text and the second must be added to it, hence
            // "ae" and not "e".
            Type("a");
            Type("e");
            Assert.Equal("ae", fields[wrong].Text);
            Stack.CloseAll();
            Seconds(0.5);
        }

        void FillInByKeys(bool sendsWithMouse)
        {
            Type(email);
            // In the form with the address alone Enter would send it at once, so the round with
            // the mouse leaves the field by Tab and clicks Send. Where a password follows, Enter
            // only leads on to it.
            Tap(password == null && sendsWithMouse ? Key.Tab : Key.Enter);
            if (password != null)
            {
                Seconds(0.5);
                Type(password);
                if (!sendsWithMouse)
                    Tap(Key.Enter);
            }

            if (sendsWithMouse)
                ClickOn("Send");
        }
    }

    [Fact]
    public void Who_mistyped_the_password_types_it_again_and_goes_on()
    {
        NewGame("home");
        Progress = "played";
        Link();
        Assert.True(Quit());
        SwitchOn("laptop");
        ClickOn("Restore");
        foreach (var text in (string[])[Email, "wrong password", Password])
        {
            Type(text);
            // One press more than needed sends the same again.
            Tap(Key.Enter);
            Seconds(1);
            Tap(Key.Enter);
            Seconds(1);
        }

        WaitForScene();
        Assert.Equal("played", Progress);
    }

    [Fact]
    public void While_a_form_is_sent_keys_stay_at_its_button()
    {
        NewGame("home");
        OpenOnlineOptions();
        ClickOn("Restore");
        Type(Email);
        Tap(Key.Enter);
        Type(Password);
        // Set only now, when both fields are filled, so that the form is caught in the middle of
        // sending.
        MainThread.WorksInline = false;
        Backend.Disturbance = ("*", Faults.Hang);
        Tap(Key.Enter);
        for (var waited = 0; waited < 3; waited++)
        {
            Seconds(1);
            Tap(Key.Enter);
            Assert.Equal(("RestoreGame", "Send"), (OpenScreens.Split(' ')[^1], Focus.Selected?.Name));
        }
    }

    [Fact]
    public void A_link_whose_answer_was_lost_is_completed_by_the_next_attempt()
    {
        NewGame("home");
        // The server links the account but the game doesn't learn of it. The second attempt meets
        // an address that is already taken, by this very player, and must count that as success.
        Backend.Disturbance = ("AddUsernamePassword", Faults.AnswerLost);
        Link();
        Assert.Equal((300, false), (Assert.Single(Errors).Code, Credentials.IsEmailLinked()));

        Backend.Disturbance = null;
        Link();
        Assert.True(Credentials.IsEmailLinked());
        // Completing the link must also bring the first upload, which the lost answer had
        // prevented.
        Assert.Contains("PUT", Backend.Requests);
    }

    [Fact]
    public void A_lost_password_can_be_asked_for_on_a_device_without_a_game()
    {
        SwitchOn("laptop");
        ClickOn("Restore");
        ClickOn("Forgotten");
        FillIn(Email);
        Assert.Contains("No game is linked to this address.", Shown, StringComparison.Ordinal);

        // Stands in for the refusal just seen, so that the good outcome can be shown without an
        // account.
        Backend.Disturbance = ("SendAccountRecoveryEmail", Faults.Answer("""{"code":200,"status":"OK","data":{}}"""));
        ClickOn("Send");
        Assert.Contains("The e-mail is on its way.", Shown, StringComparison.Ordinal);
        Assert.Equal("RestoreGame", OpenScreens);
    }

    [Fact]
    public void An_expired_ticket_leads_to_one_new_login_and_one_repeat()
    {
        NewGame("home");
        // Moves the server's clock 25 hours on, past the life of the ticket, while the game still
        // believes that it is logged in.
        Backend.Clock.Shift = TimeSpan.FromHours(25);
        Backend.Requests.Clear();
        Assert.NotNull(Await(Manager.SetDisplayName("Yuki")));
        Assert.Equal(["UpdateUserTitleDisplayName", "LoginWithCustomID", "UpdateUserTitleDisplayName"], Backend.Requests);

        // Without its header the request is refused even after a new login. The game must then
        // give up: one call, one login, one repeat, which makes the three requests counted below.
        Backend.Disturbance = ("GetAccountInfo", (context, server) =>
        {
            context.Request.Headers.Remove("X-Authorization");
            return server(context);
        }
        );
        Backend.Requests.Clear();
        Assert.EndsWith(" - Code 1074", Assert.Throws<PlayFabCustomError>(() => Await(Manager.GetAccountInfo())).Message, StringComparison.Ordinal);
        Assert.Equal(3, Backend.Requests.Count);
    }

    [Fact]
    public void A_running_login_passes_neither_for_another_slot_nor_for_a_password()
    {
        NewGame("home");
        Link();

        Manager.Logout();
        // Left running on purpose: the login with a password that follows must be judged by its
        // own answer, not by the success of this one.
        Manager.Login().OnOutcome(static _ => { });
        var wrong = Assert.Throws<PlayFabCustomError>(() => Await(Manager.LoginWithEmail(Email, "wrong password")));
        Assert.Equal((PlayFabErrorCode.InvalidEmailOrPassword, false), (wrong.PlayFabError.Error, Manager.IsLoggedIn));

        Exception? failure = null;
        Manager.SetDisplayName("first slot").OnOutcome(static _ => { }, failed => failure = failed);
        // The slot changes while the name is still waiting for its login. The call must fail,
        // since going on would write the first slot's name into some account, and the query below
        // finds none.
        Manager.SetCustomId("second slot");
        Seconds(5);
        Assert.NotNull(failure);
        Assert.False(Manager.IsLoggedIn);
        Assert.Null(Backend.Server.Database.Value<string>("SELECT display_name FROM players WHERE display_name IS NOT NULL"));
    }

    [Fact]
    public void Deleting_the_account_removes_all_it_owns_and_a_failed_script_is_no_success()
    {
        NewGame("home");
        Link();
        OpenOnlineOptions();
        Seconds(5);
        // The request succeeds and only the script inside reports an error, so a look at the
        // status alone would take the account for deleted.
        Backend.Disturbance = ("ExecuteCloudScript", Faults.Answer("""{"code":200,"data":{"Error":{"Error":"JavascriptException","Message":"no"}}}"""));
        ClickOn("DeleteAccount");
        ClickOn("Yes");
        Assert.True(Credentials.IsEmailLinked());
        Assert.Contains("could not be deleted", Shown, StringComparison.Ordinal);

        Backend.Disturbance = null;
        ClickOn("DeleteAccount");
        ClickOn("Yes");
        Assert.False(Credentials.IsEmailLinked() || Manager.IsLoggedIn);
        Assert.Equal(0, Backend.Server.Database.Value<long>("SELECT (SELECT count(*) FROM files) + (SELECT count(*) FROM tickets) + (SELECT count(*) FROM players)"));
        // Deleted rows can leave their text in a database file, so the files beside the settings
        // are searched as well. They are opened with FileShare.ReadWrite because the server may
        // still have them open for writing.
        foreach (var file in Directory.GetFiles(Path.GetDirectoryName(Backend.Server.SettingsFile)!))
        {
            using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            Assert.False(reader.ReadToEnd().Contains(Email, StringComparison.Ordinal), file);
        }

        Restore("laptop");
        Assert.Contains("No game is linked to this address.", Shown, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("at the start")]
    [InlineData("while playing")]
    [InlineData("on leaving")]
    [InlineData("for another game")]
    public void A_device_whose_account_was_deleted_elsewhere_tells_it_and_keeps_its_game(string moment)
    {
        NewGame("home");
        Progress = "kept";
        Link();
        // Noted now, because starting another game changes Slot, while the link must be gone from
        // this one.
        var slot = Slot;
        if (moment == "at the start")
        {
            Restore("laptop");
            Await(Manager.DeleteMasterPlayerObservable());
            Continue("home");
        }
        else
        {
            // Removes the players behind the game's back. The new progress then makes it turn to
            // the server, by itself while playing, on leaving, or on changing to another game.
            Backend.Server.Database.Run("DELETE FROM players");
            Progress = "further";
            if (moment == "while playing")
                Seconds(5);
            else if (moment == "on leaving")
                Assert.False(Quit());
            else
            {
                SaveManager.Instance.StartNewGame();
                WaitForScene();
            }
        }

        Assert.Contains("was deleted on another device", Shown, StringComparison.Ordinal);
        ClickOn(moment == "on leaving" ? GameText.Parse("ExitGame/Leave") : "OK");
        Assert.False(Credentials.ReadIsAccountLinked(slot));
        // On leaving, the game has already quit by the click on Leave. Otherwise it quits here,
        // and the count of files proves that this uploads nothing for the deleted account.
        Assert.True(moment == "on leaving" || Quit());
        Assert.Equal(0, Backend.Server.Database.Value<long>("SELECT count(*) FROM files"));
        Continue("home");
        Assert.Empty(Errors);
    }

    [Fact]
    public void No_secret_is_logged_or_kept_in_the_clear_and_an_unreadable_address_survives()
    {
        var log = new List<string>();
        Action<LogLevel, string> listen = (_, line) => log.Add(line);
        Log.Written += listen;
        NewGame("home");
        Link();
        var login = Await(Manager.Login())!;
        // A failed upload is wanted here, since its messages are a likely place for tickets and
        // the path of the file to slip out.
        Backend.Disturbance = ("PUT", Faults.CutOff);
        Quit();
        Log.Written -= listen;

        var record = Credentials.ReadData(Slot)!;
        var told = string.Join('\n', [.. log, .. Errors.Select(static error => error.Text), Shown, Credentials.ReadSaveFileContent(Slot)]);
        Assert.All([Password, record.C!, login.SessionTicket, login.EntityToken.EntityToken, "/files/"], secret => Assert.DoesNotContain(secret, told, StringComparison.Ordinal));
        Assert.DoesNotContain("yukiko", record.E, StringComparison.Ordinal);

        // Without settings the stored address counts as unreadable. Saving must then write the
        // record back as it was, or the link would be lost by one start without a server.
        Continue("home", isConnected: false);
        Credentials.Save();
        Assert.Equivalent(record, Credentials.ReadData(Slot));
    }

    /// <summary>
    /// "Yu" is filled up with a space to 3 characters and the alphabet is cut from 26 to 24. A
    /// masked word keeps its length, so five letters become five asterisks, and the signs around it
    /// stay.
    /// </summary>
    [Theory]
    [InlineData("Yu", "Yu ")]
    [InlineData("Yuki the sh1thead", "Yuki the ********")]
    [InlineData("PHUCK! Merde", "*****! *****")]
    [InlineData("abcdefghijklmnopqrstuvwxyz", "abcdefghijklmnopqrstuvwx")]
    public void The_name_that_others_see_is_masked_and_has_an_allowed_length(string name, string sent)
    {
        NewGame("home");
        Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").ChangeName(name);
        Seconds(0.5);
        Assert.Equal(sent, Backend.Server.Database.Value<string>("SELECT display_name FROM players"));
    }
}
