using Japanese;
using Tools;

namespace JapaneseCalligraphy;

/// <summary>The characters for the calligraphy screen, and the index of the one shown first.</summary>
public sealed class CalligraphyCharactersWithIndex(List<JapaneseCharacter> characters, int index)
{
    public List<JapaneseCharacter> Characters { get; } = characters;

    public int Index { get; } = index;

    public static CalligraphyCharactersWithIndex FromKanji(char kanji) => new([new Kanji(kanji)], 0);

    public static CalligraphyCharactersWithIndex FromWord(string word) => new(word.GetJapaneseCharacters(), 0);

    public static CalligraphyCharactersWithIndex FromKana(List<Kana> kana, int index) => new([.. kana], index);
}

/// <summary>The characters that the calligraphy screen shows.</summary>
public sealed class CalligraphyCharactersReactiveVariable : ReactiveVariable<CalligraphyCharactersWithIndex?>;
