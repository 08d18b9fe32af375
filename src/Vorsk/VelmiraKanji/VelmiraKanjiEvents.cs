using Tools;

namespace VelmiraKanji;

/// <summary>The right and wrong drops of the card game.</summary>
public sealed class VelmiraKanjiEvents : LazySingleton<VelmiraKanjiEvents>
{
    private readonly Subject<(IKanjiNote Note, Vector2 Position)> _onSuccess = new();
    private readonly Subject<Unit> _onFail = new();

    /// <summary>The stacked or discarded note, and where on the screen that happened.</summary>
    public Observable<(IKanjiNote Note, Vector2 Position)> OnSuccess => _onSuccess;

    public Observable<Unit> OnFail => _onFail;

    public void NotifySuccess(IKanjiNote draggedNote, Vector2 position) => _onSuccess.OnNext((draggedNote, position));

    public void NotifyFail() => _onFail.OnNext(Unit.Default);
}
