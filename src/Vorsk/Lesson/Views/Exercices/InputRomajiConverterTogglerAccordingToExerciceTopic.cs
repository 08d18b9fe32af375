/*
 * Sets the romaji converter to katakana or hiragana whenever an exercise with a text answer
 * becomes current; other exercises are filtered out.
 */
using Japanese;
using Japanese.VirtualKeyboards;

/// <summary>Turns typed letters into the script of the answer.</summary>
public sealed class InputRomajiConverterTogglerAccordingToExerciceTopic : Component
{
    protected override void OnEnabled() =>
        this.GetAbove<LessonDataContainer>()!.CurrentExercice.OfType<Exercice?, TextAnswerBasedExercice>().Subscribe(Prepare).AddToEnabled(this);

    private void Prepare(TextAnswerBasedExercice exercice)
    {
        var converter = this.Get<InputFieldRomajiToKanaConverter>()!;
        // The first character decides for the whole answer: コーヒー turns katakana mode on. An empty
        // answer leaves the mode as it was, but the input is still reset.
        if (exercice.GetCorrectAnswer() is [var first, ..])
            converter.SetMode(first.IsKatakana());
        converter.ResetInput();
    }
}
