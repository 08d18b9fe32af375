using System.Diagnostics.CodeAnalysis;

namespace Tools;

public static class ReactiveStreamExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this ReadOnlyReactiveList<T>? reactiveCollection) => reactiveCollection is not { Count: > 0 };

    /// <summary>The stream so many seconds of game time later; without seconds it is the stream itself.</summary>
    public static Observable<T> DelayInSec<T>(this Observable<T> stream, double seconds) => seconds > 0 ? stream.Delay(seconds) : stream;

    /// <summary>Subscribes to a request: takes its first value or its failure. Without a handler, the failure is ignored.</summary>
    public static IDisposable OnOutcome<T>(this Observable<T> request, Action<T> onValue, Action<Exception>? onFailure = null) =>
        request.OnErrorResumeAsFailure().Take(1).Subscribe(onValue, result =>
        {
            if (result.Exception is { } failure)
                onFailure?.Invoke(failure);
        });
}
