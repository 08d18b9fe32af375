/*
 * Keeps the values in one static dictionary, loaded from settings.json in the data folder at the
 * first access and again once that folder changes. Getters and setters reach it through Loaded, so
 * callers need no separate call to load. A changed value only raises a flag; SaveAtEndOfFrame
 * writes the file when the pause has passed, and Save does so at once.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine2D;

/// <summary>
/// Small values that stay on this device: options, the chosen language. They stand in one file that people can read,
/// written soon after a change.
/// </summary>
public static class Settings
{
    /// <summary>The minimum seconds between two writes of the file.</summary>
    private const double Pause = 1;

    private static readonly JsonWriterOptions Readable = new() { Indented = true, NewLine = "\n", Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Each value is an int, a float or a string.</summary>
    private static readonly Dictionary<string, object> Values = [];
    private static string? _folder;
    private static bool _hasChanged;
    private static double _nextWriting;

    /// <summary>
    /// Values need no clearing here: with a null folder, the next access loads again and clears
    /// them.
    /// </summary>
    static Settings() => Engine.OnReset(() => (_folder, _hasChanged, _nextWriting) = (null, false, 0));

    public static bool Has(string key) => Loaded.ContainsKey(key);

    /// <summary>
    /// A stored float or text is not converted but gives the missing value.
    /// </summary>
    public static int GetInt(string key, int missing = 0) => Loaded.GetValueOrDefault(key) switch
    {
        int number => number,
        _ => missing,
    };

    /// <summary>
    /// A whole number in the file loads as an int, and NaN or an infinity as text, so both are
    /// accepted here.
    /// </summary>
    public static float GetFloat(string key, float missing = 0) => Loaded.GetValueOrDefault(key) switch
    {
        float number => number,
        int number => number,
        string text when float.TryParse(text, CultureInfo.InvariantCulture, out var number) => number,
        _ => missing,
    };

    /// <summary>Numbers are converted with the invariant culture.</summary>
    [return: NotNullIfNotNull(nameof(missing))]
    public static string? GetString(string key, string? missing = "") =>
        Loaded.TryGetValue(key, out var value) ? Convert.ToString(value, CultureInfo.InvariantCulture)! : missing;

    public static void Set(string key, int value) => Put(key, value);

    public static void Set(string key, float value) => Put(key, value);

    public static void Set(string key, string value) => Put(key, value);

    public static void Remove(string key) => _hasChanged |= Loaded.Remove(key);

    /// <summary>Writes the file now, if a value has changed.</summary>
    public static void Save()
    {
        if (!_hasChanged)
            return;

        _nextWriting = Time.Unscaled + Pause;
        try
        {
            // The flag is only up after a load, so the folder is known here.
            Files.Write($"{_folder}/settings.json", ToJson());
            // Lowered only after the write succeeded, so that a failed one stays due.
            _hasChanged = false;
        }
        catch (Exception fault) when (Files.IsDeviceFault(fault))
        {
            Log.Error($"The settings can't be written: {fault.Message}");
            // Replaces the short pause, so that a lasting fault is logged about every 30 seconds
            // and not every second.
            _nextWriting = Time.Unscaled + 30 * Pause;
        }
    }

    internal static void SaveAtEndOfFrame()
    {
        // After a write at 10.0, changes at 10.2 and 10.7 go out together at the first frame end
        // from 11.0 on.
        if (_hasChanged && Time.Unscaled >= _nextWriting)
            Save();
    }

    private static Dictionary<string, object> Loaded
    {
        get
        {
            // Files hands out the same string instance until its folder is set or reset, so
            // comparing references is enough.
            if (!ReferenceEquals(_folder, Files.DataFolder))
                Load(Files.DataFolder);
            return Values;
        }
    }

    private static void Put(string key, object value)
    {
        // Equality includes the type, so an int 1 replaces a float 1. Loaded comes before the
        // assignment below, because loading clears Values.
        if (Loaded.TryGetValue(key, out var old) && old.Equals(value))
            return;

        Values[key] = value;
        _hasChanged = true;
    }

    /// <summary>
    /// Notes the folder before reading, so that a failed read is not repeated at each access.
    /// Unsaved changes are dropped.
    /// </summary>
    private static void Load(string folder)
    {
        var file = $"{folder}/settings.json";
        (_folder, _hasChanged) = (folder, false);
        Values.Clear();
        try
        {
            // A missing file counts as an empty object, so a first start logs no error.
            using var document = JsonDocument.Parse(File.Exists(file) ? File.ReadAllText(file) : "{}");
            foreach (var member in document.RootElement.EnumerateObject())
                if (Value(member.Value) is { } value)
                    Values[member.Name] = value;
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException || Files.IsDeviceFault(fault))
        {
            // The file is moved while this message is built, before a later write could replace
            // it.
            Log.Error($"The settings begin anew, because their file can't be read ({fault.Message}). {SetAside(file, $"{folder}/settings.unreadable.json")}");
        }
    }

    /// <summary>Moves the file aside, and returns a sentence for the log that says where it went.</summary>
    private static string SetAside(string file, string kept)
    {
        try
        {
            File.Move(file, kept, overwrite: true);
            return $"It is kept as {kept}.";
        }
        catch (Exception fault) when (Files.IsDeviceFault(fault))
        {
            return $"It can't be set aside either ({fault.Message}).";
        }
    }

    /// <summary>
    /// 2 becomes an int, 2.0 and 3000000000 become floats. Other kinds give null, and the loader
    /// skips them.
    /// </summary>
    private static object? Value(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString(),
        JsonValueKind.Number when value.TryGetInt32(out var whole) => whole,
        JsonValueKind.Number => value.GetSingle(),
        _ => null,
    };

    private static ReadOnlySpan<byte> ToJson()
    {
        using var text = new MemoryStream();
        using (var json = new Utf8JsonWriter(text, Readable))
        {
            json.WriteStartObject();
            foreach (var (key, value) in Values.OrderBy(static pair => pair.Key, StringComparer.Ordinal))
                Write(json, key, value);
            json.WriteEndObject();
        }

        // The writer has to be disposed by now, as that flushes its last bytes into the stream.
        return text.ToArray();
    }

    /// <summary>A float always has a point or an exponent, so that it is read as one again.</summary>
    private static void Write(Utf8JsonWriter json, string key, object value)
    {
        var text = Convert.ToString(value, CultureInfo.InvariantCulture)!;
        json.WritePropertyName(key);
        // The float 2 has the text "2" and is written as 2.0, while 1E+20 stays. NaN has no JSON
        // number, so it becomes a string that GetFloat parses.
        if (value is int)
            json.WriteRawValue(text);
        else if (value is float number && float.IsFinite(number))
            json.WriteRawValue(text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0");
        else
            json.WriteStringValue(text);
    }
}
