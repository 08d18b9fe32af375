/*
 * Splits the kana into its parts within Fits, which fills and toggles the part views as a side
 * effect of its check. Any other character is refused before the parts are touched.
 */
using Japanese;
using MVVM;

/// <summary>Shows how a kana is put together: き + ゃ = きゃ, か + ゛ = が, or a plain kana alone.</summary>
public sealed class KanaCompositionView : ContainerDisplayer<JapaneseCharacter>
{
    [Authored] private KanaDataContainer _fullKana = null!;
    [Authored] private KanaDataContainer _firstKana = null!;
    [Authored] private KanaDataContainer _secondKana = null!;
    [Authored] private Label _dakutenText = null!;

    /// <summary>The plus and the equal sign.</summary>
    [Authored] private SceneObject[] _signs = [];

    protected override bool Fits(JapaneseCharacter character)
    {
        if (character is not Kana kana)
            return false;

        var hasMark = kana.HasFirstDakuten || kana.HasSecondDakuten;
        _fullKana.SetValue(kana);
        // Composed kana are tested first, so ぎゃ gives ぎ and ゃ, with the mark left in ぎ. Otherwise
        // the mark is taken off: が gives か, and ぱ gives は.
        _firstKana.SetValue(kana.IsComposedKana ? Kana.FromString(kana.Value[0])
            : hasMark ? Kana.FromString(JapaneseConstants.GetBaseKana(kana.Value[0], kana.HasFirstDakuten))
            : null);
        _secondKana.SetValue(kana.IsComposedKana ? Kana.FromString(kana.Value[1]) : null);
        // A kana without a mark gets ゜ too, but the label is then hidden below.
        _dakutenText.Text = kana.HasFirstDakuten ? "゛" : "゜";

        _firstKana.Object.SetActive(_firstKana.Value != null);
        _secondKana.Object.SetActive(kana.IsComposedKana);
        _dakutenText.Object.SetActive(hasMark);
        foreach (var sign in _signs)
            sign.SetActive(_firstKana.Value != null);
        return true;
    }
}
