/*
 * Turns each discovery reported by the minigame saved data into one toast, combining the authored
 * blueprint, text, colour and sound with the minigame's own name and image.
 */
using MicroMessage;
using Tools;

namespace Minigames;

/// <summary>Announces a discovered minigame with a toast.</summary>
public sealed class MinigameUnlockedFeedbackView : Component
{
    private const float DurationSec = 3;

    [Authored] private GameText _unlockText = new();
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private GameSound? _featureUnlockedSound;
    [Authored] private Color _color;

    protected override void OnStarted() => _minigameSavedData.OnMinigameDiscovered.Subscribe(Tell).AddTo(this);

    /// <summary>
    /// The marker #VALUE is replaced by the name: "New: #VALUE" with a minigame called Chess shows
    /// "New: Chess".
    /// </summary>
    private void Tell(MinigameData minigame) => MicroMessageManager.Instance.Create(_microMessage)
        .SetText(_unlockText.ToString().Replace("#VALUE", minigame.Name))
        .SetTextColor(_color)
        .SetImage(minigame.Image)
        .SetSound(_featureUnlockedSound)
        .Show(DurationSec);
}
