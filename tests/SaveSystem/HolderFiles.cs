/*
 * Checks the files of a single holder byte by byte and through the holder itself: how a record is
 * encoded, what a load makes of files written by hand, and what happens to unreadable files and
 * failed saves. Most tests put text into the slot, load the holder and compare its notes, its
 * return value and the published failures. A record that cannot be read gives way to the holder's
 * default, whose name is "new" and whose list holds "a".
 */
using System.Text;
using SaveSystem;

namespace Tests.SaveSystemTests;

public sealed class HolderFiles : SaveTest
{
    /// <summary>
    /// Infinity is written as a string, the null is written out, and characters beyond ASCII are
    /// not escaped.
    /// </summary>
    private const string Json = """{"N":"旅 é","X":"-Infinity","W":["a"],"C":null}""";

    [Theory]
    [InlineData("false", Json)]
    [InlineData("true", "eyJOIjoi5peFIMOpIiwiWCI6Ii1JbmZpbml0eSIsIlciOlsiYSJdLCJDIjpudWxsfQ==")]
    public void Hold_the_record_after_the_mark_of_their_encoding(string isCrypted, string text)
    {
        var notes = Notes(fields: $"\"isCrypted\": {isCrypted}");
        Assert.True(notes.Load(Slot));
        // Loading from a slot that does not exist succeeds and must not create its directory; only
        // the save does.
        Assert.False(Directory.Exists(Slot));
        notes.Notes.N = "旅 é";

        Assert.True(notes.Save());

        // The three bytes are the UTF-8 byte order mark, which comes before the text in both
        // encodings.
        Assert.Equal([0xEF, 0xBB, 0xBF, .. Encoding.UTF8.GetBytes(text)], File.ReadAllBytes(FileInSlot("Notes.data")));
        Assert.Equal(Json, notes.ReadSaveFileContent(Slot));
        notes.Unload();
        // Unloaded notes are blank, not the default "new", so the load below must really read the
        // file.
        Assert.Equal("", notes.Notes.N);
        Assert.True(notes.Load(Slot));
        Assert.Equal("旅 é", notes.Notes.N);
    }

    /// <summary>
    /// An object without "N" gives an empty name, not the default. Only a null or an empty file
    /// gives the whole default.
    /// </summary>
    [Theory]
    [InlineData("""{ "Other": 3, "X": "Infinity", "N": "mine" }""", "mine", double.PositiveInfinity)]
    [InlineData("""{ "X": 1.5 }""", "", 1.5)]
    [InlineData("null", "new", double.NegativeInfinity)]
    [InlineData("", "new", double.NegativeInfinity)]
    public void Written_by_hand_load_with_or_without_the_mark(string json, string name, double x)
    {
        foreach (var mark in (string[])["", "\uFEFF"])
            foreach (var isCrypted in (bool[])[false, true])
            {
                // The name contains both variants, such as "Notes1True", so each combination has a
                // holder and a file of its own.
                var notes = Notes($"Notes{mark.Length}{isCrypted}", $"\"isCrypted\": {(isCrypted ? "true" : "false")}");
                WriteInSlot($"{notes.Name}.data", mark + (isCrypted ? Base64(json) : json));

                Assert.True(notes.Load(Slot));
                Assert.Equal((name, x), (notes.Notes.N, notes.Notes.X));
            }
    }

    /// <summary>
    /// The quiet cases are no valid Base64: one has 11 characters, the other has braces. They load
    /// the default without a published failure. The last one has 12 characters and does decode, but
    /// its content cannot be read, which is published.
    /// </summary>
    [Theory]
    [InlineData("false", """{"N":"mi""", false)]
    [InlineData("false", """{"N":"unusable"}""", false)]
    [InlineData("true", "eyJOIjoibWl", true)]
    [InlineData("true", "{}", true)]
    [InlineData("true", "eyJOIjoibWki", false)]
    public void That_cannot_be_read_give_the_default_and_are_kept_aside(string isCrypted, string text, bool isQuiet)
    {
        var notes = Notes(fields: $"\"isCrypted\": {isCrypted}");
        var failures = new List<BasicSaveData>();
        var loads = 0;
        BasicSaveData.LoadExceptionObservable.Subscribe(failure => failures.Add(failure.Holder));
        notes.OnDataLoaded.Subscribe(_ => loads++);
        WriteInSlot("Notes.data", text);

        Assert.Equal(isQuiet, notes.Load(Slot));

        Assert.Equal(isQuiet ? [] : [notes], failures);
        Assert.Equal((1, false, "new"), (loads, notes.IsLoading.Value, notes.Notes.N));
        Assert.Equal(["a"], notes.Notes.W!);
        // The load alone leaves the file in place; it is moved aside only when a save is about to
        // replace it.
        Assert.Equal(text, File.ReadAllText(FileInSlot("Notes.data")));

        Assert.True(notes.Save());
        // The second save replaces a readable file, so it must not put another one aside.
        Assert.True(notes.Save());
        Assert.Equal("new", notes.ReadData(Slot)!.N);
        Assert.Equal(text, File.ReadAllText($"{Files.DataFolder}/Unreadable/slot/Notes.data"));
        Assert.Single(Directory.GetFiles($"{Files.DataFolder}/Unreadable", "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void Stay_as_they_were_when_a_save_fails_or_is_not_allowed()
    {
        var notes = Notes();
        var failures = new List<(BasicSaveData, Exception)>();
        BasicSaveData.SaveExceptionObservable.Subscribe(failures.Add);
        // No slot has been loaded yet, so there is nowhere to save. This returns false without
        // publishing a failure, as does the prevented save below.
        Assert.False(notes.Save());
        notes.Load(Slot);
        notes.Save();
        notes.Notes.N = "later";

        BasicSaveData.PreventSaving(true);
        Assert.False(notes.Save());
        BasicSaveData.PreventSaving(false);
        // A directory at the path of the temporary file makes the write fail while the old file
        // stays intact.
        Directory.CreateDirectory(FileInSlot("Notes.data.new"));
        Assert.False(notes.Save());

        Assert.Single(failures);
        Assert.Equal(("new", "later", false), (notes.ReadData(Slot)!.N, notes.Notes.N, notes.IsSaving.Value));
        Directory.Delete(FileInSlot("Notes.data.new"));
        Assert.True(notes.Save());
        Assert.Equal("later", notes.ReadData(Slot)!.N);
    }

    [Fact]
    public void Of_later_slots_begin_with_the_default_that_the_author_wrote()
    {
        var notes = Notes();
        notes.Load(Slot);
        // Changes the list of the loaded notes, which must not be shared with the default that the
        // next slot begins with.
        notes.Notes.W!.Add("b");

        notes.Load(Slot + "2");

        Assert.Equal(["a"], notes.Notes.W!);
    }
}
