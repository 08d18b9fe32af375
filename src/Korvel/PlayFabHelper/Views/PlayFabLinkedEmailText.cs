/*
 * Shows the slot's e-mail address when enabled and again after each change signal. On start it can
 * also request a refresh from the cloud data.
 */
using TextTools;

namespace PlayFabHelper;

public sealed class PlayFabLinkedEmailText : BasicText
{
    [Authored] private bool _refreshFromCloud = true;
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSavedData = null!;

    protected override void OnStarted()
    {
        if (_refreshFromCloud)
            _credentialSavedData.RefreshEmailFromCloudData();
    }

    protected override void OnEnabled() => _credentialSavedData.OnEmailOrPasswordChanged
        .Prepend(Unit.Default)
        .Subscribe(_ => SetText(RichText.Literal(_credentialSavedData.Email ?? "")))
        .AddToEnabled(this);
}
