/*
 * Looks up stroke data for each char of the nearest parent character's value, giving an empty
 * array for no character, and counts strokes, taking missing data as 0.
 */
using Japanese;
using Tools;

namespace JapaneseCalligraphy;

internal static class StrokeLookups
{
    public static Observable<CharacterStrokes?[]> ListenStrokes(this Component component) => component.ListenAbove<JapaneseCharacter>()
        .Select(static character => (character?.Value ?? "").Select(static half => JapaneseCharacterDrawer.Instance.GetStrokes(half)).ToArray());

    public static int CountStrokes(this IEnumerable<CharacterStrokes?> characters) => characters.Sum(static character => character?.Strokes.Length ?? 0);
}
