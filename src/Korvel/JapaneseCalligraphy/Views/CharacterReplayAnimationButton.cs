/*
 * Starts the stroke animation at index 0 with the speed multiplier set here.
 */
using UITools;

namespace JapaneseCalligraphy;

public sealed class CharacterReplayAnimationButton : BasicButton
{
    [Authored] private float _speedMultiplier = 1;

    public override void ClickAction() => JapaneseCharacterDrawer.Instance.Animate(0, _speedMultiplier);
}
