/*
 * Connects scene objects to the discovery of secrets, with the saved data holder as their shared
 * hub. SecretUnlocker reports a find to it; the other components read its found state or listen to
 * its stream of secret keys, and in response fire triggers, switch objects or log to analytics.
 */
using Analytics;
using Tools;

namespace Secrets;

public sealed class SecretUnlocker : Component, ITriggerable
{
    [Authored] private SecretData _secret = null!;
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    public void Trigger(SceneObject? source = null) => _secretSavedData.UnlockSecret(_secret, save: true);

    public bool HasNoEffect() => _secretSavedData.IsSecretFound(_secret);
}

/// <summary>
/// Reacts to each key that the stream emits, without filtering by secret or checking which ones are
/// already found.
/// </summary>
public sealed class TriggerAfterAnySecretUnlocked : BaseTrigger
{
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    protected override void OnStarted() => _secretSavedData.OnSecretDiscovered.Subscribe(_ => Trigger()).AddTo(this);
}

public sealed class TriggerAfterSecretUnlocked : ProgressTrigger
{
    [Authored] private SecretData _secret = null!;
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;
    [Authored] private bool _triggerOnStartIfCompleted;

    /// <summary>
    /// The found state is read once, at start; later finds arrive through the stream, narrowed to
    /// this secret's key.
    /// </summary>
    protected override void OnStarted() => TriggerAfter(
        _secretSavedData.IsSecretFound(_secret),
        _triggerOnStartIfCompleted,
        _secretSavedData.OnSecretDiscovered.Where(key => key == _secret.Key),
        delaySec: 0);
}

public sealed class ObjectSwitcherAccordingToSecretUnlock : ProgressObjectSwitcher
{
    [Authored] private SceneObject _notCompletedObject = null!;
    [Authored] private SceneObject _completedObject = null!;
    [Authored] private SecretData _secret = null!;
    [Authored] private SecretsSavedDataHolder _savedData = null!;

    /// <summary>
    /// The stream carries keys, not SecretData, so the match relies on each secret having its own
    /// key.
    /// </summary>
    protected override void OnCreated() => SwitchAfter(
        _notCompletedObject, _completedObject, _savedData.IsSecretFound(_secret), _savedData.OnSecretDiscovered.Where(key => key == _secret.Key));
}

/// <summary>Reports each found secret to analytics.</summary>
public sealed class SecretLogger : Component
{
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    protected override void OnStarted() =>
        _secretSavedData.OnSecretDiscovered.Subscribe(static key => AnalyticsManager.CurrentPlatform.LogEvent("Secret", key)).AddTo(this);
}
