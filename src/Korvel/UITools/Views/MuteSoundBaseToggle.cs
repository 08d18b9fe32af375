/*
 * A toggle whose on state means that the sound is audible. Subclasses supply the bound value and
 * EnableSound, while this class keeps the speaker sprite and background colour in step.
 */
using Tools;

namespace UITools;

/// <summary>Mutes and unmutes a sound, and shows the current state.</summary>
public abstract class MuteSoundBaseToggle : ReactiveToggle
{
    [Authored] private Image _speakerImage = null!;
    [Authored] private Sprite _muteSprite = null!;
    [Authored] private Sprite _notMuteSprite = null!;
    [Authored] private GameColor _muteColor = null!;
    [Authored] private GameColor _notMuteColor = null!;
    [Authored] private GameColorApplier _backgroundColorApplier = null!;

    /// <summary>
    /// Sealed so that a subclass cannot switch the sound without updating the look.
    /// </summary>
    protected sealed override void SetEnabled(bool isEnabled)
    {
        EnableSound(isEnabled);
        Show(isEnabled);
    }

    protected abstract void EnableSound(bool isEnable);

    /// <summary>
    /// Draws the initial state from the bound value, without calling EnableSound.
    /// </summary>
    protected override void OnStarted() => Show(EnableProperty.Value);

    private void Show(bool isEnabled)
    {
        _speakerImage.Sprite = isEnabled ? _notMuteSprite : _muteSprite;
        _backgroundColorApplier.OverrideColor(isEnabled ? _notMuteColor : _muteColor);
    }
}
