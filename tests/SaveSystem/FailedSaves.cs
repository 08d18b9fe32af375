/*
 * Makes saves fail on demand and checks what remains of the slot. The constructor stores "before"
 * in two holders under one manager, and each test then changes them and calls SlotBackup.Restore
 * before reading the files. Restore takes back whatever was not completed, so what is read
 * afterwards is what a next start would find.
 */
using SaveSystem;

namespace Tests.SaveSystemTests;

/// <summary>The disk is full for a holder while its notes are "too long".</summary>
public sealed class FailedSaves : SaveTest
{
    private readonly NotesSavedData _bag, _quests;

    public FailedSaves()
    {
        (_bag, _quests) = (Notes("Bag"), Notes("Quests"));
        OpenScene(ManagerOf(""" "Saves/Bag", "Saves/Quests" """));
        SaveManager.Instance.LoadFromFullDirectory(Slot);
        Save(_bag, "before");
        Save(_quests, "before");
        // Lets the saves of "before" complete, so that they are the state to return to.
        Frames(2);
    }

    [Theory]
    [InlineData("shortly")]
    [InlineData("at quit")]
    [InlineData("before another slot")]
    public void Are_repeated_without_a_second_report(string when)
    {
        var reports = 0;
        BasicSaveData.SaveExceptionObservable.Subscribe(_ => reports++);
        Save(_bag, "too long");
        Seconds(10);

        // The notes change without a call to Save, so the new text can reach the disk only through
        // the repeated attempt.
        _bag.Notes.N = "after";
        if (when == "shortly")
            Seconds(4);
        else if (when == "at quit")
            App.Close();
        else
            SaveManager.Instance.StartNewGame();

        SlotBackup.Restore(Slot);
        Assert.Equal(("after", 1), (_bag.ReadData(Slot)!.N, reports));
    }

    [Fact]
    public void That_never_succeed_take_back_the_files_that_were_written_with_them()
    {
        // Both saves fall into the same frame. The quests are written and the bag is not, so the
        // quests must go back too.
        Save(_quests, "after");
        Save(_bag, "too long");
        Seconds(10);

        App.Close();
        SlotBackup.Restore(Slot);

        Assert.Equal(("before", "before"), (_bag.ReadData(Slot)!.N, _quests.ReadData(Slot)!.N));
    }

    [Fact]
    public void A_journal_touches_nothing_outside_its_slot()
    {
        var other = $"{SaveFolders.GetDefaultSaveFolder()}/other.data";
        File.WriteAllText(other, "{}");
        // Names the outside file by a relative and by a full path, and ends in an unfinished line.
        WriteInSlot("Backup/journal", $"+../other.data\n+{other}\n*\n+Ba");

        SlotBackup.Restore(Slot);

        Assert.True(File.Exists(other));
        Assert.Equal("before", _bag.ReadData(Slot)!.N);
    }

    private static void Save(NotesSavedData holder, string notes)
    {
        holder.Notes.N = notes;
        holder.Save();
    }
}
