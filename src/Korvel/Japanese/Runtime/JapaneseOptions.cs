using Tools;

namespace Japanese;

public sealed class JapaneseOptions : LazySingleton<JapaneseOptions>
{
    /// <summary>True when tapping a key of the flick keyboard again goes through its kana.</summary>
    public readonly BoolOption AllowFlickKeyboardMultiTaping = new("AllowFlickKeyboardMultiTaping", true);
}
