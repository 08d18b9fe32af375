using UITools;

namespace SaveSystem;

/// <summary>A button that can be used while no transfer of the cloud copy runs.</summary>
public abstract class CloudSaveButton : BasicButton
{
    [Authored] protected BaseCloudSaveData _cloudSaveData = null!;

    protected override void OnEnabled() => _cloudSaveData.IsTransferring.Subscribe(isBusy => Enable(!isBusy)).AddToEnabled(this);
}
