/*
 * Chooses the sound of a success: one for a discarded intruder, the other for any other note.
 */
using Minigames;
using Tools;

namespace VelmiraKanji.Views;

public sealed class VelmiraKanjiSuccessSoundHandler : EventSoundHandler
{
    [Authored] private GameSound? _garbageSuccess;
    [Authored] private GameSound? _stackSuccess;

    protected override Observable<GameSound?> Sounds =>
        VelmiraKanjiEvents.Instance.OnSuccess.Select(success => success.Note.IsIntruder() ? _garbageSuccess : _stackSuccess);
}
