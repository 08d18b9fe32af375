using InputSystemTools;
using Localization;
using UITools;

/// <summary>Tells which keys to press after a typical mistake in typing romaji, such as a single n for ん before a vowel.</summary>
public abstract class TypingSlipHelpView : WidgetWithContent
{
    protected const string LongVowel = "LongVowel";

    [Authored] private VirtualKeyboardInputData _inputData = null!;
    [Authored] private Label _text = null!;

    /// <summary>All that is right; empty while no typed answer is expected.</summary>
    protected abstract string[] ExpectedAnswers { get; }

    protected override void OnEnabled() => _inputData.ValueProperty.Subscribe(_ => ShowHelp()).AddToEnabled(this);

    /// <summary>The name of the hint; null if the mistake is not one of typing.</summary>
    protected virtual string? GetHelp(TypingSlip slip) =>
        slip.IsNMissingAfterSyllabicN ? "MissingN"
        : slip.IsSyllabicNTypedOnce ? "SingleN"
        : slip.IsLongVowelSpeltOtherwise ? LongVowel
        : slip.IsSmallKanaLarge || slip.IsSmallVowelMissing || slip.IsSyllabicNSpeltM ? "SmallKana"
        : slip.IsSpeltAsItSounds && slip.IsAllThatIsWrong ? "SoundsAlike"
        : null;

    /// <summary>The hint for what is typed so far; null if there is none.</summary>
    protected virtual string? Explain(string typed) =>
        TypingSlip.Find(typed, ExpectedAnswers) is { } slip && GetHelp(slip) is { } help
            ? new LocalizedString("Lesson/TypingHelp/" + help).Replace("#KANA", slip.Kana).Replace("#KEYS", slip.Keys).Replace("#SOUND", slip.Sound)
            : null;

    protected void ShowHelp()
    {
        var hint = Explain(_inputData.Value);
        Show(hint != null);
        if (hint != null)
            _text.Text = hint;
    }
}

/// <summary>Adds hints that would give away too much in a test: a long vowel written short, and a kana written by its sound in an unfinished word.</summary>
public sealed class LessonTypingSlipHelpView : TypingSlipHelpView
{
    protected override string[] ExpectedAnswers => (this.GetAbove<LessonDataContainer>()!.CurrentExercice.Value as TextAnswerBasedExercice)?.CorrectAnswers ?? [];

    protected override string? GetHelp(TypingSlip slip) =>
        slip.IsSpeltAsItSounds ? "SoundsAlike"
        : slip.IsLongVowelShort ? LongVowel
        : base.GetHelp(slip);
}

/// <summary>Also tells the expected word, once the player has written another one that fits the question as well.</summary>
public sealed class TestTypingSlipHelpView : TypingSlipHelpView
{
    private TestDataContainer _test = null!;

    protected override string[] ExpectedAnswers => (_test.CurrentQuestion.Value?.Answer as OpenQuestionAnswer)?.CorrectAnswers ?? [];

    protected override void OnCreated() => _test = this.GetAbove<TestDataContainer>()!;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _test.IsExpectedWordShown.Subscribe(_ => ShowHelp()).AddToEnabled(this);
        _test.LastAnswer.Subscribe(_ => Show(false)).AddToEnabled(this);
    }

    protected override string? Explain(string typed) =>
        base.Explain(typed) ?? (_test.IsExpectedWordShown.Value ? new LocalizedString("Test/ExpectedWord").Replace("#WORD", ExpectedAnswers[0]) : null);
}
