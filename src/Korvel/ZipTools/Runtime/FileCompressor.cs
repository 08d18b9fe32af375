using System.IO.Compression;

namespace ZipTools;

/// <summary>Packs a folder into a gzip stream of a ZIP archive, and unpacks such a file. The folder is the archive's one top folder.</summary>
public static class FileCompressor
{
    public const int MostBytes = 64 << 20, MostEntries = 10_000;

    /// <summary>
    /// Reads the folder on subscription, so that the archive is a consistent snapshot, and compresses it in the background. Emits
    /// the archive's path.
    /// </summary>
    public static Observable<string> CompressFolderToGzip(string sourceFolder, string outputGzipPath, string? leftOutFolder = null) => Observable.Defer(() =>
    {
        var files = new Dictionary<string, byte[]>();
        ReadFolder(sourceFolder, Path.GetFileName(Files.Normalise(sourceFolder)), leftOutFolder, files);
        return MainThread.InBackground(cancellation =>
        {
            var archive = Compress(files);
            cancellation.ThrowIfCancellationRequested();
            File.WriteAllBytes(outputGzipPath, archive);
            return outputGzipPath;
        });
    });

    /// <summary>
    /// Throws <see cref="InvalidDataException"/> for a damaged, oversized or unsafe archive; files unpacked until then are not
    /// removed.
    /// </summary>
    public static void DecompressGzipToFolder(string inputGzipPath, string outputFolderPath)
    {
        var zipPath = $"{Files.DataFolder}/{Guid.NewGuid()}.zip";
        try
        {
            using (var gzip = new GZipStream(File.OpenRead(inputGzipPath), CompressionMode.Decompress))
            using (var zip = File.Create(zipPath))
                Copy(gzip, zip, MostBytes);
            ExtractZipFileByEntries(zipPath, outputFolderPath);
        }
        finally
        {
            File.Delete(zipPath);
        }
    }

    public static void ExtractZipFileByEntries(string zipFilePath, string outputFolderPath)
    {
        using var zip = ZipFile.OpenRead(zipFilePath);
        CheckNames(zip);
        Directory.CreateDirectory(outputFolderPath);
        var room = (long)MostBytes;
        foreach (var entry in zip.Entries)
        {
            var target = Path.Combine(outputFolderPath, entry.FullName);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            if (entry.FullName.EndsWith('/'))
                continue;

            using var content = entry.Open();
            using var file = File.Create(target);
            room -= Copy(content, file, room);
            file.Flush(flushToDisk: true);
        }
    }

    private static void ReadFolder(string folder, string nameInArchive, string? leftOutFolder, Dictionary<string, byte[]> files)
    {
        foreach (var file in Directory.GetFiles(folder))
            files[$"{nameInArchive}/{Path.GetFileName(file)}"] = File.ReadAllBytes(file);
        foreach (var below in Directory.GetDirectories(folder))
            if (Path.GetFileName(below) is var name && name != leftOutFolder)
                ReadFolder(below, $"{nameInArchive}/{name}", null, files);
    }

    private static byte[] Compress(Dictionary<string, byte[]> files)
    {
        using var packed = new MemoryStream();
        using (var zip = new ZipArchive(new GZipStream(packed, CompressionLevel.Optimal), ZipArchiveMode.Create))
            foreach (var (name, content) in files)
            {
                using var entry = zip.CreateEntry(name, CompressionLevel.Optimal).Open();
                entry.Write(content);
            }

        return packed.ToArray();
    }

    private static void CheckNames(ZipArchive zip)
    {
        if (zip.Entries.Count > MostEntries)
            throw new InvalidDataException("The archive has too many entries.");

        string? top = null;
        foreach (var entry in zip.Entries)
        {
            var parts = entry.FullName.Split('/');
            // Windows drops dots and spaces at the end of a name, so ".. " would also escape the folder.
            if (parts.Length < 2 || parts[0] != (top ??= parts[0]) || entry.FullName.AsSpan().ContainsAny('\\', ':', '\0')
                || parts.SkipLast(parts[^1].Length == 0 ? 1 : 0).Any(static part => part.TrimEnd('.', ' ').Length == 0))
                throw new InvalidDataException("The archive names a path outside its folder.");
        }
    }

    /// <summary>Counts the bytes that are really written, as the sizes in an archive can be false.</summary>
    private static long Copy(Stream source, Stream target, long limit)
    {
        var block = new byte[4096];
        long total = 0;
        while (source.Read(block) is var count and > 0)
        {
            if ((total += count) > limit)
                throw new InvalidDataException("The archive is too large.");
            target.Write(block, 0, count);
        }

        return total;
    }
}
