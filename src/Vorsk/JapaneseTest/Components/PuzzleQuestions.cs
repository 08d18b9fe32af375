using Tools;

// Puzzles show several questions of a test at once, each with its answers at places of the scene.

/// <summary>Gives the questions of the test to as many holders.</summary>
public sealed class TestQuestionsDataSetter : Component
{
    [Authored] private TestQuestionDataContainer[] _questionDataContainers = [];

    protected override void OnStarted() => this.Get<TestDataContainer>()!.CurrentTest
        .Subscribe(test =>
        {
            for (var i = 0; i < Math.Min(test?.TotalQuestions ?? 0, _questionDataContainers.Length); i++)
                _questionDataContainers[i].SetValue(test!.GetQuestion(i));
        })
        .AddTo(this);
}

/// <summary>Gives one of the choices of a question to the text holder on its object.</summary>
public sealed class TestMultipleChoiceAnswerDataSetter : Component
{
    [Authored] private int _index;

    private ReactiveStringDataContainer _data = null!;

    protected override void OnCreated() => _data = this.Get<ReactiveStringDataContainer>()!;

    protected override void OnStarted() => this.GetAbove<TestQuestionDataContainer>()!.Property
        .Subscribe(question => _data.SetValue((question?.Answer as MultipleChoiceAnswer)?.Choices.ElementAtOrDefault(_index)))
        .AddTo(this);
}

/// <summary>Shows the picture of a question.</summary>
public sealed class TestQuestionStatementSpriteView : Component
{
    /// <summary>The first question stays.</summary>
    [Authored] private bool _isTestStatic;

    private SpriteRenderer _spriteRenderer = null!;

    protected override void OnCreated() => _spriteRenderer = this.Get<SpriteRenderer>()!;

    protected override void OnStarted()
    {
        Observable<TestQuestion?> questions = this.GetAbove<TestQuestionDataContainer>()!.Property;
        if (_isTestStatic)
        {
            _spriteRenderer.Enabled = false;
            questions = questions.Where(static question => question != null).Take(1);
        }

        questions.Subscribe(Show).AddTo(this);
    }

    private void Show(TestQuestion? question)
    {
        var statement = question?.Statement as ImageQuestionStatement;
        _spriteRenderer.Enabled = statement != null;
        if (statement != null)
            _spriteRenderer.Sprite = statement.Image;
    }
}

/// <summary>Answers the question above it with the text on its object. The runner does not go on.</summary>
public sealed class TextQuestionAnswerer : Component, ITriggerable
{
    private TestQuestionDataContainer _testQuestionData = null!;
    private TestDataContainer _testData = null!;

    public void Trigger(SceneObject? source = null)
    {
        if (_testQuestionData.Value is not { } question)
            return;

        _testData.SetQuestion(question);
        question.AnswerQuestion(this.Get<ReactiveStringDataContainer>()!.Value);
    }

    protected override void OnCreated()
    {
        _testQuestionData = this.GetAbove<TestQuestionDataContainer>()!;
        _testData = this.GetAbove<TestDataContainer>()!;
    }
}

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
