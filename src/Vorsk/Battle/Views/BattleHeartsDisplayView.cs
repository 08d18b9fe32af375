/*
 * Each change of the battle's state resets the row: the test state lights as many hearts as the
 * config gives lives, and other states show none. During the test, each wrong answer from
 * TestDataContainer then hides one heart with an animation.
 */
using UITools;

/// <summary>Shows one heart for each remaining life; the last heart is lost first.</summary>
public sealed class BattleHeartsDisplayView : Component
{
    [Authored] private BattleHeartView[] _hearts = [];

    /// <summary>The empty slot behind each heart, which stays visible when the heart is lost.</summary>
    [Authored] private SceneObject[] _places = [];

    private BattleDataContainer _data = null!;
    /// <summary>
    /// Also the index just after the last lit heart.
    /// </summary>
    private int _remainingLife;

    protected override void OnCreated() => _data = this.GetAbove<BattleDataContainer>()!;

    protected override void OnStarted()
    {
        _data.BattleStateProp.Subscribe(OnStateChanged).AddTo(this);
        this.GetAbove<TestDataContainer>()!.LastAnswer
            .Where(static answer => answer is { IsCorrect: false })
            .Subscribe(_ => LoseHeart())
            .AddTo(this);
    }

    private void OnStateChanged(BattleState state)
    {
        _remainingLife = state == BattleState.Test ? _data.BattleData.TestConfig.InitLife : 0;
        // Both arrays are read with the same index, so each heart needs a place. With 3 lives and
        // 5 hearts, indexes 0 to 2 are shown and 3 and 4 hidden.
        for (var i = 0; i < _hearts.Length; i++)
        {
            _places[i].SetActive(i < _remainingLife);
            if (i < _remainingLife)
                _hearts[i].Show();
            else
                _hearts[i].Hide(withAnimation: false);
        }
    }

    private void LoseHeart()
    {
        // Decremented first because the result is the index of the heart to hide: going from 3 to
        // 2 hides the third heart. Below 0 there is none left to hide.
        _remainingLife--;
        if (_remainingLife >= 0)
            _hearts[_remainingLife].Hide(withAnimation: true);
    }
}

public sealed class BattleHeartView : Component
{
    private ScaleAnimator? _scaleAnimator;

    /// <summary>
    /// Fetched on first use, so Show and Hide don't depend on an earlier setup step.
    /// </summary>
    private ScaleAnimator Animator => _scaleAnimator ??= this.Get<ScaleAnimator>()!;

    public void Show()
    {
        Animator.Kill();
        Object.SetActive(true);
        Animator.Animate();
    }

    public void Hide(bool withAnimation)
    {
        Animator.Kill();
        // The object is deactivated only when the reverse animation ends, since it would vanish at
        // once otherwise.
        if (withAnimation)
            Animator.ReverseAnimate(() => Object.SetActive(false));
        else
            Object.SetActive(false);
    }
}
