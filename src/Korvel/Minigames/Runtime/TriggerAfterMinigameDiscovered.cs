/*
 * Fires when the saved data announces its minigame as newly unlocked. If the trigger has no effect
 * at start, it doesn't subscribe at all.
 */
using Tools;

namespace Minigames;

public sealed class TriggerAfterMinigameDiscovered : BaseTrigger
{
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private MinigameData _minigame = null!;

    protected override void OnStarted()
    {
        if (!HasNoEffect())
            _minigameSavedData.OnMinigameDiscovered.Where(minigame => minigame == _minigame).Subscribe(_ => Trigger()).AddTo(this);
    }
}
