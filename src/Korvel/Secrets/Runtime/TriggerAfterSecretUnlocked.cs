/*
 * Hands TriggerAfter whether the authored secret is already found, the flag for that case, and the
 * discovery stream narrowed to that secret's key.
 */
using Tools;

namespace Secrets;

public sealed class TriggerAfterSecretUnlocked : ProgressTrigger
{
    [Authored] private SecretData _secret = null!;
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;
    [Authored] private bool _triggerOnStartIfCompleted;

    protected override void OnStarted() => TriggerAfter(
        _secretSavedData.IsSecretFound(_secret),
        _triggerOnStartIfCompleted,
        _secretSavedData.OnSecretDiscovered.Where(key => key == _secret.Key),
        delaySec: 0);
}
