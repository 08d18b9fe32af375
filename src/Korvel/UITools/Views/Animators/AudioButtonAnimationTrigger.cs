using Tools;

namespace UITools;

/// <summary>Pulses while the nearest parent <see cref="IAudioPlayer"/> is playing.</summary>
public sealed class AudioButtonAnimationTrigger : Component
{
    private ContinuousScaleAnimator _scaleAnimator = null!;
    private IAudioPlayer _testAudioPlayer = null!;
    private bool _isAnimationPlaying;

    protected override void OnCreated()
    {
        _scaleAnimator = this.Get<ContinuousScaleAnimator>()!;
        _testAudioPlayer = this.GetAbove<IAudioPlayer>()!;
    }

    protected override void OnUpdate()
    {
        if (_testAudioPlayer.IsPlayingAudio == _isAnimationPlaying)
            return;

        _isAnimationPlaying = !_isAnimationPlaying;
        if (_isAnimationPlaying)
            _scaleAnimator.StartAnimation();
        else
            Rest();
    }

    protected override void OnDisabled() => Rest();

    /// <summary>Stops the pulse and resets the scale, because pixel art looks uneven at any other one.</summary>
    private void Rest()
    {
        _isAnimationPlaying = false;
        _scaleAnimator.StopAnimation();
        Rect.LocalScale = Vector2.One;
    }
}
