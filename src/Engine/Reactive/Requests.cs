namespace Engine2D;

/// <summary>
/// Operators for requests: streams that emit one value or fail. Use them in place of SelectMany and Catch, which lose a later
/// step when the earlier one has completed.
/// </summary>
public static class Requests
{
    /// <summary>Subscribes to a request: takes its first value or its failure. Without a handler, the failure is ignored.</summary>
    public static IDisposable OnOutcome<T>(this Observable<T> request, Action<T> onValue, Action<Exception>? onFailure = null) =>
        request.OnErrorResumeAsFailure().Take(1).Subscribe(onValue, result =>
        {
            if (result.Exception is { } failure)
                onFailure?.Invoke(failure);
        });

    /// <summary>Continues with the stream created from the request's value.</summary>
    public static Observable<TNext> ContinueWith<T, TNext>(this Observable<T> request, Func<T, Observable<TNext>> next) =>
        Chain(request, next, Observable.Throw<TNext>);

    /// <summary>Continues with the stream created from the request's exception, if that is of the given type.</summary>
    public static Observable<T> Recover<T, TFailure>(this Observable<T> request, Func<TFailure, Observable<T>> next) where TFailure : Exception =>
        Chain(request, Observable.Return, failure => failure is TFailure known ? next(known) : Observable.Throw<T>(failure));

    private static Observable<TNext> Chain<T, TNext>(Observable<T> request, Func<T, Observable<TNext>> afterValue, Func<Exception, Observable<TNext>> afterFailure) =>
        Observable.Create<TNext>(observer =>
        {
            var second = new SingleAssignmentDisposable();
            var hasValue = false;
            var first = request.OnErrorResumeAsFailure().Take(1).Subscribe(
                value =>
                {
                    hasValue = true;
                    GoOn(() => afterValue(value));
                },
                result =>
                {
                    if (!hasValue)
                        GoOn(() => result.Exception is { } failure ? afterFailure(failure) : Observable.Empty<TNext>());
                });
            return Disposable.Combine(first, second);

            void GoOn(Func<Observable<TNext>> next) =>
                second.Disposable = Observable.Defer(next).OnErrorResumeAsFailure().Subscribe(observer.OnNext, observer.OnCompleted);
        }, rawObserver: true);
}
