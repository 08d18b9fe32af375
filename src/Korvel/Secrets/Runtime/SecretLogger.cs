/*
 * Sends the key of a secret to analytics as an event when the saved data holder announces its
 * discovery.
 */
using Analytics;

namespace Secrets;

/// <summary>Reports each found secret to analytics.</summary>
public sealed class SecretLogger : Component
{
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    protected override void OnStarted() =>
        _secretSavedData.OnSecretDiscovered.Subscribe(static key => AnalyticsManager.CurrentPlatform.LogEvent("Secret", key)).AddTo(this);
}
