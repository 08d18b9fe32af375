/*
 * Enabling the component runs the whole sequence: the content appears, the animators start with
 * staggered delays, and two timers play the sound and end the screen. When the longer timer fires,
 * the content is hidden and the battle moves from Started to Introduction. Both timers belong to
 * the enabled period, so disabling the component early hides the content without moving the battle
 * on.
 */
using Tools;
using UITools;

/// <summary>Animates the versus screen, shown before the opponent speaks.</summary>
public sealed class BattleVSScreenAnimator : Component
{
    /// <summary>
    /// Seconds from enabling to the end of the screen. It has to stay above the longest start
    /// delay: the screen animation starts at 1.7 s, which leaves it 1.3 s before the content is
    /// hidden.
    /// </summary>
    public const float Duration = 3;

    private const float PartsDelaySec = 1.3f, ScreenDelaySec = 1.7f, SoundDelaySec = 0.7f;

    [Authored] private BasicAnimator _vsBarAnimation = null!;
    [Authored] private BasicAnimator _vsTextAnimation = null!;
    [Authored] private BasicAnimator _challengeTextAnimation = null!;
    [Authored] private BasicAnimator _screenAnimation = null!;
    [Authored] private FadeAnimator _fadeAnimator = null!;
    [Authored] private GameSound _characterMoveSound = null!;
    [Authored] private SceneObject _content = null!;

    private BattleDataContainer _battleData = null!;
    private AudioSource _source = null!;

    protected override void OnCreated()
    {
        _battleData = this.GetAbove<BattleDataContainer>()!;
        _source = this.Get<AudioSource>()!;
    }

    protected override void OnEnabled()
    {
        _content.SetActive(true);
        _fadeAnimator.Animate();
        foreach (var animator in (BasicAnimator[])[_vsBarAnimation, _vsTextAnimation, _challengeTextAnimation])
            animator.Animate(delay: PartsDelaySec);
        _screenAnimation.Animate(delay: ScreenDelaySec);
        After.Seconds(SoundDelaySec).Subscribe(_ => _source.PlayGameSound(_characterMoveSound, stopCurrent: true)).AddToEnabled(this);
        After.Seconds(Duration).Subscribe(_ => Finish()).AddToEnabled(this);
    }

    protected override void OnDisabled() => _content.SetActive(false);

    private void Finish()
    {
        _content.SetActive(false);
        // The screen may be closing already.
        if (_battleData.BattleStateProp.Value == BattleState.Started)
            _battleData.SetState(BattleState.Introduction);
    }
}
