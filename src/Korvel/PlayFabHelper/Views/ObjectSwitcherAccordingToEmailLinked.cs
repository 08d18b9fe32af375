namespace PlayFabHelper;

/// <summary>Shows one object while the slot is linked to an e-mail address, and another while it is not.</summary>
public sealed class ObjectSwitcherAccordingToEmailLinked : Component
{
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSavedData = null!;
    [Authored] private SceneObject _linkedObject = null!;
    [Authored] private SceneObject _notLinkedObject = null!;

    protected override void OnEnabled() => _credentialSavedData.OnEmailOrPasswordChanged.Prepend(Unit.Default).Subscribe(_ =>
    {
        _linkedObject.SetActive(_credentialSavedData.IsEmailLinked());
        _notLinkedObject.SetActive(!_credentialSavedData.IsEmailLinked());
    }).AddToEnabled(this);
}
