using SceneTools;

/// <summary>Loads the first scene when the introduction ends, or returns to where a replay was opened.</summary>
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
