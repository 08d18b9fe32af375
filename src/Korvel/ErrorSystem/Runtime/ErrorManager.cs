/*
 * Relays errors from the code that reports them to the subscribers of OnError. An exception is
 * first wrapped in a BasicError with the generic code, and nothing is stored for later
 * subscribers.
 */
using Tools;

namespace ErrorSystem;

/// <summary>Receives the errors that must be shown to the player.</summary>
public sealed class ErrorManager : LazySingleton<ErrorManager>
{
    public const int GenericErrorCode = 99;

    private readonly Subject<IError> _onError = new();

    public Observable<IError> OnError => _onError;

    public void NotifyError(IError error) => _onError.OnNext(error);

    public void NotifyError(Exception exception, bool contactSupport) =>
        NotifyError(new BasicError(GenericErrorCode, exception.Message, contactSupport));
}
