using Tools;

/// <summary>Fires after a review test in which every question was answered.</summary>
public sealed class TriggerAfterSmartTestCompleted : BaseTrigger
{
    protected override void OnStarted() => TestEvents.Instance.OnTestFinished
        .Where(static test => test is SmartTest && test.AreAllQuestionsAnswered())
        .Subscribe(_ => Trigger())
        .AddTo(this);
}
