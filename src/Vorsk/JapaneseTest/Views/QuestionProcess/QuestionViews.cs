using System.Text.RegularExpressions;
using MVVM;
using TextTools;
using Tools;
using UITools;

// Views of the current question, whatever its type.

/// <summary>Shows its content from the start of a test to its end. A hurried press neither answers a question nor takes away the solution.</summary>
public sealed class TestQuestionPanelView : WidgetWithContent
{
    protected override void OnCreated()
    {
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.OnTestStarted.Subscribe(_ => Show(true)).AddTo(this);
        testData.OnTestFinished.Subscribe(_ => Show(false)).AddTo(this);
        var guard = _content!.Get<HurriedPressGuard>();
        testData.CurrentQuestion.Subscribe(_ => guard?.Restart()).AddTo(this);
        testData.LastAnswer.Where(static answer => answer is { DisplayResult: true }).Subscribe(_ => guard?.Restart()).AddTo(this);
    }
}

/// <summary>
/// Sets the current question's statement as the model on its object. Once a sentence that was only heard is answered, its translation stands there.
/// </summary>
public sealed class TestQuestionModelSetter : Component
{
    protected override void OnStarted()
    {
        var model = this.Get<ModelContainer>()!;
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.Subscribe(question => model.SetValue(question?.Statement)).AddTo(this);
        testData.LastAnswer
            .Skip(1)
            .Where(static answer => answer is { DisplayResult: true })
            .Select(_ => testData.CurrentQuestion.Value as PutSentenceInCorrectOrderFromAudioQuestion)
            .WhereNotNull()
            .Subscribe(heard => model.SetValue(new TextQuestionStatement(heard.ExempleSentence.Meaning.WithStyle(TextStyle.TestElementHighlight))))
            .AddTo(this);
    }
}

/// <summary>Tells what the player should do.</summary>
public sealed class TestQuestionDescriptionView : BasicText
{
    protected override void OnStarted() => this.GetAbove<TestDataContainer>()!.CurrentQuestion
        .Subscribe(question => Show(question?.Description ?? ""))
        .AddTo(this);

    private void Show(string description)
    {
        SetText(description);
        Object.SetActive(description.Length > 0);
    }
}

/// <summary>Plays its animations with each question.</summary>
public sealed class TestAnimatorOnQuestionChanged : Component
{
    [Authored] private BasicAnimator[] _animators = [];

    protected override void OnStarted() => this.GetAbove<TestDataContainer>()!.CurrentQuestion
        .WhereNotNull()
        .Subscribe(_ => _animators.ForEach(static animator => animator.Animate()))
        .AddTo(this);
}

/// <summary>Shows the question's text. Short texts, such as a single word, are enlarged, and so is the asked word within a sentence.</summary>
public sealed partial class QuestionTextView : BaseReactiveTextView<IText>
{
    private const int LongestShortWord = 3;

    /// <summary>From short to long; texts that are longer than all of them keep the label's own size.</summary>
    [Authored] private QuestionTextSize[] _sizes = [];

    private float _usualSize;

    protected override void OnCreated()
    {
        base.OnCreated();
        _usualSize = _text.FontSize;
    }

    protected override string GetText(IText model)
    {
        var text = model.Text ?? "";
        if (AskedWord().Match(text) is { Success: true } word)
        {
            _text.FontSize = _usualSize;
            return text.Remove(word.Index, word.Length).Insert(word.Index, word.Value.Size(word.Length <= LongestShortWord ? 3 : 2));
        }

        // Latin letters are half as wide as Japanese ones, and never as large as a single kanji.
        var plain = text.WithoutBBCode();
        var length = plain.Any(char.IsAsciiLetter) ? Math.Max(LongestShortWord, (plain.Length + 1) / 2) : plain.Count(static character => !char.IsWhiteSpace(character));
        // The largest sizes leave no room for a hint below, nor does any enlarged text of two lines.
        if (model is IHint { Hint.Length: > 0 })
            length = text.Contains("<br>", StringComparison.Ordinal) ? int.MaxValue : Math.Max(LongestShortWord, length);
        _text.FontSize = Array.Find(_sizes, size => length <= size.Characters)?.Size ?? _usualSize;
        return text;
    }

    [GeneratedRegex(@"(?<=『)\p{L}{1,7}(?=』)")]
    private static partial Regex AskedWord();
}

/// <summary>The font size of texts up to a given length.</summary>
public sealed class QuestionTextSize
{
    [Authored] private int _characters;
    [Authored] private float _size;

    public int Characters => _characters;

    public float Size => _size;
}

/// <summary>When enabled, gives the question's <see cref="RectTransform"/> the anchors, position and size of its own.</summary>
public sealed class QuestionPlace : Component
{
    [Authored] private RectTransform _question = null!;

    protected override void OnEnabled()
    {
        _question.Pivot = Rect.Pivot;
        (_question.AnchorMin, _question.AnchorMax) = (Rect.AnchorMin, Rect.AnchorMax);
        (_question.AnchoredPosition, _question.SizeDelta) = (Rect.AnchoredPosition, Rect.SizeDelta);
    }
}
