namespace Tools;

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
