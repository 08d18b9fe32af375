using Tools;

// Puzzles show several questions of a test at once, each with its answers at places of the scene.

/// <summary>Fires at right or at wrong answers to the questions that it follows.</summary>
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

/// <summary>Fires at answers to whatever is being asked.</summary>
public sealed class TriggerOnAnyTestQuestionAnswered : TriggerOnAnswer
{
    protected override Observable<TestQuestion?> Questions => this.GetAbove<TestDataContainer>()!.CurrentQuestion;
}

/// <summary>Fires at answers to the question of the nearest holder.</summary>
public sealed class TriggerOnTestQuestionAnswer : TriggerOnAnswer
{
    protected override Observable<TestQuestion?> Questions => this.GetAbove<TestQuestionDataContainer>()!.Property;
}
