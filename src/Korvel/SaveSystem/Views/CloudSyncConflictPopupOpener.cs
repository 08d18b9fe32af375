using UIFlow;
using UITools;

namespace SaveSystem;

/// <summary>Keeps the conflict screen open from a conflict until it is resolved.</summary>
public sealed class CloudSyncConflictPopupOpener : Component
{
    [Authored] private UIScreen _conflictScreen = null!;
    [Authored] private BaseCloudSaveData _cloudSavedData = null!;

    protected override void OnStarted()
    {
        _cloudSavedData.OnConflictSpotted.Subscribe(_ =>
        {
            // A slot that is loading waits for the choice behind the loading screen, which would cover it.
            if (SaveManager.Instance.IsWaitingForCloud)
                LoadingScreen.Instance.StopLoading();
            _conflictScreen.Open();
        }).AddTo(this);
        // Reopen the conflict screen if it was closed along with a screen under it in the stack.
        _conflictScreen.IsInStack
            .DelayFrames(1)
            .Where(_ => _cloudSavedData.IsInConflict && !_conflictScreen.IsInStack.Value)
            .Subscribe(_ => _conflictScreen.Open())
            .AddTo(this);
        _cloudSavedData.OnConflictResolved.Where(_ => _conflictScreen.IsInStack.Value).Subscribe(_ => _conflictScreen.Close()).AddTo(this);
    }
}
