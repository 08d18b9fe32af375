using System.Diagnostics.CodeAnalysis;

namespace Tools;

public static class ReactiveStreamExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this ReadOnlyReactiveList<T>? reactiveCollection) => reactiveCollection is not { Count: > 0 };

    /// <summary>Delays the stream by seconds of game time; with no delay, returns the stream itself.</summary>
    public static Observable<T> DelayInSec<T>(this Observable<T> stream, double seconds) => seconds > 0 ? stream.Delay(seconds) : stream;
}
