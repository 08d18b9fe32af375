namespace Survey;

/// <summary>Shows the feedback button, or something else in its place, as the option says.</summary>
public sealed class ObjectSwitcherAccordingToSurveyDisplayOption : Component
{
    [Authored] private SceneObject _button = null!;
    [Authored] private SceneObject? _objectToReplace;

    protected override void OnStarted() => SurveyOptions.Instance.ShowSurveyButton.Property.Subscribe(isShown =>
    {
        _button.SetActive(isShown);
        _objectToReplace?.SetActive(!isShown);
    }).AddTo(this);
}
