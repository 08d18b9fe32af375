using Tools;

namespace Stores;

public sealed class AppRatingManager : LazySingleton<AppRatingManager>
{
    private readonly IAppRatingPlatform _platform = new AndroidAppRatingPlatform();

    public Observable<bool> Init() => _platform.Init();

    /// <summary>
    /// Prepares a review if none is ready, launches it, and emits whether it was shown. Without a rating system it emits true.
    /// </summary>
    public Observable<bool> RateCurrentApp() =>
        !_platform.HasRatingSystem ? Observable.Return(true)
        : _platform.IsInit ? _platform.RateApp()
        : _platform.Init().SelectMany(_ => _platform.RateApp());
}
