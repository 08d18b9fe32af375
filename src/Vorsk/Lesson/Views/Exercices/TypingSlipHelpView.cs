using InputSystemTools;
using Japanese;
using Localization;
using Tools;
using UITools;

/// <summary>
/// Helps a beginner who knows the word, but not yet which letters write it: ん needs two n before a vowel,
/// and what sounds like わ may be は.
/// </summary>
public sealed class TypingSlipHelpView : WidgetWithContent
{
    private const string MissingN = "Lesson/TypingHelp/MissingN";
    private const string HaSaidWa = "Lesson/TypingHelp/HaSaidWa";

    [Authored] private VirtualKeyboardInputData _inputData = null!;
    [Authored] private Label _text = null!;

    protected override void OnEnabled()
    {
        var lesson = this.GetAbove<LessonDataContainer>()!;
        _inputData.ValueProperty
            .Select(typed => lesson.CurrentExercice.Value is TextAnswerBasedExercice exercice ? GetHelp(typed, exercice.GetCorrectAnswer()) : null)
            .Subscribe(ShowHelp)
            .AddToEnabled(this);
    }

    private static string? GetHelp(string typed, string answer)
    {
        var slip = typed.Zip(answer).TakeWhile(static pair => pair.First == pair.Second).Count();
        if (slip >= typed.Length || slip >= answer.Length)
            return null;

        var keys = "n" + typed[slip].ToString().GetRomanji();
        if (slip > 0 && answer[slip - 1] is 'ん' or 'ン' && answer[slip..].GetRomanji().StartsWith(keys))
            return new LocalizedString(MissingN).Replace("#KEYS", string.Join(' ', keys.AsEnumerable()));

        return (typed[slip], answer[slip]) is ('わ', 'は') ? new LocalizedString(HaSaidWa).GetText() : null;
    }

    private void ShowHelp(string? help)
    {
        Show(help != null);
        if (help != null)
            _text.Text = help;
    }
}
