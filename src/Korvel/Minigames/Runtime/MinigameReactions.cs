/*
 * Connects minigames to triggers in both directions. Two components act on a minigame when
 * triggered, by unlocking it or opening its scene; two others fire a trigger once it is discovered
 * or has been played. Unlocking and discovery meet in the saved data, which announces a minigame
 * only when its key is new.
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

/// <summary>Opens a minigame when it is triggered.</summary>
public sealed class MinigameOpener : Component, ITriggerable
{
    [Authored] private MinigameData _minigame = null!;

    public void Trigger(SceneObject? source = null) => _minigame.Open();
}

public sealed class TriggerAfterMinigameDiscovered : BaseTrigger
{
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private MinigameData _minigame = null!;

    protected override void OnStarted()
    {
        // The subject keeps no past values, so an unlock that came before this subscription isn't
        // seen.
        if (!HasNoEffect())
            _minigameSavedData.OnMinigameDiscovered.Where(minigame => minigame == _minigame).Subscribe(_ => Trigger()).AddTo(this);
    }
}

/// <summary>Fires when its scene starts, or is reactivated after a minigame, if the minigame has been played.</summary>
public sealed class TriggerAfterMinigamePlayed : BaseTrigger
{
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private MinigameData _minigame = null!;

    /// <summary>
    /// The saved data is read once per enabling, one frame later, not observed.
    /// </summary>
    protected override void OnEnabled() => After.Frames(1)
        .Where(_ => _minigameSavedData.HasPlayedGame(_minigame.Key) && !HasNoEffect())
        .Subscribe(_ => Trigger())
        .AddToEnabled(this);
}
