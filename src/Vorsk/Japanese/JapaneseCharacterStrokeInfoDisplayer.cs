/*
 * Accepts a character for display only when it isn't empty.
 */
using Japanese;
using MVVM;

public sealed class JapaneseCharacterStrokeInfoDisplayer : ContainerDisplayer<JapaneseCharacter>
{
    protected override bool Fits(JapaneseCharacter character) => !character.IsEmpty();
}
