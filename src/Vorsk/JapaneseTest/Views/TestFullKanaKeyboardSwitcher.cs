/// <summary>Shows the small keyboard made for the answer or the full kana keyboard, according to the option.</summary>
public sealed class TestFullKanaKeyboardSwitcher : Component
{
    [Authored] private SceneObject _testKanaKeyboard = null!;
    [Authored] private SceneObject _fullKanaKeyboard = null!;

    protected override void OnEnabled()
    {
        var isFull = GameOptions.Instance.FullKanaKeyboardForTest.Value;
        _fullKanaKeyboard.SetActive(isFull);
        _testKanaKeyboard.SetActive(!isFull);
    }
}
