/*
 * Switches between two objects by whether one secret is found, passing on both the state at
 * creation and the later discoveries, which are filtered by that secret's key.
 */
using Tools;

namespace Secrets;

public sealed class ObjectSwitcherAccordingToSecretUnlock : ProgressObjectSwitcher
{
    [Authored] private SceneObject _notCompletedObject = null!;
    [Authored] private SceneObject _completedObject = null!;
    [Authored] private SecretData _secret = null!;
    [Authored] private SecretsSavedDataHolder _savedData = null!;

    protected override void OnCreated() => SwitchAfter(
        _notCompletedObject, _completedObject, _savedData.IsSecretFound(_secret), _savedData.OnSecretDiscovered.Where(key => key == _secret.Key));
}
