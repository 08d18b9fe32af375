using System.Globalization;

namespace Tools;

/// <summary>Registers every option in use and announces changes, so that save slots can record them.</summary>
public sealed class OptionsManager : LazySingleton<OptionsManager>
{
    private readonly Dictionary<string, BaseOption> _options = [];
    private readonly Subject<BaseOption> _onOptionChanged = new(), _onOptionRegistered = new();

    public Observable<BaseOption> OnOptionChanged => _onOptionChanged;

    public Observable<BaseOption> OnOptionRegistered => _onOptionRegistered;

    /// <summary>Replaces any earlier option with the same key.</summary>
    public void Register(BaseOption option)
    {
        _options[option.Key] = option;
        _onOptionRegistered.OnNext(option);
    }

    public void UnRegister(BaseOption option) => _options.Remove(option.Key);

    public IReadOnlyCollection<BaseOption> GetRegisteredOptions() => _options.Values;

    public void NotifyOptionChanged(BaseOption option) => _onOptionChanged.OnNext(option);

    /// <summary>Sets the option. If it is not registered yet, writes the value to the device's settings, where it will be read later.</summary>
    public void SetOptionValue(string key, string value, OptionType type)
    {
        if (_options.TryGetValue(key, out var option))
            option.SetOption(value);
        else
            SetOptionValueInPrefs(key, value, type);
    }

    /// <summary>Writes the value to the device's settings; invalid text is ignored.</summary>
    public static void SetOptionValueInPrefs(string key, string value, OptionType type)
    {
        switch (type)
        {
            case OptionType.String:
                Settings.Set(key, value);
                break;
            case OptionType.Boolean when bool.TryParse(value, out var isOn):
                Settings.Set(key, isOn ? 1 : 0);
                break;
            case OptionType.Float when FloatOption.TryParse(value, out var number):
                Settings.Set(key, number);
                break;
            case OptionType.Int when int.TryParse(value, CultureInfo.InvariantCulture, out var whole):
                Settings.Set(key, whole);
                break;
        }
    }
}
