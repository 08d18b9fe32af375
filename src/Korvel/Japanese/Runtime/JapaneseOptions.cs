using Tools;

namespace Japanese;

public sealed class JapaneseOptions : LazySingleton<JapaneseOptions>
{
    /// <summary>True if repeated taps on a key of the flick keyboard cycle through its kana.</summary>
    public readonly BoolOption AllowFlickKeyboardMultiTaping = new("AllowFlickKeyboardMultiTaping", true);
}
