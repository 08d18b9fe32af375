/// <summary>Lets the player write in the text field on its object until the question is answered.</summary>
public sealed class TestInputFieldEnablerAccordingToQuestionStatus : Component
{
    [Authored] private Image? _keyboardIcon;
    [Authored] private SceneObject? _virtualKeyboard;
    [Authored] private bool _alsoHideKeyboard;

    private TextField _inputField = null!;

    public void EnableInputField(bool enable)
    {
        _inputField.Interactable = enable;
        if (_keyboardIcon != null)
            _keyboardIcon.Enabled = enable;
        if (_alsoHideKeyboard)
            _virtualKeyboard?.SetActive(enable);
    }

    protected override void OnCreated()
    {
        _inputField = this.Get<TextField>()!;
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.WhereNotNull().Subscribe(_ => EnableInputField(true)).AddTo(this);
        testData.LastAnswer.Skip(1).WhereNotNull().Subscribe(Close).AddTo(this);
    }

    /// <summary>The keyboard stays visible when the next question starts automatically.</summary>
    private void Close(TestAnswer answer)
    {
        if (answer.DisplayResult)
            EnableInputField(false);
        else
            _inputField.Interactable = false;
    }
}
