using Japanese;
using TextTools;
using Tools;
using UITools;

// What a test screen shows once an answer was given.

/// <summary>Shows the result of an answer until the next question, if it is to be shown at all.</summary>
public sealed class TestAnswerDisplayer : Component
{
    [Authored] private BasicAnimator[] _questionAnimators = [];
    [Authored] private SceneObject _answerContainer = null!;
    [Authored] private BasicAnimator[] _answerAnimations = [];

    public void ShowQuestion()
    {
        _answerContainer.SetActive(false);
        _questionAnimators.ForEach(static animator => animator.Animate());
    }

    public void ShowAnswer()
    {
        _answerContainer.SetActive(true);
        _answerAnimations.ForEach(static animator => animator.Animate());
    }

    protected override void OnCreated()
    {
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.Subscribe(_ => ShowQuestion()).AddTo(this);
        testData.LastAnswer.Skip(1).Where(static answer => answer is { DisplayResult: true }).Subscribe(_ => ShowAnswer()).AddTo(this);
    }
}

/// <summary>Lets the player write in the text field on its object until the question is answered.</summary>
public sealed class TestInputFieldEnablerAccordingToQuestionStatus : Component
{
    [Authored] private Image? _keyboardIcon;
    [Authored] private SceneObject? _virtualKeyboard;
    [Authored] private bool _alsoHideKeyboard;

    private TextField _inputField = null!;

    public void EnableInputField(bool enable)
    {
        _inputField.Interactable = enable;
        if (_keyboardIcon != null)
            _keyboardIcon.Enabled = enable;
        if (_alsoHideKeyboard)
            _virtualKeyboard?.SetActive(enable);
    }

    protected override void OnCreated()
    {
        _inputField = this.Get<TextField>()!;
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.WhereNotNull().Subscribe(_ => EnableInputField(true)).AddTo(this);
        testData.LastAnswer.Skip(1).WhereNotNull().Subscribe(Close).AddTo(this);
    }

    /// <summary>The keyboard stays in sight when the next question follows by itself.</summary>
    private void Close(TestAnswer answer)
    {
        if (answer.DisplayResult)
            EnableInputField(false);
        else
            _inputField.Interactable = false;
    }
}

/// <summary>Offers the button to the next question when an answer waits for it.</summary>
public sealed class NextQuestionButtonDisplayer : Component
{
    [Authored] private SceneObject _button = null!;

    public void Show(bool show) => _button.SetActive(show);

    protected override void OnCreated()
    {
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.Subscribe(_ => Show(false)).AddTo(this);
        testData.LastAnswer.Skip(1).Where(static answer => answer is { DisplayNextButton: true }).Subscribe(_ => Show(true)).AddTo(this);
    }
}

/// <summary>The right answer with its other writing and its meaning.</summary>
public sealed class TestQuestionAnswerTextView : BasicText
{
    private const string RightAnswerStyle = "RightAnswer";
    private const float MeaningSize = 0.8f;

    public string GetText(TestQuestion testQuestion)
    {
        var answer = testQuestion.Answer.GetFirstAnswer();
        var text = answer.Bold().WithStyle(RightAnswerStyle);
        if (testQuestion is not IJapaneseWordRelated { JapaneseWord: var word })
            return text;

        if (answer != word.Word)
            text += $" ({word.Word})";
        else if (word.HasKanji())
            text += $" ({word.Reading})";
        return text + "<br>" + word.Meaning.WithStyle(TextStyle.Meaning).Size(MeaningSize);
    }

    protected override void OnStarted() => this.GetAbove<TestDataContainer>()!.CurrentQuestion.Subscribe(Show).AddTo(this);

    private void Show(TestQuestion? question)
    {
        var isShown = question is { Answer: not ISentenceAnswer };
        Object.SetActive(isShown);
        if (isShown)
            SetText(GetText(question!));
    }
}

/// <summary>Marks right and wrong answers with a sign of their own, for eyes that can't tell the colours apart.</summary>
public sealed class TestAnswerMarkView : BasicImage
{
    [Authored] private Sprite _right = null!;
    [Authored] private Sprite _wrong = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.Subscribe(_ => SetEnable(false)).AddTo(this);
        testData.LastAnswer.Skip(1).WhereNotNull().Subscribe(Show).AddTo(this);
    }

    private void Show(TestAnswer answer)
    {
        SetSprite(answer.IsCorrect ? _right : _wrong);
        SetEnable(true);
    }
}
