/*
 * Reads the best score of one minigame at each call and compares it with authored minimums, which
 * may be in any order.
 */
using Dialogue;
using Minigames;

namespace SocialMinigames;

/// <summary>Chooses the dialogue with the highest minimum that the player's best score reaches.</summary>
public sealed class DialogueSelectorAccordingToMinigameScore : Component, IDialogueSelector
{
    [Authored] private MinigameData _minigame = null!;
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private DialogueNodeData? _defaultDialogue;
    [Authored] private DialogueAndScore[] _dialogueAndScores = [];

    public DialogueNodeData? GetDialogue()
    {
        var best = _minigameSavedData.GetBestScore(_minigame.Key);
        // With minimums 0, 10 and 20 and a best score of 15, 10 wins. If no entry qualifies, MaxBy
        // gives null and the default is returned, which may itself be null.
        return _dialogueAndScores.Where(entry => entry.MinScore <= best).MaxBy(static entry => entry.MinScore)?.Dialogue ?? _defaultDialogue;
    }

    public sealed record DialogueAndScore(int MinScore, DialogueNodeData Dialogue);
}
