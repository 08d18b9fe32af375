/*
 * Checks Files, which replaces files whole, stamps them with the game's clock, recognises a full
 * disk and brings paths into one form. The tests work on real files in the data folder and read
 * them back with the plain File methods.
 */
namespace Tests.EngineTests;

public sealed class WrittenFiles : GameTest
{
    private static string Path(string name) => $"{Files.DataFolder}/{name}";

    [Fact]
    public void A_file_is_replaced_whole_and_bears_the_time_of_the_game()
    {
        Time.Calendar = new TestCalendar(new DateTime(2031, 4, 1, 8, 0, 0));
        Files.Write(Path("a.data"), "a long first text");
        // The second text is shorter on purpose: writing over the old bytes in place would leave
        // the first text's tail behind.
        Files.Write(Path("a.data"), "short", withMark: true);

        Assert.Equal([0xEF, 0xBB, 0xBF, .. "short"u8], File.ReadAllBytes(Path("a.data")));
        Assert.Equal(Time.UtcNow, Files.LastWrite(Path("a.data")));
        Assert.Single(Directory.GetFiles(Files.DataFolder));
    }

    [Fact]
    public void A_write_that_fails_leaves_the_old_file()
    {
        Files.Write(Path("a.data"), "old");
        // A folder occupies the name a.data.new, which makes the write fail before a.data is
        // touched.
        Directory.CreateDirectory(Path("a.data.new"));

        Assert.ThrowsAny<Exception>(() => Files.Write(Path("a.data"), "new"));
        Assert.Equal("old", File.ReadAllText(Path("a.data")));
    }

    [Fact]
    public void A_full_disk_is_told_from_other_faults()
    {
        // This is the code Windows gives for a full disk. It is too large for a positive int,
        // hence unchecked.
        Assert.True(Files.IsDiskFull(new IOException("", unchecked((int)0x80070070))));
        Assert.False(Files.IsDiskFull(new FileNotFoundException()));
        if (!File.Exists("/dev/full"))
            return;

        // On Linux this device refuses writes as if the disk were full. Without a buffer the error
        // comes from Write itself, not later from closing.
        using var full = new FileStream("/dev/full", FileMode.Open, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);
        Assert.True(Files.IsDiskFull(Assert.ThrowsAny<IOException>(() => full.Write("x"u8))));
    }

    [Theory]
    [InlineData("saves\\slot/", "saves/slot")]
    [InlineData("saves/./other/..//slot", "saves/slot")]
    public void Equal_places_have_equal_paths(string written, string expected) =>
        Assert.Equal(Path(expected), Files.Normalise(Path(written)));
}
