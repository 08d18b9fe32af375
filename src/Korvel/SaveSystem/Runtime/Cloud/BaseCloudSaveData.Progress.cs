using System.Security.Cryptography;
using System.Text;
using Tools;

namespace SaveSystem;

public abstract partial class BaseCloudSaveData
{
    /// <summary>Files that change without any deed of the player, such as the play time. They are never uploaded for their own sake.</summary>
    [Authored] private string[] _filesWithoutNews = [];
    /// <summary>Files that are worth an upload but no question, such as the player's position.</summary>
    [Authored] private string[] _filesWithoutProgress = [];

    /// <summary>Makes the next load of a new slot replace it with its cloud copy.</summary>
    public void MarkAsEmpty(string slot) => WriteData(slot, new() { U = NewInfo(0, null, Time.UtcNow, ChecksumsOf(slot)) });

    /// <summary>True if a copy of the slot has reached the cloud.</summary>
    public bool HasCopy(string slot) => IsAccountLinkedByPlayer(slot) && FindData(slot)?.U?.C != null;

    /// <summary>
    /// Runs the load of a slot, or a step of it. What only that changes in the files is no news: migrated records, or the noted answers of a
    /// test that still runs on another device.
    /// </summary>
    public void KeepInStep(string slot, Action load)
    {
        var before = InfoOf(slot) is { S: not null } ? ChecksumsOf(slot) : default;
        load();
        if (before.Progress == null || InfoOf(slot) is not { } info)
            return;

        var after = ChecksumsOf(slot);
        var renewed = info with { S = info.S == before.Progress ? after.Progress : info.S, O = info.O == before.Others ? after.Others : info.O };
        if (renewed != info)
            SetInfo(slot, renewed);
    }

    /// <summary>
    /// Replaces the records of a linked slot that are missing or damaged together with their backups by those of the unpacked cloud copy.
    /// Those that it lacks begin anew, and without a copy all do. If this doesn't bring back the state of the last transfer, that is forgotten,
    /// so that the slot replaces the cloud copy only by the player's choice.
    /// </summary>
    public void ReplaceDamagedRecords(string slot, string? copy)
    {
        if (!IsLinked(slot) || !SlotBackup.HasDamagedRecords(slot))
            return;

        // Damage that is older than the link to the account has been transferred too.
        KeepInStep(slot, () => SlotBackup.ReplaceDamagedRecords(slot, copy));
        if (InfoOf(slot) is not { } transfer || transfer.S == ChecksumsOf(slot).Progress)
            return;

        // No slot and no copy has an empty checksum.
        SetInfo(slot, transfer with { P = 0, C = transfer.C == null ? null : "", S = "", O = "" });
        UnconfirmedUploads.Clear(slot);
    }

    /// <summary>True if the slot has something that its last transfer lacks, besides the play time.</summary>
    private bool HasNews(string slot) => InfoOf(slot) is not { S: not null } info || (info.S, info.O) != ChecksumsOf(slot);

    /// <summary>True if replacing the slot with that copy would cost the player progress. A slot that was never transferred is all progress.</summary>
    private bool HasProgress(string slot, CloudFileMetadata copy) => InfoOf(slot) switch
    {
        // The server was set back to an older copy.
        { } info when HaveChecksums(info, copy) && copy.ProfileVersion < info.P => true,
        { S: { } transferred } => transferred != ChecksumsOf(slot).Progress,
        // An older version of the game made the last transfer.
        { P: > 0 } => UnconfirmedUploads.Exist(slot) || LastEdited(slot) > copy.LastUploaded,
        _ => true,
    };

    private (string Progress, string Others) ChecksumsOf(string slot)
    {
        var files = Records(slot).Order(StringComparer.Ordinal).ToLookup(IsProgress);
        return (ChecksumOf(files[true]), ChecksumOf(files[false]));

        string ChecksumOf(IEnumerable<string> paths)
        {
            using var checksum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
            foreach (var path in paths)
                // What can't be read is left out: the load then replaces it by its backup.
                if (Files.TryRead(path) is { } content)
                {
                    checksum.AppendData(Encoding.UTF8.GetBytes(path[slot.Length..]));
                    checksum.AppendData(content);
                }

            return Convert.ToHexStringLower(checksum.GetHashAndReset().AsSpan(0, 16));
        }
    }

    /// <summary>When the player last made progress in the slot, in local time.</summary>
    private DateTime LastEdited(string slot) => Records(slot)
        .Where(IsProgress)
        .Select(static path => File.GetLastWriteTimeUtc(path).ToLocalTimeZone())
        .DefaultIfEmpty()
        .Max();

    private bool IsProgress(string path) => !_filesWithoutProgress.Contains(Path.GetFileName(path));

    /// <summary>The files of the slot that can hold news.</summary>
    private IEnumerable<string> Records(string slot) => Directory.EnumerateFiles(slot, $"*{Extension}", SearchOption.AllDirectories)
        .Select(static path => path.Replace('\\', '/'))
        .Where(path => !path.StartsWith($"{slot}/{SlotBackup.Folder}/", StringComparison.Ordinal) && !_filesWithoutNews.Contains(Path.GetFileName(path)));
}
