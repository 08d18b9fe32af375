/*
 * Gives label tests a common way to put text on the screen and read back what was laid out. Show
 * makes the label, the Read methods turn its characters into a plain string, and Ruby builds
 * marked-up input for Show.
 */
using System.Text;

namespace Tests.EngineTests;

/// <summary>A screen with labels on it.</summary>
public abstract class LabelTest : InterfaceTest
{
    protected Label Show(string text, float width = 600, float height = 200)
    {
        var label = Box("label", 100, 100, width, height).AddComponent<Label>();
        label.Text = text;
        return label;
    }

    /// <summary>All characters as a player reads them, a sprite being "*".</summary>
    protected static string Read(Label label) => Read(label, _ => true);

    protected static string ReadVisible(Label label) => Read(label, character => character.IsVisible);

    protected static string[] ReadLines(Label label)
    {
        var characters = Read(label);
        // Last is the index of the line's last character itself, hence the + 1. Trailing spaces
        // are cut so that expected lines can be written without them.
        return [.. label.Lines.ToArray().Select(line => characters[line.First..(line.Last + 1)].TrimEnd())];
    }

    /// <summary>
    /// Gives the first match, and throws when the label has no such character.
    /// </summary>
    protected static TextCharacter Find(Label label, char code) => label.Characters.ToArray().First(character => character.Code == code);

    /// <summary>Kanji with their reading above, as the game writes it.</summary>
    protected static string Ruby(string kanji, string reading)
    {
        // The way back grows by 0.24em with each further character of the reading. One kanji with
        // two kana gives 0.73 + 0.24 = 0.97em back, and about 0.03em is left for the closing
        // space.
        var back = (kanji.Length == 2 ? 1.2f : 0.73f) + (reading.Length - 1) * 0.24f;
        return FormattableString.Invariant(
            $"{kanji}<space={-back}em><voffset=1em><size=45%>{reading}</size></voffset><space={kanji.Length - back}em>");
    }

    private static string Read(Label label, Func<TextCharacter, bool> where)
    {
        var text = new StringBuilder();
        foreach (var character in label.Characters.ToArray().Where(where))
            text.Append(character.Code == RichText.Sprite ? "*" : new Rune(character.Code).ToString());
        return text.ToString();
    }
}
