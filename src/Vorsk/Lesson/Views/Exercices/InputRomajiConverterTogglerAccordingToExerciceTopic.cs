using Japanese;
using Japanese.VirtualKeyboards;

// Prepare the text field on their object for each exercise.

/// <summary>Turns typed letters into the script of the answer.</summary>
public sealed class InputRomajiConverterTogglerAccordingToExerciceTopic : Component
{
    protected override void OnEnabled() =>
        this.GetAbove<LessonDataContainer>()!.CurrentExercice.OfType<Exercice?, TextAnswerBasedExercice>().Subscribe(Prepare).AddToEnabled(this);

    private void Prepare(TextAnswerBasedExercice exercice)
    {
        var converter = this.Get<InputFieldRomajiToKanaConverter>()!;
        if (exercice.GetCorrectAnswer() is [var first, ..])
            converter.SetMode(first.IsKatakana());
        converter.ResetInput();
    }
}
