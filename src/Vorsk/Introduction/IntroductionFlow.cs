using SceneTools;
using UITools;

// How the introduction begins, goes on and ends.

public sealed class IntroductionStarter : Component
{
    /// <summary>True to begin when the loading screen has gone.</summary>
    [Authored] private bool _waitForSceneToBeLoaded = true;

    private IntroductionDataContainer _introductionData = null!;

    protected override void OnStarted()
    {
        _introductionData = this.Get<IntroductionDataContainer>()!;
        if (_waitForSceneToBeLoaded)
            SceneLoader.Instance?.OnSceneLoaded.Subscribe(_ => _introductionData.StartIntroduction()).AddTo(this);
        else
            _introductionData.StartIntroduction();
    }
}

/// <summary>Leads from the end of the introduction into the game, or back to where a replay was opened.</summary>
public sealed class IntroductionNextSceneLoader : Component
{
    [Authored] private IntroductionData _introductionData = null!;

    /// <summary>Seconds for the last animation.</summary>
    [Authored] private float _delay = 2;

    private IntroductionDataContainer _data = null!;

    protected override void OnStarted()
    {
        _data = this.Get<IntroductionDataContainer>()!;
        _data.OnIntroductionFinished.Take(1).Subscribe(Leave).AddTo(this);
    }

    private void Leave(bool isFirstTime)
    {
        if (isFirstTime)
            After.Seconds(_delay).Subscribe(_ => LoadNextScene()).AddTo(this);
        else
            AdditionalSceneLoader.Instance.UnloadCurrentAdditionalScene(transitionIn: false, transitionOut: false);
    }

    private void LoadNextScene()
    {
        var teleporter = this.Get<SceneTeleporter>()!;
        teleporter.OverrideScene(_introductionData.NextScene, _introductionData.SpawnPoint);
        teleporter.LoadScene();
    }
}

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
