namespace Tools;

/// <summary>Covers the screen after the player came back to the game, until a tap shows that they are ready.</summary>
[AssetPath("Singletons/GameResumerScreen")]
public sealed class GameResumerScreen : SingletonFromAsset<GameResumerScreen>
{
    public void Show() => Object.SetActive(true);

    public void Hide() => Object.SetActive(false);
}

public sealed class GameResumerScreenOptions : LazySingleton<GameResumerScreenOptions>
{
    public readonly BoolOption Disabled = new("gameResumerScreenDisabled2", false);
}

/// <summary>Shows the screen once for each time that the game was in the background.</summary>
public sealed class GameResumerScreenTrigger : Component
{
    [Authored] private bool _onlyOnMobile = true;

    private bool _needToShow;

    protected override void OnStarted()
    {
        if (!_onlyOnMobile || Utils.IsMobilePlateform(true))
            ApplicationFocusEventsHandler.OnApplicationLooseFocusOrPauseObservable.Subscribe(Follow).AddTo(this);
    }

    private void Follow(bool isInBackground)
    {
        if (!isInBackground && _needToShow && !GameResumerScreenOptions.Instance.Disabled.Value)
            GameResumerScreen.Instance.Show();
        _needToShow = isInBackground;
    }
}
