/*
 * Sets the converter to the script of each question's first answer while this component is
 * enabled, and resets its input.
 */
using Japanese;
using Japanese.VirtualKeyboards;

/// <summary>Turns typed letters into the script of the answer.</summary>
public sealed class InputRomajiConverterTogglerAccordingToTestedEntry : Component
{
    private InputFieldRomajiToKanaConverter _converter = null!;

    public void OnQuestionChanged(TestQuestion testQuestion)
    {
        // Only the first character decides: カメラ gives true, ねこ false. The first answer must not be
        // empty, or the index throws.
        _converter.SetMode(testQuestion.Answer.GetFirstAnswer()[0].IsKatakana());
        _converter.ResetInput();
    }

    protected override void OnCreated() => _converter = this.Get<InputFieldRomajiToKanaConverter>()!;

    protected override void OnEnabled() =>
        this.GetAbove<TestDataContainer>()!.CurrentQuestion.WhereNotNull().Subscribe(OnQuestionChanged).AddToEnabled(this);
}
