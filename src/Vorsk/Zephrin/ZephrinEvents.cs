/*
 * Passes the outcome of typing to throwers and sound handlers, which need no reference to the
 * sender. A Subject doesn't replay past events, so a listener has to subscribe before the input
 * arrives.
 */
using Tools;

namespace Zephrin;

/// <summary>Events for whether the typed text matches a kana on the field.</summary>
public sealed class ZephrinEvents : LazySingleton<ZephrinEvents>
{
    private readonly Subject<(string Input, string Romaji)> _inputSucceded = new();
    private readonly Subject<Unit> _inputFailed = new();

    public Observable<(string Input, string Romaji)> InputSuccededObservable => _inputSucceded;

    public Observable<Unit> InputFailedObservable => _inputFailed;

    public void InputSucceded(string input, string romaji) => _inputSucceded.OnNext((input, romaji));

    public void InputFailed() => _inputFailed.OnNext(Unit.Default);
}
