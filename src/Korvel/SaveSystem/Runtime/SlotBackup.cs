using System.Globalization;
using System.IO.Enumeration;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace SaveSystem;

/// <summary>
/// Keeps the files of the loaded slot consistent with each other, and keeps a copy of each in the slot's folder "Backup".
/// <para>
/// One action of the player often changes several files: a gift changes the bag, the gifts and the quests. Each file is named in a
/// journal before it is written, and <see cref="Commit"/> removes the journal and renews the copies. A journal that is found at the
/// next load means that the game stopped in between, so the files it names go back to their copies. A file that is missing or
/// damaged is replaced by its copy as well. The checksum of each copy is kept: a file that has the length and write time of its copy,
/// but another checksum when it is read, is damaged even if it is a valid record.
/// </para>
/// </summary>
public static class SlotBackup
{
    public const string Folder = "Backup";

    /// <summary>The first character of a journal line: whether the file existed before.</summary>
    private const char Changed = '*', Added = '+';

    /// <summary>The files in the journal, by their paths within the slot.</summary>
    private static readonly List<string> Written = [];
    /// <summary>The checksum of each copy, by its path within the slot.</summary>
    private static readonly Dictionary<string, uint> Checksums = [];
    private static Subject<Unit> _onCommitted = new();
    private static string? _slot;
    private static bool _wasWrittenLately;

    static SlotBackup() => Engine.OnReset(() =>
    {
        _onCommitted = new();
        Close();
    });

    /// <summary>Emits when something was saved in the open slot and can't be undone any more.</summary>
    public static Observable<Unit> OnCommitted => _onCommitted;

    /// <summary>False while the next load would undo the last writes.</summary>
    internal static bool IsCommitted => _slot == null || !File.Exists(JournalOf(_slot));

    /// <summary>Undoes an unfinished set of writes and brings back lost files. Can be repeated when it is interrupted.</summary>
    public static void Restore(string slot) => RestoreAndList(Files.Normalise(slot));

    /// <summary>Restores the slot. From now on the writes into it are journaled.</summary>
    internal static void Open(string slot)
    {
        Close();
        _slot = slot = Files.Normalise(slot);
        var (records, copies) = RestoreAndList(slot);
        foreach (var (name, checksum) in ListedChecksums(slot))
            Checksums[name] = checksum;
        RenewCopies(slot, Differing(records, copies).Union(records.Keys.Where(static name => !Checksums.ContainsKey(name))));
    }

    /// <summary>Replaces a file of the open slot that holds no record by its copy. False when it does hold one, or has no whole copy.</summary>
    internal static bool ReplaceUnreadable(string path) => NameInSlot(path) is { } name && IsLost(_slot!, name) && TryReplace(path, name);

    /// <summary>
    /// Replaces a file of the open slot by its copy when the content just read from it is not what the game wrote, even if it is a record.
    /// False when the file is as it was written, or has no whole copy.
    /// </summary>
    internal static bool ReplaceAltered(string path, ReadOnlySpan<byte> content)
    {
        if (NameInSlot(path) is not { } name || !Checksums.TryGetValue(name, out var written) || ChecksumOf(content) == written)
            return false;

        // Another length or time means that the file was written, not damaged.
        var (file, copy) = (new FileInfo(path), new FileInfo(CopyOf(_slot!, name)));
        return copy.Exists && (file.Length, file.LastWriteTimeUtc) == (copy.Length, copy.LastWriteTimeUtc)
            && ChecksumOf(File.ReadAllBytes(copy.FullName)) == written && TryReplace(path, name);
    }

    /// <summary>True if a record is missing or damaged together with its copy, so that a load would begin it anew.</summary>
    internal static bool HasDamagedRecords(string slot) => DamagedRecords(slot).Any();

    /// <summary>Replaces these records by those of another folder, and removes the ones that it lacks.</summary>
    internal static void ReplaceDamagedRecords(string slot, string? folder)
    {
        string[] damaged = [.. DamagedRecords(slot)];
        foreach (var name in damaged)
        {
            Log.Warning($"{slot}/{name} is missing or damaged together with its backup.");
            UnreadableFiles.Add($"{slot}/{name}");
            UnreadableFiles.KeepAside($"{slot}/{name}");
            Directory.CreateDirectory(FileUtils.GetDirectory($"{slot}/{name}"));
            if (folder != null && HoldsRecord($"{folder}/{name}"))
                File.Move($"{folder}/{name}", $"{slot}/{name}", overwrite: true);
            else
                File.Delete($"{slot}/{name}");
        }

        // What begins anew is not missing at the next load.
        if (File.Exists(ChecksumsOf(slot)))
            File.WriteAllLines(ChecksumsOf(slot), File.ReadAllLines(ChecksumsOf(slot))
                .Where(line => !Array.Exists(damaged, name => line.EndsWith($" {name}", StringComparison.Ordinal))));
    }

    /// <summary>Uncommitted writes will be undone at the next load.</summary>
    internal static void Close()
    {
        _slot = null;
        Written.Clear();
        Checksums.Clear();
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
        _onCommitted.OnNext(default);
        RenewCopies(_slot, names);
    }

    /// <summary>Returns what <see cref="RecordsIn"/> finds in the restored slot and in its backup.</summary>
    private static (Dictionary<string, (long, DateTimeOffset)> Records, Dictionary<string, (long, DateTimeOffset)> Copies) RestoreAndList(string slot)
    {
        if (File.Exists(JournalOf(slot)))
        {
            foreach (var line in File.ReadAllLines(JournalOf(slot)))
                Undo(slot, line);
            File.Delete(JournalOf(slot));
        }

        var (records, copies) = (RecordsIn(slot), RecordsIn($"{slot}/{Folder}"));
        string[] lost = [.. Differing(copies, records).Where(name => IsLost(slot, name))];
        if (lost.Length == 0)
            return (records, copies);

        foreach (var name in lost)
            Replace(slot, name);
        return (RecordsIn(slot), RecordsIn($"{slot}/{Folder}"));
    }

    private static string JournalOf(string slot) => $"{slot}/{Folder}/journal";

    private static string ChecksumsOf(string slot) => $"{slot}/{Folder}/checksums";

    private static string CopyOf(string slot, string name) => $"{slot}/{Folder}/{name}";

    private static string? NameInSlot(string path)
    {
        if (_slot == null)
            return null;

        // Most paths are made from the slot's own.
        if (!IsInSlot(path) || path.Contains("..", StringComparison.Ordinal))
            path = Files.Normalise(path);
        return IsInSlot(path) ? path[(_slot.Length + 1)..] : null;

        static bool IsInSlot(string path) => path.Length > _slot!.Length && path[_slot.Length] == '/' && path.StartsWith(_slot, StringComparison.Ordinal);
    }

    /// <summary>The length and write time of each record by its path within the folder, without the backup.</summary>
    private static Dictionary<string, (long, DateTimeOffset)> RecordsIn(string folder) => !Directory.Exists(folder) ? [] : new(
        new FileSystemEnumerable<KeyValuePair<string, (long, DateTimeOffset)>>(
            folder,
            (ref entry) => new(entry.ToFullPath()[(folder.Length + 1)..].Replace('\\', '/'), (entry.Length, entry.LastWriteTimeUtc)),
            new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = 0 })
        {
            // The version file holds plain text.
            ShouldIncludePredicate = static (ref entry) =>
                !entry.IsDirectory && entry.FileName.EndsWith(".data", StringComparison.Ordinal) && entry.FileName is not "version.data",
            ShouldRecursePredicate = static (ref entry) => entry.FileName is not Folder,
        });

    /// <summary>The names of the records that the others lack, or have with another length or write time.</summary>
    private static IEnumerable<string> Differing(Dictionary<string, (long, DateTimeOffset)> records, Dictionary<string, (long, DateTimeOffset)> others) =>
        records.Where(record => others.GetValueOrDefault(record.Key) != record.Value).Select(static record => record.Key);

    /// <summary>True when the file is missing or damaged, and its copy is whole.</summary>
    private static bool IsLost(string slot, string name) => !HoldsRecord($"{slot}/{name}") && HoldsRecord(CopyOf(slot, name));

    private static IEnumerable<string> DamagedRecords(string slot) =>
        RecordsIn(slot).Keys.Union(ListedChecksums(slot).Select(static entry => entry.Name))
            .Where(name => !HoldsRecord($"{slot}/{name}") && !HoldsRecord(CopyOf(slot, name)));

    private static bool TryReplace(string path, string name)
    {
        try
        {
            Replace(_slot!, name);
            RenewCopies(_slot!, [name]);
        }
        catch (Exception fault) when (Files.IsDeviceFault(fault))
        {
            Log.Warning($"The backup of {path} can't be used or renewed: {fault.Message}");
        }

        return HoldsRecord(path);
    }

    private static void Replace(string slot, string name)
    {
        Log.Warning($"{slot}/{name} is missing or damaged; its backup takes its place.");
        UnreadableFiles.Add($"{slot}/{name}");
        UnreadableFiles.KeepAside($"{slot}/{name}");
        PutBack(slot, name);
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
            Checksums[name] = ChecksumOf(File.ReadAllBytes(CopyOf(slot, name)));
        }

        if (records.Length > 0)
            File.WriteAllLines(ChecksumsOf(slot), Checksums.Select(static entry => $"{entry.Value:x8} {entry.Key}"));
    }

    /// <summary>Leaves out lines that are damaged or name no record of the slot.</summary>
    private static IEnumerable<(string Name, uint Checksum)> ListedChecksums(string slot)
    {
        if (!File.Exists(ChecksumsOf(slot)))
            yield break;

        foreach (var line in File.ReadAllLines(ChecksumsOf(slot)))
            if (line.Length > 9 && line.LastIndexOf(' ') == 8 && line.EndsWith(".data", StringComparison.Ordinal)
                && !line.Contains("..", StringComparison.Ordinal) && !line.Contains('\0')
                && uint.TryParse(line.AsSpan(0, 8), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var checksum))
                yield return (line[9..], checksum);
    }

    private static uint ChecksumOf(ReadOnlySpan<byte> content)
    {
        var checksum = uint.MaxValue;
        foreach (var eight in MemoryMarshal.Cast<byte, ulong>(content))
            checksum = BitOperations.Crc32C(checksum, eight);
        foreach (var one in content[(content.Length & ~7)..])
            checksum = BitOperations.Crc32C(checksum, one);
        return checksum;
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
