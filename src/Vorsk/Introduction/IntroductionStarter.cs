/*
 * Starts the introduction held by the container found through this component, either at once or on
 * the scene loader's signal.
 */
using SceneTools;

public sealed class IntroductionStarter : Component
{
    /// <summary>True to begin when the loading screen has gone.</summary>
    [Authored] private bool _waitForSceneToBeLoaded = true;

    private IntroductionDataContainer _introductionData = null!;

    /// <summary>
    /// Views such as IntroductionTextView subscribe in OnCreated, so they are listening before the
    /// first step is emitted; a Subject doesn't repeat it for latecomers.
    /// </summary>
    protected override void OnStarted()
    {
        _introductionData = this.Get<IntroductionDataContainer>()!;
        if (_waitForSceneToBeLoaded)
            SceneLoader.Instance?.OnSceneLoaded.Subscribe(_ => _introductionData.StartIntroduction()).AddTo(this);
        else
            _introductionData.StartIntroduction();
    }
}
