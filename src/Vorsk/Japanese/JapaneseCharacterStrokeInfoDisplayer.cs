using Japanese;
using MVVM;
using TextTools;

// What shows the kana or kanji that the nearest container above holds.

public sealed class JapaneseCharacterStrokeInfoDisplayer : ContainerDisplayer<JapaneseCharacter>
{
    protected override bool Fits(JapaneseCharacter character) => !character.IsEmpty();
}
