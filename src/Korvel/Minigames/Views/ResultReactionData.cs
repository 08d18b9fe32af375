/*
 * Authored settings for the words shown after an answer. The isPositive flag selects the chance,
 * word list and colour, while the display time is shared by both cases.
 */
using Tools;

namespace Minigames;

public sealed class ResultReactionData : DataAsset
{
    [Authored] private GameTextArrayDataHolder _positiveReactions = null!;
    [Authored] private GameTextArrayDataHolder _negativeReactions = null!;
    [Authored] private float _positiveApparitionRate = 0.1f;
    [Authored] private float _negativeApparitionRate = 0.1f;
    [Authored] private float _displayDurationSec = 1.5f;
    [Authored] private Color _positiveColor;
    [Authored] private Color _negativeColor;

    public float DisplayDurationSec => _displayDurationSec;

    /// <summary>
    /// Each call asks Chance again, so call it once per answer.
    /// </summary>
    public bool ShouldDisplayReaction(bool isPositive) => Chance.Happens(isPositive ? _positiveApparitionRate : _negativeApparitionRate);

    /// <summary>
    /// The chosen list must hold at least one entry, as the result is taken to be non-null.
    /// </summary>
    public string PickRandomReaction(bool isPositive) => (isPositive ? _positiveReactions : _negativeReactions).Value.PickOneRandomElement()!;

    public Color GetColor(bool isPositive) => isPositive ? _positiveColor : _negativeColor;
}
