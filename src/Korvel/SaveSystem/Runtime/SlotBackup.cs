using System.IO.Enumeration;
using System.Text;
using System.Text.Json;

namespace SaveSystem;

/// <summary>
/// Keeps the files of the loaded slot consistent with each other, and keeps a copy of each in the slot's folder "Backup".
/// <para>
/// One action of the player often changes several files: a gift changes the bag, the gifts and the quests. Each file is named in a
/// journal before it is written, and <see cref="Commit"/> removes the journal and renews the copies. A journal that is found at the
/// next load means that the game stopped in between, so the files it names go back to their copies. A file that is missing or
/// damaged is replaced by its copy as well. A file with the length and write time of its copy counts as unchanged, and is only
/// examined when its holder can't read it.
/// </para>
/// </summary>
public static class SlotBackup
{
    public const string Folder = "Backup";

    /// <summary>The first character of a journal line: whether the file existed before.</summary>
    private const char Changed = '*', Added = '+';

    /// <summary>The files in the journal, by their paths within the slot.</summary>
    private static readonly List<string> Written = [];
    private static string? _slot;
    private static bool _wasWrittenLately;

    static SlotBackup() => Engine.OnReset(Close);

    /// <summary>Undoes an unfinished set of writes and brings back lost files. Can be repeated when it is interrupted.</summary>
    public static void Restore(string slot)
    {
        slot = Files.Normalise(slot);
        if (File.Exists(JournalOf(slot)))
        {
            foreach (var line in File.ReadAllLines(JournalOf(slot)))
                Undo(slot, line);
            File.Delete(JournalOf(slot));
        }

        foreach (var name in Differing(RecordsIn($"{slot}/{Folder}"), RecordsIn(slot)))
            Mend(slot, name);
    }

    /// <summary>From now on the writes into this slot are journaled.</summary>
    internal static void Open(string slot)
    {
        Close();
        _slot = slot = Files.Normalise(slot);
        RenewCopies(slot, Differing(RecordsIn(slot), RecordsIn($"{slot}/{Folder}")));
    }

    /// <summary>Called when a file can't be read. True when it belongs to the open slot, was damaged and is now replaced by its copy.</summary>
    internal static bool TryMend(string path)
    {
        if (NameInSlot(path) is not { } name)
            return false;

        try
        {
            if (!Mend(_slot!, name))
                return false;

            RenewCopies(_slot!, [name]);
        }
        catch (Exception fault) when (Files.IsDeviceFault(fault))
        {
            Log.Warning($"The backup of {path} can't be used or renewed: {fault.Message}");
        }

        return HoldsRecord(path);
    }

    /// <summary>Uncommitted writes will be undone at the next load.</summary>
    internal static void Close()
    {
        _slot = null;
        Written.Clear();
    }

    /// <summary>Called before a file is written. When the journal can't be written, the exception keeps the file as it is.</summary>
    internal static void Announce(string path)
    {
        if (_slot == null || NameInSlot(path) is not { } name)
            return;

        _wasWrittenLately = true;
        if (Written.Contains(name))
            return;

        // Each line begins with its line break, so that one that was cut short doesn't spoil the next.
        Directory.CreateDirectory($"{_slot}/{Folder}");
        File.AppendAllText(JournalOf(_slot), $"\n{(File.Exists(path) ? Changed : Added)}{name}");
        Written.Add(name);
    }

    /// <summary>Called once a frame. Waits for a frame without writes, because reactions to an action often come one frame later.</summary>
    internal static void CommitWhenQuiet()
    {
        if (!_wasWrittenLately)
            Commit();
        _wasWrittenLately = false;
    }

    internal static void Commit()
    {
        if (_slot == null || Written.Count == 0)
            return;

        string[] names = [.. Written];
        Written.Clear();
        FileUtils.DeleteFileIfExisting(JournalOf(_slot));
        RenewCopies(_slot, names);
    }

    private static string JournalOf(string slot) => $"{slot}/{Folder}/journal";

    private static string CopyOf(string slot, string name) => $"{slot}/{Folder}/{name}";

    private static string? NameInSlot(string path) =>
        _slot != null && (path = Files.Normalise(path)).StartsWith(_slot + "/", StringComparison.Ordinal) ? path[(_slot.Length + 1)..] : null;

    /// <summary>The length and write time of each record by its path within the folder, without the backup.</summary>
    private static Dictionary<string, (long, DateTimeOffset)> RecordsIn(string folder) => !Directory.Exists(folder) ? [] : new(
        new FileSystemEnumerable<KeyValuePair<string, (long, DateTimeOffset)>>(
            folder,
            (ref entry) => new(entry.ToFullPath()[(folder.Length + 1)..].Replace('\\', '/'), (entry.Length, entry.LastWriteTimeUtc)),
            new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = 0 })
        {
            ShouldIncludePredicate = static (ref entry) => !entry.IsDirectory && entry.FileName.EndsWith(".data", StringComparison.Ordinal),
            ShouldRecursePredicate = static (ref entry) => entry.FileName is not Folder,
        });

    /// <summary>The names of the records that the others lack, or have with another length or write time.</summary>
    private static IEnumerable<string> Differing(Dictionary<string, (long, DateTimeOffset)> records, Dictionary<string, (long, DateTimeOffset)> others) =>
        records.Where(record => others.GetValueOrDefault(record.Key) != record.Value).Select(static record => record.Key);

    /// <summary>Replaces a missing or damaged file by its copy. False when the file is whole or the copy is not.</summary>
    private static bool Mend(string slot, string name)
    {
        if (HoldsRecord($"{slot}/{name}") || !HoldsRecord(CopyOf(slot, name)))
            return false;

        Log.Warning($"{slot}/{name} is missing or damaged; its backup takes its place.");
        UnreadableFiles.Add($"{slot}/{name}");
        UnreadableFiles.KeepAside($"{slot}/{name}");
        PutBack(slot, name);
        return true;
    }

    /// <summary>Only touches the slot's own records, whatever path the journal line contains.</summary>
    private static void Undo(string slot, string line)
    {
        var name = line.Length > 0 ? line[1..] : "";
        if (!RecordsIn(slot).ContainsKey(name))
            return;

        if (line[0] == Added)
            File.Delete($"{slot}/{name}");
        else if (HoldsRecord(CopyOf(slot, name)))
            PutBack(slot, name);
    }

    /// <summary>Moves the copy, which works on a full disk too.</summary>
    private static void PutBack(string slot, string name)
    {
        Directory.CreateDirectory(FileUtils.GetDirectory($"{slot}/{name}"));
        File.Move(CopyOf(slot, name), $"{slot}/{name}", overwrite: true);
    }

    /// <summary>Deletes the old copies first: a missing copy is safer than one that is inconsistent with the other files.</summary>
    private static void RenewCopies(string slot, IEnumerable<string> names)
    {
        var records = names.Where(name => HoldsRecord($"{slot}/{name}")).ToArray();
        foreach (var name in records)
            FileUtils.DeleteFileIfExisting(CopyOf(slot, name));
        foreach (var name in records)
        {
            Directory.CreateDirectory(FileUtils.GetDirectory(CopyOf(slot, name)));
            File.Copy($"{slot}/{name}", CopyOf(slot, name));
        }
    }

    /// <summary>True when the file holds a whole JSON object or null, plain or as Base64.</summary>
    private static bool HoldsRecord(string path)
    {
        if (Read(path)?.Trim() is not { } text)
            return false;

        try
        {
            using var json = JsonDocument.Parse(text is ['{', ..] or "null" ? Encoding.UTF8.GetBytes(text) : Convert.FromBase64String(text));
            return json.RootElement.ValueKind is JsonValueKind.Object or JsonValueKind.Null;
        }
        catch (Exception fault) when (fault is JsonException or FormatException)
        {
            return false;
        }
    }

    private static string? Read(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllText(path) : null;
        }
        catch (Exception fault) when (Files.IsDeviceFault(fault))
        {
            return null;
        }
    }
}
