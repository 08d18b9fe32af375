using Japanese;
using MVVM;
using TextTools;

public sealed class JapaneseCharacterStrokeInfoDisplayer : ContainerDisplayer<JapaneseCharacter>
{
    protected override bool Fits(JapaneseCharacter character) => !character.IsEmpty();
}
