using Japanese;
using MVVM;

/// <summary>Tells which character is meant without showing it: the meaning of a kanji, the romaji of a kana.</summary>
public sealed class JapaneseCharacterMeaningText : ContainerTextView<JapaneseCharacter>
{
    [Authored] private KanjidexDictionary _dictionary = null!;

    protected override string GetText(JapaneseCharacter character) => character is not Kana kana ? _dictionary.Get(character.Value)?.Meaning ?? ""
        : GameOptions.Instance.HideRomajiIndicationsForKana.Value ? ""
        : KanaRomanjiView.Describe(kana);
}
