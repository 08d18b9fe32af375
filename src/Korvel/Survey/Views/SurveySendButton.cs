using UITools;

namespace Survey;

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
