using UIFlow;

namespace InputTools;

/// <summary>Keeps a screen open while the game waits for a control.</summary>
public sealed class WaitingForRebindInputScreenOpener : Component
{
    [Authored] private CurrentBindingDataHolder _data = null!;
    [Authored] private UIScreen _screen = null!;

    protected override void OnStarted() => _data.CurrentAction.Subscribe(action =>
    {
        if (action != null)
            _screen.Open();
        else
            _screen.Close();
    }).AddTo(this);
}
