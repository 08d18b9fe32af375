using Tools;
using UITools;

/// <summary>Shows the remaining time on the progress bar of its object, which flickers near the end.</summary>
public sealed class BattleTimeLeftView : Component
{
    private const float Tolerance = 0.0001f;

    [Authored] private float _flickerThreshold = 0.2f;
    [Authored] private CanvasContinuousFadeAnimator _fadeAnimator = null!;

    private IProgressBar _progressBar = null!;

    protected override void OnCreated() => _progressBar = this.Get<IProgressBar>()!;

    protected override void OnStarted() => this.GetAbove<BattleTimer>()!.TimeLeftPrc.Subscribe(Show).AddTo(this);

    private void Show(float timeLeft)
    {
        _progressBar.SetValue(timeLeft);
        if (timeLeft < _flickerThreshold)
            _fadeAnimator.StartAnimationIfNeeded();
        else if (Math.Abs(timeLeft - 1) < Tolerance)
        {
            _fadeAnimator.StopAnimation();
            _fadeAnimator.ResetAlphaToOne();
        }
    }
}

/// <summary>Shows its content during the test, unless the battle timer is switched off.</summary>
public sealed class BattleTimeLeftDisplayer : WidgetWithContent
{
    protected override void OnStarted() => this.GetAbove<BattleDataContainer>()!.BattleStateProp
        .Subscribe(state => Show(state == BattleState.Test && !GameOptions.Instance.RemoveTimerFromBattles.Value))
        .AddTo(this);
}

/// <summary>A progress bar whose sprite changes with its value.</summary>
public sealed class StagedProgressBarView : BasicImage, IProgressBar
{
    /// <summary>The sprites from empty to full, each covering an equal range.</summary>
    [Authored] private Sprite[] _stages = [];

    public void SetValue(float value)
    {
        value = Math.Clamp(value, 0, 1);
        _image.FillAmount = value;
        SetSprite(_stages[Math.Min((int)(value * _stages.Length), _stages.Length - 1)]);
    }
}
