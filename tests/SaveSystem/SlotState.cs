/*
 * Tests the holders that keep a name, an id, played days, options and play time in a slot. Holder
 * writes and loads an asset for one of them, WriteInSlot plants what the slot held before, and
 * Read returns the file afterwards. Most checks compare the exact JSON, so the short property
 * names and the number format of the files are part of what is tested.
 */
using SaveSystem;
using Tools;

namespace Tests.SaveSystemTests;

/// <summary>What the framework itself keeps in a slot.</summary>
public sealed class SlotState : SaveTest
{
    private T Holder<T>(string file, string fields = "") where T : BasicSaveData
    {
        // The file name serves as asset name and save name, which is why Read finds the data under
        // the same word. Extra fields must begin with a comma.
        Write($"Saves/{file}.json", $$"""{ "type": "{{typeof(T).Name}}", "saveFileName": "{{file}}", "isCrypted": false {{fields}} }""");
        return Assets.Load<T>($"Saves/{file}");
    }

    private static string Read(string file) => File.ReadAllText(FileInSlot($"{file}.data"));

    [Fact]
    public void The_name_begins_as_authored_and_can_be_read_from_any_slot()
    {
        var name = Holder<CharacterNameSavedDataHolder>("name", """, "defaultValue": { "N": "Aki" } """);
        var heard = new List<string>();
        name.OnNameChanged.Subscribe(heard.Add);
        name.Load(Slot);
        // Loading an empty slot yields the authored name but leaves nothing there for ReadName,
        // which returns the fallback it was given.
        Assert.Equal(("Aki", "Aki", "?"), (name.CharacterName, name.DefaultName, name.ReadName(Slot, "?")));

        name.ChangeName("Ren");

        Assert.Equal("""{"N":"Ren"}""", Read("name"));
        // The subscription is older than the load, so this also shows that loading doesn't
        // announce a name.
        Assert.Equal(["Ren"], heard);
        Assert.Equal("Ren", name.ReadName(Slot, "?"));
        WriteInSlot("name.data", "{");
        Assert.Equal("?", name.ReadName(Slot, "?"));
    }

    [Fact]
    public void A_slot_gets_an_id_of_its_own_and_keeps_it()
    {
        var player = Holder<PlayerIdSavedData>("id");
        player.Load(Slot);
        var id = player.Id;
        player.Load(Slot + "2");
        Assert.NotEqual(id, player.Id);

        // Nothing here calls Save, so the first id can only come back if loading a slot without
        // one stored it at once.
        player.Load(Slot);

        Assert.Equal($$"""{"I":"{{id}}"}""", Read("id"));
        Assert.Equal(id, player.Id);
    }

    /// <summary>
    /// Days may be unsorted or unreadable. In the third row 27 and 28 February and 1 March make a
    /// run of 3, since 2031 is no leap year; 31 December stands alone, and "soon" and "2031" don't
    /// count. In the second row the gap before 4 January leaves a current run of 1 and a longest of
    /// 2. The empty row still writes one entry, with an empty day, and expects 1.
    /// </summary>
    [Theory]
    [InlineData("", 1, 1)]
    [InlineData("20310101 20310102 20310104", 1, 2)]
    [InlineData("20310301 20310228 20301231 20310227 soon 2031", 3, 3)]
    [InlineData("20310101", 1, 1)]
    public void Days_in_a_row_are_counted_from_the_days_played(string days, int current, int most)
    {
        var sessions = Holder<DailyPlaySessionsSavedDataHolder>("days");
        WriteInSlot("days.data", $$"""{"D":[{{string.Join(',', days.Split(' ').Select(day => $$"""{"D":"{{day}}","S":5}"""))}}]}""");
        sessions.Load(Slot);

        Assert.Equal((current, most), (sessions.GetCurrentConsecutiveDaysPlayed(), sessions.GetMaxConsecutiveDaysPlayed()));
    }

    [Fact]
    public void Options_take_the_values_of_the_slot_and_the_slot_follows_them()
    {
        var volume = new FloatOption("volume", 1);
        var frames = new IntOption("frames", 60, onlyForThisDevice: true);
        var mirror = Holder<OptionsSavedData>("options");
        // T goes with the kind of option: 1 for bool, 2 for float, 3 for int. The comma in "0,5"
        // has to be read as a decimal point.
        const string stored = """{"D":{"volume":{"V":"0,5","T":2},"frames":{"V":"30","T":3},"later":{"V":"12","T":3}}}""";
        WriteInSlot("options.data", stored);

        mirror.Load(Slot);

        Assert.Equal((0.5f, 30), (volume.Value, frames.Value));
        // Taking over the values must not write the file, or "0,5" would have become "0.5".
        Assert.Equal(stored, Read("options"));
        frames.Value = 90;
        volume.Value = 0.25f;
        // This option is created after the load and still gets the stored 12 instead of its
        // default 0.
        Assert.Equal(12, new IntOption("later", 0).Value);
        // The device-only option took its value from the slot, but it is dropped from the file at
        // the next write.
        Assert.Equal("""{"D":{"volume":{"V":"0.25","T":2},"later":{"V":"12","T":3}}}""", Read("options"));

        mirror.Unload();
        volume.Value = 0.75f;
        Assert.Contains("0.25", Read("options"));
    }

    [Fact]
    public void Options_are_followed_even_when_the_slot_held_nothing_readable()
    {
        var sound = new BoolOption("sound", true);
        var mirror = Holder<OptionsSavedData>("options");
        WriteInSlot("options.data", "{");
        // The load reports failure, yet the holder must go on following options and replace the
        // broken file.
        Assert.False(mirror.Load(Slot));

        sound.Value = false;

        Assert.Equal("""{"D":{"sound":{"V":"False","T":1}}}""", Read("options"));
    }

    [Fact]
    public void Play_time_is_counted_without_long_gaps_and_reaches_the_slot_that_closes()
    {
        Time.Calendar = new TestCalendar(new DateTime(2031, 4, 1, 12, 0, 0));
        var duration = Holder<GameDurationSavedDataHolder>("duration");
        Holder<DailyPlaySessionsSavedDataHolder>("days");
        WriteInSlot("version.data", "");
        OpenScene(ManagerOf(""" "Saves/days", "Saves/duration" """, moreComponents:
            """, "GameTimeRecorder": { "saveData": "Saves/duration", "playSessionSavedData": "Saves/days" } """));
        Seconds(7);
        SaveManager.Instance.Load();
        Seconds(8.1);
        Engine.Advance(90);
        Seconds(2.1);
        App.SetFocus(false);
        Seconds(40);
        App.SetFocus(true);
        Seconds(3.1);
        // Play time stays in memory until the slot closes.
        Assert.False(File.Exists(FileInSlot("duration.data")));

        SaveManager.Instance.StartNewGame();

        // The holder is already reset for the new game, so the time played has to be read from the
        // old slot.
        Assert.Equal(TimeSpan.Zero, duration.Duration);
        var played = (int)duration.ReadDuration(Slot).TotalSeconds;
        // About 13 seconds run after the load. Counting the jump of 90 seconds or the 40 without
        // focus would go far beyond 11.
        Assert.InRange(played, 6, 11);
        Assert.Equal($$"""{"D":{{played}}}""", Read("duration"));
        Assert.Equal($$"""{"D":[{"D":"20310401","S":{{played}}}]}""", Read("days"));
    }
}
