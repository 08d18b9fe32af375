/*
 * Passes each change of the text field to the question on the same object, and empties the field
 * whenever it is enabled.
 */
namespace Survey;

public sealed class SurveyInputField : Component
{
    private TextField _field = null!;

    protected override void OnCreated()
    {
        var question = this.Get<SurveyQuestionDataContainer>()!;
        _field = this.Get<TextField>()!;
        _field.CharacterLimit = question.Question.LimitChar;
        _field.Changed.Subscribe(question.Answer).AddTo(this);
    }

    protected override void OnEnabled() => _field.Text = "";
}
