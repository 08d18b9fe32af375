using Tooltips;
using UIFlow;
using UITools;

/// <summary>A button that acts on the parent <see cref="TestDataContainer"/>.</summary>
public abstract class TestButton : BasicButton
{
    protected TestDataContainer _testData = null!;

    protected override void OnCreated() => _testData = this.GetAbove<TestDataContainer>()!;
}

public sealed class NextQuestionButton : TestButton
{
    public override void ClickAction() => _testData.GoToNextQuestion();
}

/// <summary>Ends the test early; the answers given so far count.</summary>
public sealed class StopTestButton : TestButton
{
    public override void ClickAction()
    {
        if (_testData.IsTestRunning)
            _testData.FinishTest();
    }
}

public sealed class CurrentTestedEntryMeaningTooltipButton : TestButton
{
    [Authored] private TooltipBlueprint _tooltip = null!;

    public override void ClickAction()
    {
        if (_testData.CurrentTestedWord is { } word)
            TooltipManager.Instance.Create(_tooltip).SetText(word.Meaning).Show();
    }
}

/// <summary>Opens the page of the word that is asked.</summary>
public sealed class TestOpenWordMoreInfoPopupButton : TestButton
{
    [Authored] private UIScreen _wordPopupScreen = null!;
    [Authored] private DictionaryEntryVariable _currentWord = null!;

    public override void ClickAction()
    {
        if (_testData.CurrentTestedWord is not { } word)
            return;

        _currentWord.SetValue(word);
        _wordPopupScreen.Open();
    }
}
