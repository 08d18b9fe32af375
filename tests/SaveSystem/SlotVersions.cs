/*
 * Checks which numbers a migration receives for the version text in a slot, and what is written
 * back afterwards. NotedVersioning only notes its arguments, in Calls and in the shared Journal.
 */
using SaveSystem;

namespace Tests.SaveSystemTests;

/// <summary>Records the migrations that it is asked to run.</summary>
public sealed class NotedVersioning : BaseVersioning
{
    public List<(int From, int To, string Slot)> Calls { get; } = [];

    protected override void VersioningProcess(int version, int applicationVersion, string saveDirectory)
    {
        Calls.Add((version, applicationVersion, saveDirectory));
        SaveTest.Journal.Add($"migrate {version}");
    }
}

public sealed class SlotVersions : SaveTest
{
    /// <summary>
    /// The dots are removed and the rest is read as one number, so "1.07.09" gives 10709.
    /// Surrounding white space is ignored; text that is no number gives 0.
    /// </summary>
    [Theory]
    [InlineData("1.2.3", 123)]
    [InlineData("1.07.09", 10709)]
    [InlineData(" 1.0\n", 10)]
    [InlineData("1.0b", 0)]
    [InlineData("", 0)]
    public void Are_numbers_without_their_dots(string version, int number)
    {
        App.Version = "2.00";
        Write("Saves/Versions.json", """{ "type": "NotedVersioning" }""");
        var versioning = Assets.Load<NotedVersioning>("Saves/Versions");
        // Without a version file the slot counts as having the application's version, hence 200 to
        // 200.
        versioning.VersioningCheck(Slot);
        WriteInSlot("version.data", version);
        versioning.VersioningCheck(Slot);
        versioning.RefreshVersionFile(Slot);

        Assert.Equal([(200, 200, Slot), (number, 200, Slot)], versioning.Calls);
        // Comparing bytes also rules out a byte order mark or a line end.
        Assert.Equal("2.00"u8, File.ReadAllBytes(FileInSlot("version.data")));
    }
}
