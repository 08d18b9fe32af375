/*
 * Unlocks its minigame when triggered and saves at once. For a key already stored UnlockGame
 * returns early, so repeated triggers change nothing.
 */
using Tools;

namespace Minigames;

public sealed class MinigameUnlocker : Component, ITriggerable
{
    [Authored] private MinigameData _minigame = null!;
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;

    public void Trigger(SceneObject? source = null) => Unlock();

    public bool HasNoEffect() => _minigameSavedData.IsGameUnlocked(_minigame.Key);

    public void Unlock() => _minigameSavedData.UnlockGame(_minigame, save: true);
}
