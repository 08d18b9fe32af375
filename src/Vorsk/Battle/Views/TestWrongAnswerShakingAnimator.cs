using UITools;

/// <summary>Shakes its object after each wrong answer.</summary>
public sealed class TestWrongAnswerShakingAnimator : ShakingAnimator
{
    protected override void OnStarted() => this.GetAbove<TestDataContainer>()!.LastAnswer
        .Where(static answer => answer is { IsCorrect: false })
        .Subscribe(_ => Animate())
        .AddTo(this);
}
