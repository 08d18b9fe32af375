using MicroMessage;
using Tools;
using UIFlow;
using UITools;

/// <summary>Takes a new test from the generator on its object and opens the screen that runs it. Without questions it says so instead.</summary>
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
