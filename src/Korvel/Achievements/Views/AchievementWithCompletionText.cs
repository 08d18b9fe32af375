/*
 * Writes the completion share as a whole percentage on enabling, so 2 of 3 unlocked gives 67%;
 * later unlocks wait for the next enabling.
 */
using TextTools;
using Tools;

namespace Achievements;

/// <summary>Shows the share of achievements that are unlocked.</summary>
public sealed class AchievementWithCompletionText : BasicText
{
    [Authored] private GameText _achievementText = new();
    [Authored] private AchievementSaveDataHolder _savedData = null!;

    protected override void OnEnabled() => SetText($"{_achievementText} ({MathF.Round(_savedData.GetCompletionPercent() * 100)}%)");
}
