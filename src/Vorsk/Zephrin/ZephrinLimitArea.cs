using Minigames;

namespace Zephrin;

/// <summary>
/// Ends the game when the tip of a kunai reaches its object, unless the kunai was typed in time. In zen mode kunai wait before it.
/// </summary>
public sealed class ZephrinLimitArea : MinigameComponent
{
    /// <summary>In canvas units.</summary>
    private const float WarningDistance = 160, WaitingDistance = 240;

    [Authored] private KunaiCollectionReactiveDataHolder _currentKunai = null!;
    [Authored] private ZenModeReactiveVariable _zenMode = null!;
    /// <summary>Shown while a kunai is near.</summary>
    [Authored] private SceneObject _alarm = null!;

    protected override void OnLateUpdate()
    {
        var (isAnyNear, isReached) = (false, false);
        foreach (var kunai in _currentKunai.Value)
        {
            var distance = Transform.FromWorld(kunai.Rect.ToWorld(kunai.Rect.Area.Min)).X;
            kunai.IsHeld = _zenMode.Value && distance < WaitingDistance;
            kunai.IsNearLimit = !kunai.IsTargeted && !kunai.IsHeld && distance < WarningDistance;
            isAnyNear |= kunai.IsNearLimit;
            isReached |= kunai.IsNearLimit && distance <= 0;
        }

        _alarm.SetActive(isAnyNear);
        if (isReached && IsPlaying)
            _events.GameOver();
    }
}
