using Japanese;
using MVVM;

/// <summary>Shows its content, with the character as its title, for a kanji.</summary>
public sealed class KanjiStrokeTitleView : ContainerDisplayer<JapaneseCharacter>
{
    [Authored] private Label _title = null!;

    protected override bool Fits(JapaneseCharacter character)
    {
        _title.Text = character.Value;
        return character is Kanji;
    }
}
