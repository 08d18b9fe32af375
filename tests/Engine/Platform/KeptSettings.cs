/*
 * Checks that settings survive a restart, are written sparingly and never stop the game when their
 * file fails. The tests set values through Settings, let frames or seconds pass or call Restart,
 * then compare what Settings returns with the text in the data folder. The failure cases spoil the
 * file or the folder first, before Settings is asked for anything.
 */
namespace Tests.EngineTests;

public sealed class KeptSettings : GameTest
{
    private static string FileText => File.ReadAllText($"{Files.DataFolder}/settings.json");

    [Fact]
    public void Values_come_back_after_a_restart_and_people_can_read_them()
    {
        Settings.Set("volume", 1f);
        Settings.Set("speed", 0.1f);
        Settings.Set("tiny", 1e-9f);
        Settings.Set("lives", -3);
        Settings.Set("name", "さくら \"S\"");

        Restart();

        Assert.Equal((1f, 0.1f, 1e-9f), (Settings.GetFloat("volume"), Settings.GetFloat("speed"), Settings.GetFloat("tiny")));
        Assert.Equal((-3, "さくら \"S\""), (Settings.GetInt("lives"), Settings.GetString("name")));
        Assert.Equal("1", Settings.GetString("volume"));
        // The stored value is a float, so asking for an int gives the fallback 7 and not 1,
        // although the same entry can be read as the string "1".
        Assert.Equal(7, Settings.GetInt("volume", missing: 7));
        Assert.False(Settings.Has("other"));
        Assert.Contains("\n  \"name\": \"さくら", FileText);
        Assert.Contains("\"volume\": 1.0", FileText);
    }

    [Fact]
    public void A_dragged_slider_writes_at_most_once_a_second_and_its_end_is_kept()
    {
        for (var i = 1; i <= 30; i++)
        {
            Settings.Set("brightness", i);
            Frames();
            // The line break belongs to the check: without it, 10 to 19 would match as well. The
            // first value is written within a frame, and the other 29 changes fall inside the same
            // second, so the file stays at 1.
            Assert.Contains("\"brightness\": 1\n", FileText);
        }

        Seconds(1);
        Assert.Contains("\"brightness\": 30\n", FileText);
    }

    [Fact]
    public void A_broken_file_is_put_aside_and_the_game_goes_on()
    {
        File.WriteAllText($"{Files.DataFolder}/settings.json", "{ \"name\": \"Sakura\" ");

        Assert.Equal("none", Settings.GetString("name", "none"));
        Settings.Set("name", "Kaede");
        // Restarting proves that the new value reached a fresh file, while the unreadable text was
        // kept under the other name.
        Restart();

        Assert.Equal("Kaede", Settings.GetString("name"));
        Assert.Contains("Sakura", File.ReadAllText($"{Files.DataFolder}/settings.unreadable.json"));
    }

    [Fact]
    public void A_file_that_can_be_neither_opened_nor_put_aside_gives_the_defaults()
    {
        using var locked = new FileStream($"{Files.DataFolder}/settings.json", FileMode.Create, FileAccess.Write, FileShare.None);
        // A folder under the name used for putting files aside blocks that way out too, while the
        // open stream blocks reading.
        Directory.CreateDirectory($"{Files.DataFolder}/settings.unreadable.json");

        Assert.Equal(3, Settings.GetInt("volume", missing: 3));
    }

    [Fact]
    public void Without_a_folder_for_them_they_last_as_long_as_the_game_runs()
    {
        File.WriteAllText($"{Files.DataFolder}/file", "");
        // The path now leads through an ordinary file, so no folder can be made there. Two seconds
        // leave time for a write to be tried and fail.
        Files.DataFolder += "/file/folder";

        Settings.Set("name", "Kaede");
        Seconds(2);

        Assert.Equal("Kaede", Settings.GetString("name"));
    }
}
