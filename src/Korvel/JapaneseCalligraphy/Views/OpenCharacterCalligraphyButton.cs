using Japanese;
using Tools;

namespace JapaneseCalligraphy;

/// <summary>Opens the calligraphy screen for the character in the nearest parent container.</summary>
public sealed class OpenCharacterCalligraphyButton : OpenCalligraphyButton
{
    protected override CalligraphyCharactersWithIndex? GetCharacters() =>
        this.ListenAbove<JapaneseCharacter>().Value is { } character ? new([character], 0) : null;
}
