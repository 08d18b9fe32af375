using InputSystemTools;
using Japanese;
using Localization;
using Tools;
using UITools;

/// <summary>Helps a beginner who knows the word, but not yet which letters write it: ん needs two n before a vowel.</summary>
public abstract class TypingSlipHelpView : WidgetWithContent
{
    private const string MissingN = "Lesson/TypingHelp/MissingN";

    [Authored] private VirtualKeyboardInputData _inputData = null!;
    [Authored] private Label _text = null!;

    /// <summary>Null while nothing is to be written.</summary>
    protected abstract string? ExpectedAnswer { get; }

    protected override void OnEnabled() => _inputData.ValueProperty.Subscribe(ShowHelp).AddToEnabled(this);

    /// <summary>Null when the kana that was written tells of no slip.</summary>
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

/// <summary>Also tells what lessons may give away: what sounds like わ may be は, and a long vowel goes on with う.</summary>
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
