/*
 * Turns each unlock event of the save data holder into a toast with text, color, sound and image.
 * Achievements restored by loading raise no such event, so they show no toast.
 */
using MicroMessage;
using Tools;

namespace Achievements;

/// <summary>Shows a toast for each unlocked achievement.</summary>
public sealed class AchievementUnlockFeedbackView : Component
{
    private const float DurationSec = 3;

    [Authored] private GameText _feedbackMessage = new();
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private AchievementSaveDataHolder _savedData = null!;
    [Authored] private GameSound? _sound;
    [Authored] private Color _color;

    protected override void OnStarted() => _savedData.OnAchievementUnlocked.Subscribe(Celebrate).AddTo(this);

    /// <summary>
    /// The title replaces #VALUE in the message; a message without that marker is shown unchanged.
    /// </summary>
    private void Celebrate(AchievementData achievement) => MicroMessageManager.Instance.Create(_microMessage)
        .SetText(_feedbackMessage.ToString().Replace("#VALUE", achievement.Title))
        .SetTextColor(_color)
        .SetSound(_sound)
        .SetImage(achievement.Image)
        .Show(DurationSec);
}
