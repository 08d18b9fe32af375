using InputSystemTools;
using Localization;
using UITools;

/// <summary>
/// Tells which keys to press after a typical mistake in typing romaji, such as a single n for ん before a vowel, and which word is expected
/// once the player has written another one of the same meaning.
/// </summary>
public abstract class TypingSlipHelpView : WidgetWithContent
{
    protected const string LongVowel = "LongVowel";

    [Authored] protected VirtualKeyboardInputData _inputData = null!;
    [Authored] private Label _text = null!;

    /// <summary>Null while no typed answer is expected.</summary>
    protected abstract OpenQuestionAnswer? Expected { get; }

    protected abstract bool IsExpectedWordShown { get; }

    /// <summary>True from when the answer is submitted, until the player writes again or the next question is asked.</summary>
    protected abstract bool IsSubmitted { get; }

    protected override void OnEnabled()
    {
        _inputData.ValueProperty.Subscribe(_ => ShowHelp()).AddToEnabled(this);
        _inputData.IsCorrected.Subscribe(_ => ShowHelp()).AddToEnabled(this);
    }

    /// <summary>The name of the hint; null if the mistake is not one of typing.</summary>
    protected virtual string? GetHelp(TypingSlip slip) =>
        slip.IsNMissingAfterSyllabicN ? "MissingN"
        : slip.IsSyllabicNTypedOnce ? "SingleN"
        : slip.IsLongVowelSpeltOtherwise || slip.IsLongVowelShort && IsSubmitted ? LongVowel
        : slip.IsSmallKanaLarge || slip.IsSmallVowelMissing || slip.IsSyllabicNSpeltM ? "SmallKana"
        : slip.IsSpeltAsItSounds && slip.IsAllThatIsWrong ? "SoundsAlike"
        : null;

    protected void ShowHelp()
    {
        var hint = Expected is { } answer ? Explain(_inputData.Value, answer) : null;
        Show(hint != null);
        if (hint != null)
            _text.Text = hint;
    }

    /// <summary>The hint for what is typed so far; null if there is none.</summary>
    private string? Explain(string typed, OpenQuestionAnswer answer) =>
        TypingSlip.Find(typed, answer.CorrectAnswers, IsSubmitted) is { } slip && GetHelp(slip) is { } help
            ? new LocalizedString("Lesson/TypingHelp/" + help).Replace("#KANA", slip.Kana).Replace("#KEYS", slip.Keys).Replace("#SOUND", slip.Sound)
            : IsExpectedWordShown ? new LocalizedString("Test/ExpectedWord").Replace("#WORD", answer.GetFirstAnswer()) : null;
}

/// <summary>
/// While the player writes, adds hints that would give away too much in a test: a long vowel written short, and a kana written by its sound in
/// an unfinished word.
/// </summary>
public sealed class LessonTypingSlipHelpView : TypingSlipHelpView
{
    protected override OpenQuestionAnswer? Expected => Exercice?.Expected;

    protected override bool IsExpectedWordShown => Exercice is { IsExpectedWordShown: true };

    protected override bool IsSubmitted => _inputData.IsCorrected.Value;

    private TextAnswerBasedExercice? Exercice => this.GetAbove<LessonDataContainer>()!.CurrentExercice.Value as TextAnswerBasedExercice;

    protected override string? GetHelp(TypingSlip slip) =>
        slip.IsSpeltAsItSounds ? "SoundsAlike"
        : slip.IsLongVowelShort ? LongVowel
        : base.GetHelp(slip);
}

/// <summary>The hint stays with a wrong answer until the next question.</summary>
public sealed class TestTypingSlipHelpView : TypingSlipHelpView
{
    private TestDataContainer _test = null!;

    protected override OpenQuestionAnswer? Expected => _test.CurrentQuestion.Value?.Answer as OpenQuestionAnswer;

    protected override bool IsExpectedWordShown => _test.IsExpectedWordShown.Value;

    protected override bool IsSubmitted => _test.IsAnswered;

    protected override void OnCreated() => _test = this.GetAbove<TestDataContainer>()!;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _test.CurrentQuestion.Subscribe(_ => ShowHelp()).AddToEnabled(this);
        _test.LastAnswer.Subscribe(_ => ShowHelp()).AddToEnabled(this);
    }
}
