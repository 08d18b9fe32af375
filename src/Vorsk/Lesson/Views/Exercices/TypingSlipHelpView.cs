using InputSystemTools;
using Japanese;
using Localization;
using UITools;

/// <summary>Shows a hint after a typical romaji typing mistake, such as a single n for ん before a vowel.</summary>
public abstract class TypingSlipHelpView : WidgetWithContent
{
    private const string MissingN = "Lesson/TypingHelp/MissingN";

    [Authored] private VirtualKeyboardInputData _inputData = null!;
    [Authored] private Label _text = null!;

    /// <summary>Null while no typed answer is expected.</summary>
    protected abstract string? ExpectedAnswer { get; }

    protected override void OnEnabled() => _inputData.ValueProperty.Subscribe(ShowHelp).AddToEnabled(this);

    /// <summary>The hint for the first wrong character, at index <paramref name="slip"/>; null if it is no known mistake.</summary>
    protected virtual string? GetHelp(string typed, string answer, int slip)
    {
        var keys = "n" + typed[slip].ToString().GetRomanji();
        return slip > 0 && answer[slip - 1] is 'ん' or 'ン' && answer[slip..].GetRomanji().StartsWith(keys, StringComparison.Ordinal)
            ? new LocalizedString(MissingN).Replace("#KEYS", string.Join(' ', keys.AsEnumerable()))
            : null;
    }

    private void ShowHelp(string typed)
    {
        var answer = ExpectedAnswer ?? "";
        var slip = typed.Zip(answer).TakeWhile(static pair => pair.First == pair.Second).Count();
        var help = slip < typed.Length && slip < answer.Length ? GetHelp(typed, answer, slip) : null;
        Show(help != null);
        if (help != null)
            _text.Text = help;
    }
}

/// <summary>Adds hints that would give away too much in a test: は read as わ, and a missing う in a long vowel.</summary>
public sealed class LessonTypingSlipHelpView : TypingSlipHelpView
{
    private const string HaSaidWa = "Lesson/TypingHelp/HaSaidWa";
    private const string LongVowel = "Lesson/TypingHelp/LongVowel";

    protected override string? ExpectedAnswer => (this.GetAbove<LessonDataContainer>()!.CurrentExercice.Value as TextAnswerBasedExercice)?.GetCorrectAnswer();

    protected override string? GetHelp(string typed, string answer, int slip)
    {
        if ((typed[slip], answer[slip]) is ('わ', 'は'))
            return new LocalizedString(HaSaidWa).GetText();

        var isTailMissing = answer[slip] == 'う' && slip + 1 < answer.Length && typed[slip] == answer[slip + 1];
        return isTailMissing ? new LocalizedString(LongVowel).GetText() : base.GetHelp(typed, answer, slip);
    }
}

public sealed class TestTypingSlipHelpView : TypingSlipHelpView
{
    protected override string? ExpectedAnswer => (this.GetAbove<TestDataContainer>()!.CurrentQuestion.Value?.Answer as OpenQuestionAnswer)?.GetFirstAnswer();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        this.GetAbove<TestDataContainer>()!.LastAnswer.Subscribe(_ => Show(false)).AddToEnabled(this);
    }
}
