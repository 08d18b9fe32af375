/*
 * Keeps the chosen text size as an integer option and turns it into a scale factor, to be read
 * once or observed; a number outside the enum gives 1, as Medium does.
 */
using Tools;

namespace TextTools;

public sealed class TextFontOptions : LazySingleton<TextFontOptions>
{
    public enum Size
    {
        Small = 0,
        Medium = 1,
        Big = 2,
    }

    public readonly IntOption FontSize = new("textFontSize", (int)Size.Medium);

    public float TextFontSizeMultiplier => GetFontSizeMultiplier((Size)FontSize.Value);

    public ReadOnlyReactiveValue<float> FontSizeMultiplierProperty =>
        FontSize.Property.Derive(static size => GetFontSizeMultiplier((Size)size));

    public static float GetFontSizeMultiplier(Size size) => size switch
    {
        Size.Small => 0.8f,
        Size.Big => 1.25f,
        _ => 1,
    };
}
