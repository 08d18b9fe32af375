/*
 * Shows a short coloured message, with an optional sound, whenever the save data announces an
 * unlock. Features restored by loading aren't announced, so they bring no message.
 */
using MicroMessage;
using Tools;

namespace FeatureUnlock;

/// <summary>Notifies the player of each unlocked feature.</summary>
public sealed class UnlockedFeatureFeedbackView : Component
{
    private const float DurationSec = 1.5f;

    [Authored] private GameText _text = new();
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private FeaturesSavedDataHolder _featureData = null!;
    [Authored] private GameSound? _featureUnlockedSound;
    [Authored] private Color _color;

    protected override void OnCreated() => _featureData.OnFeatureUnlocked.Subscribe(Tell).AddTo(this);

    /// <summary>
    /// The feature's own text replaces "#VALUE" in the authored text, which is turned into a plain
    /// string first.
    /// </summary>
    private void Tell(FeatureData feature) => MicroMessageManager.Instance.Create(_microMessage)
        .SetText(_text.ToString().Replace("#VALUE", feature.FeatureText))
        .SetTextColor(_color)
        .SetSound(_featureUnlockedSound)
        .Show(DurationSec);
}
