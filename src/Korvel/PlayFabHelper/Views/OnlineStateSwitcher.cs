namespace PlayFabHelper;

/// <summary>Shows the one of its objects that matches the current online state.</summary>
public sealed class OnlineStateSwitcher : Component
{
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSavedData = null!;
    /// <summary>Shown when "online.json" names no backend.</summary>
    [Authored] private SceneObject? _notSetUp;
    [Authored] private SceneObject? _switchedOff;
    /// <summary>Shown when online while no slot is loaded.</summary>
    [Authored] private SceneObject? _withoutSlot;
    [Authored] private SceneObject? _withSlot;

    protected override void OnEnabled() => PlayFabOptions.Instance.PlayFabIsEnabled.Property.Subscribe(isOn =>
    {
        var shown = !PlayFabManager.IsSetUp ? _notSetUp : !isOn ? _switchedOff : _credentialSavedData.IsInitialized() ? _withSlot : _withoutSlot;
        foreach (var state in (ReadOnlySpan<SceneObject?>)[_notSetUp, _switchedOff, _withoutSlot, _withSlot])
            state?.SetActive(state == shown);
    }).AddToEnabled(this);
}
