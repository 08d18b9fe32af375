/*
 * Keeps the player's settings for the typing game as named options behind one lazily created
 * singleton, and hands the zen mode option to the component that sets that mode. The chosen custom
 * kana live in a single comma-separated string, which GetCustomKana and SetCustomKana turn into an
 * array and back.
 */
using Minigames;
using Tools;

namespace Zephrin;

public sealed class ZephrinOptions : LazySingleton<ZephrinOptions>
{
    public const string CustomKanaKey = "zephrinCustomKana";

    public readonly StringOption KanaSelectionOption = new("zephrinSelection", KanaSelection.OnlyUnlocked);
    public readonly StringOption KanaTypeOption = new("zephrinKanaType", KanaType.All);
    public readonly BoolOption IncludeDigramsOption = new("zephrinIncludeComposedKana", true);
    public readonly StringOption CustomKanaOptions = new(CustomKanaKey, "");
    public readonly BoolOption ZenMode = new("zephrinZenMode2", false);

    /// <summary>
    /// Empty entries are dropped, so an unset or empty option gives an empty array instead of one
    /// empty kana.
    /// </summary>
    public string[] GetCustomKana() => CustomKanaOptions.Value?.Split(',', StringSplitOptions.RemoveEmptyEntries) ?? [];

    public void SetCustomKana(string[]? kana) => CustomKanaOptions.Value = string.Join(',', kana ?? []);

    public static class KanaSelection
    {
        public const string OnlyUnlocked = "onlyUnlocked";
        public const string All = "all";
        public const string Custom = "custom";
    }

    public static class KanaType
    {
        public const string All = "all";
        public const string Hiragana = "Hiragana";
        public const string Katakana = "Katakana";
    }
}

public sealed class ZephrinZenModeSetter : ZenModeSetter
{
    protected override ReadOnlyReactiveValue<bool> IsEnabledProperty => ZephrinOptions.Instance.ZenMode.Property;
}
