/*
 * Unlocks reported by the save data are gathered into batches from the start of the component on,
 * and each batch becomes a single message whose wording depends on whether it holds one form or
 * several.
 */
using MicroMessage;
using Tools;

/// <summary>Shows one toast for all conjugation forms that were unlocked together.</summary>
public sealed class ConjugationUnlockedFeedbackView : Component
{
    private const float DurationSec = 1.5f;

    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private ConjugationSaveDataHolder _savedData = null!;
    [Authored] private GameSound? _featureUnlockedSound;
    [Authored] private Color _color;
    [Authored] private GameText _singleConjugationTextUnlocked = new();
    [Authored] private GameText _multipleConjugationTextUnlocked = new();

    protected override void OnStarted() => _savedData.OnUnlocked.Batch().Subscribe(Tell).AddTo(this);

    /// <summary>
    /// Only a batch of exactly one names the form and the type it belongs to; a larger one gets the
    /// general text without a list.
    /// </summary>
    private void Tell(UnlockableConjugationForm[] forms) => MicroMessageManager.Instance.Create(_microMessage)
        .SetText(forms is [var one]
            ? $"{_singleConjugationTextUnlocked}<br>({one.Form.FullText}<br>{one.ConjugableType.Name})"
            : _multipleConjugationTextUnlocked)
        .SetTextColor(_color)
        .SetSound(_featureUnlockedSound)
        .Show(DurationSec);
}
