using UITools;

namespace Survey;

/// <summary>Provides the question that the widgets on its object and its children answer.</summary>
public sealed class SurveyQuestionDataContainer : Component
{
    [Authored] private string _label = "";

    public SurveyDataContainer Data => field ??= this.GetAbove<SurveyDataContainer>()!;

    public SurveyQuestion Question => field ??= Data.GetQuestion(_label) ?? throw new ContentException($"The survey has no question \"{_label}\".");

    public void Answer(string answer) => Data.AnswerQuestion(Question, answer);
}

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

/// <summary>Can be pressed once all compulsory questions are answered.</summary>
public sealed class SurveySendButton : BasicButton
{
    private SurveyDataContainer _data = null!;

    // Wait a frame, so that a text field that loses the focus by this click has stored its text.
    public override void ClickAction() => After.Frames(1).Subscribe(_ => _data.SendSurvey()).AddTo(this);

    protected override void OnCreated()
    {
        _data = this.GetAbove<SurveyDataContainer>()!;
        _data.Status.Subscribe(status => Enable(status == SurveyStatus.OK)).AddTo(this);
    }
}
