/*
 * Checks the converter that turns romaji into kana while the player types. The constructor opens a
 * screen where the converter sits on the same object as the text field, and activates the field so
 * that typed letters reach it. Tests then type and read the field's text, its caret and the
 * changes that listeners hear.
 */
using Japanese.VirtualKeyboards;
using Tests.EngineTests;

namespace Tests.JapaneseTests;

/// <summary>The player types romaji and sees kana.</summary>
public sealed class TypedRomaji : InterfaceTest
{
    private readonly TextField _field;
    private readonly InputFieldRomajiToKanaConverter _converter;

    public TypedRomaji()
    {
        _field = OpenScreen("""
            { "name": "Answer", "rect": {}, "TextField": { "display": "#Text" }, "InputFieldRomajiToKanaConverter": {},
              "children": [ { "name": "Text", "rect": {}, "Label": {} } ] }
            """).Child("Answer")!.Get<TextField>()!;
        _converter = _field.Get<InputFieldRomajiToKanaConverter>()!;
        _field.Activate();
    }

    [Theory]
    [InlineData(false, "k か かn かnj かんじ")]
    [InlineData(true, "k カ カn カnj カンジ")]
    public void Each_letter_is_converted_as_soon_as_it_makes_a_syllable(bool isKatakana, string seen)
    {
        _converter.SetMode(isKatakana);

        // n stays a letter, since a vowel could still make it な or に. Even after j it waits, until
        // i completes じ and both turn at once: かnj becomes かんじ.
        Assert.Equal(seen, string.Join(' ', "kanji".Select(TypeLetter)));
    }

    [Fact]
    public void Others_hear_only_of_kana_and_the_caret_stays_behind_what_was_typed()
    {
        var heard = new List<string>();
        _field.Changed.Subscribe(heard.Add);
        Type("KAki");
        _field.CaretPosition = 1;
        Type("sa");

        Assert.Equal(("かさき", 2), (_field.Text, _field.CaretPosition));
        // "Ka" and "かsa" are never heard, only the text after conversion. The two letters typed at
        // caret 1 became one kana, so the caret ends at 2.
        Assert.Equal(["K", "か", "かk", "かき", "かsき", "かさき"], heard);
    }

    [Fact]
    public void Kana_stay_when_the_script_changes_until_romaji_joins_them()
    {
        Type("ka");
        _converter.SetMode(isKatakana: true);
        Type("う");
        Assert.Equal("かう", _field.Text);
        // う needs no conversion, so the older か was left alone. The first romaji letter makes the
        // converter rewrite the whole text in the new script.
        Type("s");
        Assert.Equal("カウs", _field.Text);

        _converter.ResetInput();
        Assert.Equal("", _field.Text);
        _converter.Enabled = false;
        Type("ka");
        Assert.Equal("ka", _field.Text);
    }

    [Fact]
    public void Digits_and_signs_are_not_typed()
    {
        Type("1ka 2,");
        Assert.Equal("か", _field.Text);

        // The apostrophe closes the n, giving んい instead of に, and is not written itself. The
        // hyphen becomes ー.
        Type("n'i-!");
        Assert.Equal("かんいー", _field.Text);
    }

    private string TypeLetter(char letter)
    {
        Type(letter.ToString());
        return _field.Text;
    }
}
