/*
 * Saves a story to a slot, then loads changed bytes from the same path to see which content wins.
 * The constructor leaves the valid file at _path, and both tests pass altered content and a write
 * time to LoadWith. Damage under the old write time has to be undone, while an edit with a later
 * time has to be accepted.
 */
using SaveSystem;

namespace Tests.SaveSystemTests;

/// <summary>A damaged file often is a valid record with less progress.</summary>
public sealed class SilentDamage : SaveTest
{
    private readonly NotesSavedData _notes;
    private readonly string _path;

    public SilentDamage()
    {
        _notes = Notes();
        OpenScene(ManagerOf(""" "Saves/Notes" """));
        SaveManager.Instance.Load();
        _notes.Notes.N = "the whole story";
        _notes.Save();
        _path = _notes.GetFullPath(_notes.GetCurrentSaveDirectory());
        Frames(3);
    }

    private void LoadWith(byte[] content, DateTime written)
    {
        // Comes before the write because closing a game can save its files, which would replace
        // the planted content.
        SaveManager.Instance.StartNewGame();
        File.WriteAllBytes(_path, content);
        // Writing sets the time to now, so the wanted time is set afterwards.
        File.SetLastWriteTimeUtc(_path, written);
        SaveManager.Instance.LoadFromFullDirectory(Path.GetDirectoryName(_path)!);
    }

    [Fact]
    public void Of_any_bit_is_undone_at_the_next_load()
    {
        var (whole, written) = (File.ReadAllBytes(_path), File.GetLastWriteTimeUtc(_path));
        // Steps of 5 reach each of the eight bit positions in turn without trying each bit: 15 is
        // byte 1 with mask 128.
        for (var bit = 0; bit < whole.Length * 8; bit += 5)
        {
            var damaged = whole.ToArray();
            damaged[bit / 8] ^= (byte)(1 << bit % 8);

            LoadWith(damaged, written);

            // The bit is in both tuples only to show up in a failure message.
            Assert.Equal((bit, "the whole story"), (bit, _notes.Notes.N));
            Assert.Equal(whole, File.ReadAllBytes(_path));
        }
    }

    [Fact]
    public void Is_told_from_a_file_that_was_written_by_hand()
    {
        var changed = File.ReadAllText(_path).Replace("whole", "other", StringComparison.Ordinal);
        LoadWith(System.Text.Encoding.UTF8.GetBytes(changed), File.GetLastWriteTimeUtc(_path).AddSeconds(1));
        Assert.Equal("the other story", _notes.Notes.N);
    }
}
