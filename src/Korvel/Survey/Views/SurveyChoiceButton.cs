using UITools;

namespace Survey;

/// <summary>Gives one fixed answer, and shows a mark while that is the chosen one.</summary>
public sealed class SurveyChoiceButton : BasicButton
{
    [Authored] private string _value = "";
    [Authored] private SceneObject? _mark;

    private SurveyQuestionDataContainer _question = null!;

    public override void ClickAction() => _question.Answer(_value);

    protected override void OnCreated()
    {
        _question = this.GetAbove<SurveyQuestionDataContainer>()!;
        _question.Data.Response.Subscribe(response => _mark?.SetActive(response?.Responses.GetValueOrDefault(_question.Question) == _value)).AddTo(this);
    }
}
