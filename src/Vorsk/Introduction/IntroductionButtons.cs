using SceneTools;
using UITools;

public sealed class IntroductionGoToNextStepButton : BasicButton
{
    /// <summary>Advances one frame later, so that all other click handlers run first.</summary>
    [Authored] private bool _delayFrame;
    [Authored] private IntroductionDataContainer _introductionData = null!;

    public override void ClickAction()
    {
        if (_delayFrame)
            After.Frames(1).Subscribe(_ => _introductionData.GoToNextStep()).AddTo(this);
        else
            _introductionData.GoToNextStep();
    }
}

/// <summary>Goes back a page of the text, and from its first page to the step before.</summary>
public sealed class IntroductionBackButton : BasicButton
{
    [Authored] private TextTools.TextTyper _typer = null!;
    [Authored] private IntroductionDataContainer _introductionData = null!;

    public override void ClickAction()
    {
        if (!_typer.ReturnToPreviousPage(withTyping: false))
            _introductionData.ReturnToPreviousStep();
    }
}

/// <summary>Replays Pombel's explanation of Japanese writing on top of the current scene.</summary>
public sealed class IntroductionReplayButton : BasicButton
{
    [Authored] private IntroductionData _introductionData = null!;

    public override void ClickAction() =>
        AdditionalSceneLoader.Instance.LoadAdditionalScene(_introductionData.IntroductionScenePath, transitionIn: false, transitionOut: false);
}
