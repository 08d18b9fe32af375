namespace SceneTools;

/// <summary>Opens the scene in which the player left the slot, each time that one has loaded.</summary>
public sealed class SceneLoaderFromSavedData : Component
{
    [Authored] private SceneTagSaveData _saveData = null!;
    [Authored] private GameSceneList _sceneList = null!;

    /// <summary>The scene that the game starts with is covered already.</summary>
    [Authored] private bool _preventLoadingFadeEffectAtTheBegining;

    private bool _isDefault;

    protected override void OnCreated() => _saveData.OnDataLoaded.Subscribe(_ => OpenSavedScene()).AddTo(this);

    private void OpenSavedScene()
    {
        var path = _sceneList.GetPath(_saveData.SceneTag);
        if (path == null && !_isDefault)
        {
            OpenDefaultScene();
            return;
        }

        SceneLoader.Instance.LoadScene(
            path,
            SceneLoader.LoadingType.LoadingScreen,
            LoadSceneMode.Single,
            transitionIn: true,
            transitionOut: false,
            _preventLoadingFadeEffectAtTheBegining);
    }

    /// <summary>A slot may name a scene that the game no longer has. Its holder then loads its default, which leads back here.</summary>
    private void OpenDefaultScene()
    {
        _isDefault = true;
        _saveData.FallBackToDefault(new InvalidDataException(SceneLoader.EmptyPathMessage));
        _isDefault = false;
    }
}
