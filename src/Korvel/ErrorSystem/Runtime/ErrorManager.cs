using Tools;

namespace ErrorSystem;

/// <summary>Where every part of the game reports the failures that the player must see.</summary>
public sealed class ErrorManager : LazySingleton<ErrorManager>
{
    public const int GenericErrorCode = 99;

    private readonly Subject<IError> _onError = new();

    public Observable<IError> OnError => _onError;

    public void NotifyError(IError error) => _onError.OnNext(error);

    public void NotifyError(Exception exception, bool contactSupport) =>
        NotifyError(new BasicError(GenericErrorCode, exception.Message, contactSupport));
}
