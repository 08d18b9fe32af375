using System.Buffers;
using System.Buffers.Text;
using System.Text;
using Tools;

namespace SaveSystem;

/// <summary>Reads and writes the records of a slot: JSON, or its Base64 encoding, in UTF-8 with a byte order mark.</summary>
public static class JsonFileHelper
{
    public static string Serialize(object? data, bool useEngineSerialization) => Serializer(useEngineSerialization).Write(data);

    public static T? Deserialize<T>(string json, bool useEngineSerialization) => Serializer(useEngineSerialization).Read<T>(json);

    /// <summary>Replaces the file atomically: on failure the old file is unchanged.</summary>
    public static void WriteJson(object? data, string path, bool isBase64, bool useEngineSerialization, bool enableLog)
    {
        var text = Serialize(data, useEngineSerialization);
        if (isBase64)
            text = Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
        UnreadableFiles.KeepAside(path);
        SlotBackup.Announce(path);
        Files.Write(path, text, withMark: true);
        if (enableLog)
            DevLog.Log($"Saved {path}");
    }

    /// <summary>The JSON in the file; empty if there is no file, null if it should be Base64 but isn't.</summary>
    public static string? ReadJson(string path, bool isBase64) => TryRead(path, isBase64, out var json) ? Encoding.UTF8.GetString(json) : null;

    /// <summary>
    /// The record in the file, or null if there is none. A damaged file of the loaded slot is first replaced by its backup. Throws if
    /// the text is not a valid record.
    /// </summary>
    public static T? Load<T>(string filePath, bool isBase64, bool useEngineSerialization)
    {
        try
        {
            return TryRead(filePath, isBase64, out var json) && !json.IsEmpty ? Serializer(useEngineSerialization).Read<T>(json) : default;
        }
        catch
        {
            if (SlotBackup.ReplaceUnreadable(filePath))
                return Load<T>(filePath, isBase64, useEngineSerialization);

            UnreadableFiles.Add(filePath);
            throw;
        }
    }

    /// <summary>The JSON in the file as UTF-8, empty if there is no file. False if it should be Base64 but isn't.</summary>
    private static bool TryRead(string path, bool isBase64, out Span<byte> json)
    {
        json = File.Exists(path) ? File.ReadAllBytes(path) : [];
        if (SlotBackup.ReplaceAltered(path, json))
            json = File.ReadAllBytes(path);
        if (json.StartsWith(Encoding.UTF8.Preamble))
            json = json[Encoding.UTF8.Preamble.Length..];
        if (!isBase64)
            return true;

        if (Base64.DecodeFromUtf8InPlace(json, out var length) == OperationStatus.Done)
        {
            json = json[..length];
            return true;
        }

        if (SlotBackup.ReplaceUnreadable(path))
            return TryRead(path, isBase64, out json);

        UnreadableFiles.Add(path);
        return false;
    }

    private static Json Serializer(bool isEngine) => isEngine ? Json.Engine : Json.General;
}
