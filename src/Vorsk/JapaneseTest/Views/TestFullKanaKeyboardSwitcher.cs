/// <summary>Shows the keyboard that the player prefers: the small one of each answer, or all kana.</summary>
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
