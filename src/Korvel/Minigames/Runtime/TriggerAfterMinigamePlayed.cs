using Tools;

namespace Minigames;

/// <summary>Fires when its scene starts, or is reactivated after a minigame, if the minigame has been played.</summary>
public sealed class TriggerAfterMinigamePlayed : BaseTrigger
{
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private MinigameData _minigame = null!;

    protected override void OnEnabled() => After.Frames(1)
        .Where(_ => _minigameSavedData.HasPlayedGame(_minigame.Key) && !HasNoEffect())
        .Subscribe(_ => Trigger())
        .AddToEnabled(this);
}
