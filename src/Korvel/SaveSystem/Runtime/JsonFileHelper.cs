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
    public static string? ReadJson(string path, bool isBase64)
    {
        if (!File.Exists(path))
            return "";

        var text = File.ReadAllText(path);
        if (!isBase64)
            return text;

        try
        {
            return Encoding.UTF8.GetString(Convert.FromBase64String(text));
        }
        catch (FormatException)
        {
            UnreadableFiles.Add(path);
            return null;
        }
    }

    /// <summary>The record in the file, or null if there is none. Throws if the text is not a valid record.</summary>
    public static T? Load<T>(string filePath, bool isBase64, bool useEngineSerialization)
    {
        try
        {
            var json = ReadJson(filePath, isBase64);
            return string.IsNullOrEmpty(json) ? default : Deserialize<T>(json, useEngineSerialization);
        }
        catch
        {
            UnreadableFiles.Add(filePath);
            throw;
        }
    }

    private static Json Serializer(bool isEngine) => isEngine ? Json.Engine : Json.General;
}
