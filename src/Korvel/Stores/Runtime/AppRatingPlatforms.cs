namespace Stores;

/// <summary>The in-app rating dialogue of a store.</summary>
public interface IAppRatingPlatform
{
    /// <summary>True while a prepared review is ready.</summary>
    bool IsInit { get; }

    bool HasRatingSystem { get; }

    /// <summary>Prepares a review, and emits whether one is ready.</summary>
    Observable<bool> Init();

    /// <summary>Launches the prepared review, and emits whether it was shown.</summary>
    Observable<bool> RateApp();
}

/// <summary>Uses <see cref="StoreReview"/>. Each prepared review can be launched once.</summary>
public sealed class AndroidAppRatingPlatform : IAppRatingPlatform
{
    public bool IsInit { get; private set; }

    public bool HasRatingSystem => true;

    public Observable<bool> Init() => After.Frames(1).Select(_ => IsInit |= StoreReview.Prepare());

    public Observable<bool> RateApp() => After.Frames(1).Select(_ =>
    {
        var wasShown = IsInit && StoreReview.Show();
        IsInit = false;
        return wasShown;
    });
}

/// <summary>For builds whose store has no such dialogue.</summary>
public sealed class DummyAppRatingPlatform : IAppRatingPlatform
{
    public bool IsInit => true;

    public bool HasRatingSystem => false;

    public Observable<bool> Init() => Observable.Return(true);

    public Observable<bool> RateApp() => Observable.Return(true);
}
