using System.Globalization;

namespace Tools;

/// <summary>The untyped base of a player setting, whose value is exchanged as culture-independent text.</summary>
public abstract class BaseOption(string key, bool onlyForThisDevice)
{
    private readonly string _key = key;

    /// <summary>False for options that are stored in the save slot.</summary>
    public bool OnlyForThisDevice { get; } = onlyForThisDevice;

    public virtual string Key => _key;

    public abstract OptionType Type { get; }

    /// <summary>Parses and sets the value; invalid text changes nothing.</summary>
    public abstract void SetOption(string value);

    public abstract string GetOptionValue();

    public abstract void ResetToDefault();

    public void Register() => OptionsManager.Instance.Register(this);
}

/// <summary>A player setting. It is stored on the device once it first differs from its default.</summary>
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

    /// <summary>Writes the value to the device's settings.</summary>
    protected abstract void Set(string key, T value);

    /// <summary>Parses the text. On failure, returns the default and reports it in <paramref name="success"/>.</summary>
    protected abstract T ParseValue(string str, ref bool success);

    /// <summary>Reads the value from the device's settings, or returns the default.</summary>
    protected abstract T Get(string key);
}
