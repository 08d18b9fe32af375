using Tools;

namespace Localization;

/// <summary>An interface text by its key, for code that shows one.</summary>
public sealed class LocalizedString(string key) : IGameText
{
    private readonly string _key = key;

    public string Key => _key;

    public AudioClip? Audio => GetGameText()?.Audio;

    /// <summary>Falls back to the key itself until the <see cref="LocalizationManager"/> exists.</summary>
    public IGameText? GetGameText() =>
        LocalizationManager.Instance is { } manager ? manager.GetText(_key) : new SimpleText(_key);

    public bool HasAudio() => Audio != null;

    public string GetText() => GetGameText()?.GetText() ?? "";

    public override string ToString() => GetText();

    public static implicit operator string(LocalizedString text) => text.GetText();

    public string Replace(string parameter, string? value) => GetText().Replace(parameter, value);

    public string WithParameters(params (string, string)[] values) => GetText().Replace(values);
}
