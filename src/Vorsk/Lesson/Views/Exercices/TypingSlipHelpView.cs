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

    protected override void OnEnabled() => _inputData.ValueProperty.Subscribe(ShowHelp).AddToEnabled(this);

    /// <summary>The name of the hint; null if the mistake is not one of typing.</summary>
    protected virtual string? GetHelp(TypingSlip slip) =>
        slip.IsNMissingAfterSyllabicN ? "MissingN"
        : slip.IsSyllabicNTypedOnce ? "SingleN"
        : slip.IsLongVowelSpeltOtherwise ? LongVowel
        : slip.IsSmallKanaLarge || slip.IsSmallVowelMissing ? "SmallKana"
        : null;

    private void ShowHelp(string typed)
    {
        var slip = TypingSlip.Find(typed, ExpectedAnswers);
        var help = slip == null ? null : GetHelp(slip);
        Show(help != null);
        if (help != null)
            _text.Text = new LocalizedString("Lesson/TypingHelp/" + help)
                .Replace("#KANA", slip!.Kana).Replace("#KEYS", slip.Keys).Replace("#SOUND", slip.Sound);
    }
}

/// <summary>Adds hints that would give away too much in a test: a kana written by its sound, and a long vowel written short.</summary>
public sealed class LessonTypingSlipHelpView : TypingSlipHelpView
{
    protected override string[] ExpectedAnswers => (this.GetAbove<LessonDataContainer>()!.CurrentExercice.Value as TextAnswerBasedExercice)?.CorrectAnswers ?? [];

    protected override string? GetHelp(TypingSlip slip) =>
        slip.IsSpeltAsItSounds ? "SoundsAlike"
        : slip.IsLongVowelShort ? LongVowel
        : base.GetHelp(slip);
}

public sealed class TestTypingSlipHelpView : TypingSlipHelpView
{
    protected override string[] ExpectedAnswers => (this.GetAbove<TestDataContainer>()!.CurrentQuestion.Value?.Answer as OpenQuestionAnswer)?.CorrectAnswers ?? [];

    protected override void OnEnabled()
    {
        base.OnEnabled();
        this.GetAbove<TestDataContainer>()!.LastAnswer.Subscribe(_ => Show(false)).AddToEnabled(this);
    }
}
