/*
 * Fires its trigger each time a secret is newly found, for as long as the component lives.
 */
using Tools;

namespace Secrets;

public sealed class TriggerAfterAnySecretUnlocked : BaseTrigger
{
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    protected override void OnStarted() => _secretSavedData.OnSecretDiscovered.Subscribe(_ => Trigger()).AddTo(this);
}
