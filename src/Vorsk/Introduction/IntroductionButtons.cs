using SceneTools;
using UITools;

// How the introduction begins, goes on and ends.

public sealed class IntroductionGoToNextStepButton : BasicButton
{
    /// <summary>Waits a frame, so that the click reaches everyone else before.</summary>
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

/// <summary>Lets Pombel tell again how Japanese is written, over whatever the player is doing.</summary>
public sealed class IntroductionReplayButton : BasicButton
{
    [Authored] private IntroductionData _introductionData = null!;

    public override void ClickAction() =>
        AdditionalSceneLoader.Instance.LoadAdditionalScene(_introductionData.IntroductionScenePath, transitionIn: false, transitionOut: false);
}
