using Tools;

namespace UITools;

/// <summary>Shakes its rectangle, or that of its parent, from side to side, unless the player has switched shaking off.</summary>
public class ShakingAnimator : BasicAnimator
{
    [Authored] private float _durationSec = 1.2f;
    [Authored] private float _strength = 90;
    [Authored] private int _vibrato = 15;
    [Authored] private float _randomness = 90;
    [Authored] private bool _shakeParent;

    private Sequence? _shaking;

    public override float DefaultDuration => _durationSec;

    public override Sequence Animate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1)
    {
        var sequence = StartSequence().Wait(delay);
        // A second shake would mistake the first one's offset for the rest position.
        if (!AccessibilityOptions.Instance.ScreenShakeDisabled.Value && _shaking is not { IsRunning: true })
        {
            _shaking = sequence;
            var shaken = _shakeParent ? Rect.Parent! : Rect;
            sequence.Append(shaken.Shake(new Vector2(_strength, 0), Duration(overrideDuration, _durationSec), _vibrato, _randomness));
        }

        return sequence.Then(actionAfterAnimation);
    }
}
