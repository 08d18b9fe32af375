using Minigames;

namespace SocialMinigames;

/// <summary>Shows an object only once the player has found the minigame, so that its leaderboard gives nothing away.</summary>
public sealed class UnlockedMinigameDisplayer : Component
{
    [Authored] private MinigameData _minigame = null!;
    [Authored] private MinigameSavedDataHolder _savedData = null!;
    [Authored] private SceneObject _content = null!;

    protected override void OnEnabled() => _content.SetActive(_savedData.IsGameUnlocked(_minigame.Key));
}
