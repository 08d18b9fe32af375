using MicroMessage;
using SaveSystem;
using Tools;

namespace PlayFabHelper;

/// <summary>Makes the first cloud copy as soon as the form on its object has linked the slot.</summary>
public sealed class CloudSaveUploaderAfterRegisterSuccess : Component
{
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;
    [Authored] private GameText _successText = new();
    [Authored] private GameSound? _successSound;
    [Authored] private MicroMessageBlueprint _microMessageBlueprint = null!;
    [Authored] private GameColor _successColor = null!;

    protected override void OnStarted() => this.Get<PlayFabEmailRegisterDataContainer>()!.SuccessEvent.Subscribe(_ => Upload()).AddTo(this);

    private void Upload() => _cloudSaveData.UploadToTheCloud(force: false)
        .Where(static result => result.Success)
        .OnOutcome(_ => _microMessageBlueprint.Show(_successText, _successColor.Color, 1.5f, _successSound))
        .AddTo(this);
}
