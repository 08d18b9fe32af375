using System.Globalization;

namespace Tools;

/// <summary>A setting of the player, seen without its type: as text that is the same on every device.</summary>
public abstract class BaseOption(string key, bool onlyForThisDevice)
{
    private readonly string _key = key;

    /// <summary>False for what travels with the save slot.</summary>
    public bool OnlyForThisDevice { get; } = onlyForThisDevice;

    public virtual string Key => _key;

    public abstract OptionType Type { get; }

    /// <summary>Takes the value that the text stands for; text that stands for none changes nothing.</summary>
    public abstract void SetOption(string value);

    public abstract string GetOptionValue();

    public abstract void ResetToDefault();

    public void Register() => OptionsManager.Instance.Register(this);
}

/// <summary>
/// A setting of the player, kept on the device from the first time that it differs from its default.
/// </summary>
public abstract class Option<T> : BaseOption
{
    private readonly ReactiveValue<T> _property;
    private readonly T _defaultValue;

    protected Option(string key, T defaultValue, bool onlyForThisDevice = false) : base(key, onlyForThisDevice)
    {
        _defaultValue = defaultValue;
        _property = new ReactiveValue<T>(Value);
        Register();
    }

    public ReadOnlyReactiveValue<T> Property => _property;

    public T Value
    {
        get => Exists(Key) ? Get(Key) : _defaultValue;
        set => SetValue(value);
    }

    protected T DefaultValue => _defaultValue;

    public static bool Exists(string key) => Settings.Has(key);

    public void SetValue(T value)
    {
        var current = Get(Key);
        if (current != null && EqualityComparer<T>.Default.Equals(current, value))
            return;

        Set(Key, value);
        _property.Value = value;
        OptionsManager.Instance.NotifyOptionChanged(this);
    }

    public override void SetOption(string value)
    {
        var success = true;
        var parsed = ParseValue(value, ref success);
        if (success)
            SetValue(parsed);
    }

    public override string GetOptionValue() => Convert.ToString(Get(Key) ?? _defaultValue, CultureInfo.InvariantCulture) ?? "";

    public override void ResetToDefault() => SetValue(_defaultValue);

    /// <summary>Writes the value where the device keeps it.</summary>
    protected abstract void Set(string key, T value);

    /// <summary>The value of the text, or the default without success.</summary>
    protected abstract T ParseValue(string str, ref bool success);

    /// <summary>What the device keeps, or the default.</summary>
    protected abstract T Get(string key);
}
