using Tools;

namespace Stores;

/// <summary>Asks the player to rate the game in the store's dialogue, or else on the store's page.</summary>
public sealed class InAppRatingOpener : Component, ITriggerable
{
    public const double TimeoutSeconds = 5;

    [Authored] private GameAppData _currentAppData = null!;
    [Authored] private bool _openStorePageIfError;

    public void Trigger(SceneObject? source = null) => AppRatingManager.Instance.RateCurrentApp()
        .Within(TimeoutSeconds, Time.UnscaledClock)
        .Catch(Observable.Return(false))
        .Where(wasShown => !wasShown && _openStorePageIfError && _currentAppData.HasStorePageInCurrentPlatform())
        .Subscribe(_ => _currentAppData.OpenCurrentAppRatingPage())
        .AddTo(this);

    protected override void OnStarted() => AppRatingManager.Instance.Init().Take(1).Subscribe().AddTo(this);
}
