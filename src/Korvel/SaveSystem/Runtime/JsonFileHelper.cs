using System.Text;

namespace SaveSystem;

/// <summary>
/// Reads and writes records as the files of a slot hold them: JSON, or the Base64 text of it, in UTF-8 after its mark.
/// </summary>
public static class JsonFileHelper
{
    public static string Serialize(object? data, bool useEngineSerialization) => Serializer(useEngineSerialization).Write(data);

    public static T? Deserialize<T>(string json, bool useEngineSerialization) => Serializer(useEngineSerialization).Read<T>(json);

    /// <summary>Replaces the file as a whole, or leaves it as it was when that fails.</summary>
    public static void WriteJson(object? data, string path, bool isBase64, bool useEngineSerialization, bool enableLog)
    {
        var text = Serialize(data, useEngineSerialization);
        if (isBase64)
            text = Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
        UnreadableFiles.KeepAside(path);
        SlotBackup.Announce(path);
        Files.Write(path, text, withMark: true);
        if (enableLog)
            Log.Info($"Saved {path}");
    }

    /// <summary>The JSON in the file; empty when there is no file, null when it is not the Base64 text that it should be.</summary>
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

    /// <summary>The record in the file, or null when there is none; text that is no such record is an exception.</summary>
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
