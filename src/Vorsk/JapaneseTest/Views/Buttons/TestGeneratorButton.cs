using MicroMessage;
using Tools;
using UIFlow;
using UITools;

/// <summary>Generates a test with the generator on its object and opens the test screen. Shows a message if there are no questions.</summary>
public sealed class TestGeneratorButton : BasicButton
{
    private const float MessageSec = 3;

    [Authored] private LanguageTestVariable _currentTestVariable = null!;
    [Authored] private UIScreen _testScreen = null!;
    [Authored] private bool _replace;
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private GameText _noTestText = new();

    public override void ClickAction()
    {
        if (this.Get<ILanguageTestGenerator>()!.GenerateTest() is not { TotalQuestions: > 0 } test)
        {
            MicroMessageManager.Instance.Create(_microMessage).SetText(_noTestText).SetTextColor(DB16ColorPalette.VeryDarkViolet).Show(MessageSec);
            return;
        }

        _currentTestVariable.Value = test;
        if (_replace)
            _testScreen.OpenWithReplace();
        else
            _testScreen.Open();
    }
}
