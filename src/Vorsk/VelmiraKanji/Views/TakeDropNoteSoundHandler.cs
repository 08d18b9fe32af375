/*
 * Plays one sound when the shared dragged note is set and another when it is cleared, passing over
 * the value present at subscription.
 */
using Minigames;
using Tools;

namespace VelmiraKanji.Views;

public sealed class TakeDropNoteSoundHandler : EventSoundHandler
{
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;
    [Authored] private GameSound? _takeSound;
    [Authored] private GameSound? _dropSound;

    protected override Observable<GameSound?> Sounds => _draggedNote.Property.Skip(1).Select(note => note != null ? _takeSound : _dropSound);
}
