/*
 * Wraps whatever character GetJapaneseCharacters neither skips nor recognises as kana.
 */
namespace Japanese;

public sealed class Kanji(string value) : JapaneseCharacter(value)
{
    public Kanji(char c) : this(c.ToString())
    {
    }
}
