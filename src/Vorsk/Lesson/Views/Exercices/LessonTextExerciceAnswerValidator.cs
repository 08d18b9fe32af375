/*
 * Takes each text submitted on the virtual keyboard, has the current exercise judge it and
 * publishes the result through OnAnswerGiven, to which the views for sound, colour and help
 * listen. The last wrong answer is remembered between submissions, so that a missing end can be
 * added to it.
 */
using InputSystemTools;

/// <summary>Checks the text that the player submits on the keyboard.</summary>
public sealed class LessonTextExerciceAnswerValidator : Component
{
    public readonly record struct AnswerData(bool IsCorrect, string Answer, string CorrectAnswer);

    [Authored] private VirtualKeyboardInputData _virtualKeyboard = null!;

    private readonly Subject<AnswerData> _onAnswerGiven = new();
    private LessonDataContainer _data = null!;
    /// <summary>
    /// Empty after a right answer and on enabling. If it holds ありがと and the player submits う, the
    /// joined text ありがとう counts as the answer.
    /// </summary>
    private string _wrongAnswer = "";

    public Observable<AnswerData> OnAnswerGiven => _onAnswerGiven;

    protected override void OnCreated() => _data = this.GetAbove<LessonDataContainer>()!;

    protected override void OnEnabled()
    {
        _wrongAnswer = "";
        _virtualKeyboard.OnInputSubmit.Subscribe(OnInputValidated).AddToEnabled(this);
    }

    private void OnInputValidated(string input)
    {
        if (_data.CurrentExercice.Value is not TextAnswerBasedExercice exercice)
            return;

        // Whoever adds only the end that was missing, as the hint about long vowels asks, has the whole word.
        if (!_virtualKeyboard.IsCorrected.Value
            && TestInputValidationUtils.InputSafePostProcess(_wrongAnswer + input, charLimit: 0) == exercice.GetCorrectAnswer())
            input = exercice.GetCorrectAnswer();
        // Null means that there is no answer to judge: nothing is published and the remembered
        // wrong answer stays.
        if (TestInputValidationUtils.TakeAnswer(_virtualKeyboard, input, exercice.Expected, exercice.ShowExpectedWord) is not { } answer)
            return;

        var isRight = exercice.SetAnswer(answer);
        _wrongAnswer = isRight ? "" : answer;
        // The keyboard is put into its corrected state before the event, so listeners already find
        // it there.
        if (!isRight)
            _virtualKeyboard.Correct(answer);
        _onAnswerGiven.OnNext(new(isRight, answer, exercice.GetCorrectAnswer()));
    }
}
