/*
 * Defines the option kinds by how each stores, reads and parses its value. The base constructor
 * may already call Get, which can rely on DefaultValue because that is assigned first. SetOption
 * passes text to ParseValue and goes on to SetValue, which writes through Set, only if success is
 * still true.
 */
using System.Globalization;

namespace Tools;

public sealed class BoolOption(string key, bool defaultValue, bool onlyForThisDevice = false)
    : Option<bool>(key, defaultValue, onlyForThisDevice)
{
    public override OptionType Type => OptionType.Boolean;

    protected override void Set(string key, bool value) => Settings.Set(key, value ? 1 : 0);

    /// <summary>
    /// Only a stored 1 reads as true; any other number is false.
    /// </summary>
    protected override bool Get(string key) => Exists(key) ? Settings.GetInt(key) == 1 : DefaultValue;

    /// <summary>
    /// Accepts "True" or "false" in any case, but not the stored form: "1" fails, and the option
    /// keeps its value.
    /// </summary>
    protected override bool ParseValue(string str, ref bool success) =>
        (success = bool.TryParse(str, out var value)) ? value : DefaultValue;
}

public sealed class IntOption(string key, int defaultValue, bool onlyForThisDevice = false)
    : Option<int>(key, defaultValue, onlyForThisDevice)
{
    public override OptionType Type => OptionType.Int;

    protected override void Set(string key, int value) => Settings.Set(key, value);

    protected override int Get(string key) => Settings.GetInt(key, DefaultValue);

    protected override int ParseValue(string str, ref bool success) =>
        (success = int.TryParse(str, CultureInfo.InvariantCulture, out var value)) ? value : DefaultValue;
}

public sealed class FloatOption(string key, float defaultValue, bool onlyForThisDevice = false)
    : Option<float>(key, defaultValue, onlyForThisDevice)
{
    public override OptionType Type => OptionType.Float;

    protected override void Set(string key, float value) => Settings.Set(key, value);

    protected override float Get(string key) => Settings.GetFloat(key, DefaultValue);

    /// <summary>
    /// With the comma replaced, "0,5" gives 0.5, but "1,234.5" becomes "1.234.5" and fails.
    /// </summary>
    protected override float ParseValue(string str, ref bool success) =>
        (success = TryParse(str, out var value)) ? value : DefaultValue;

    /// <summary>Also accepts a decimal comma, which some devices wrote into older slots.</summary>
    internal static bool TryParse(string text, out float value) =>
        float.TryParse(text.Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture, out value);
}

public sealed class StringOption(string key, string? defaultValue, bool onlyForThisDevice = false)
    : Option<string?>(key, defaultValue, onlyForThisDevice)
{
    public override OptionType Type => OptionType.String;

    protected override void Set(string key, string? value) => Settings.Set(key, value ?? "");

    protected override string? Get(string key) => Settings.GetString(key, DefaultValue);

    /// <summary>
    /// Leaves success as the caller set it, so SetOption accepts any text, even empty.
    /// </summary>
    protected override string? ParseValue(string str, ref bool success) => str;
}
