using Tools;

/// <summary>Fires on correct or on wrong answers to the questions that it observes.</summary>
public abstract class TriggerOnAnswer : BaseTrigger
{
    [Authored] private bool _onSuccess;

    protected abstract Observable<TestQuestion?> Questions { get; }

    protected override void OnStarted() => Questions
        .Where(static question => question != null)
        .Select(static question => question!.OnQuestionAnswered)
        .Switch()
        .Where(isCorrect => isCorrect == _onSuccess)
        .Subscribe(_ => Trigger())
        .AddTo(this);
}

/// <summary>Fires on answers to any question of the test.</summary>
public sealed class TriggerOnAnyTestQuestionAnswered : TriggerOnAnswer
{
    protected override Observable<TestQuestion?> Questions => this.GetAbove<TestDataContainer>()!.CurrentQuestion;
}

/// <summary>Fires on answers to the question in the nearest container.</summary>
public sealed class TriggerOnTestQuestionAnswer : TriggerOnAnswer
{
    protected override Observable<TestQuestion?> Questions => this.ListenAbove<TestQuestion>();
}
