using SaveSystem;

namespace SceneTools;

/// <summary>Opens the saved scene each time a slot has loaded or is resumed.</summary>
public sealed class SceneLoaderFromSavedData : Component
{
    [Authored] private SceneTagSaveData _saveData = null!;
    [Authored] private GameSceneList _sceneList = null!;

    /// <summary>Skips the initial fade, because the game's first scene is already covered.</summary>
    [Authored] private bool _preventLoadingFadeEffectAtTheBegining;

    private bool _isDefault;

    protected override void OnCreated() => _saveData.OnDataLoaded.Merge(SaveManager.OnSlotResumed).Subscribe(_ => OpenSavedScene()).AddTo(this);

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

    /// <summary>Handles a saved scene that no longer exists: the holder loads its default data, which triggers this component again.</summary>
    private void OpenDefaultScene()
    {
        _isDefault = true;
        _saveData.FallBackToDefault(new InvalidDataException(SceneLoader.EmptyPathMessage));
        _isDefault = false;
    }
}
