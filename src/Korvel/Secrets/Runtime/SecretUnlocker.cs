/*
 * Marks one authored secret as found and saves at once when triggered; it has no effect once that
 * secret is found.
 */
using Tools;

namespace Secrets;

public sealed class SecretUnlocker : Component, ITriggerable
{
    [Authored] private SecretData _secret = null!;
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    public void Trigger(SceneObject? source = null) => _secretSavedData.UnlockSecret(_secret, save: true);

    public bool HasNoEffect() => _secretSavedData.IsSecretFound(_secret);
}
