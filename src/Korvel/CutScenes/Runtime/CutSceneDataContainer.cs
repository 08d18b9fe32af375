/*
 * Looks up the cut-scene by the tag in the save data and publishes it to the views through a
 * reactive value. The lookup runs at start or, if _waitForSceneToBeLoaded is set, whenever the
 * loader reports a loaded scene.
 */
using SceneTools;

namespace CutScenes;

/// <summary>Holds the current <see cref="CutSceneData"/> for the scene that all cut-scenes share.</summary>
public sealed class CutSceneDataContainer : Component
{
    [Authored] private SceneTagSaveData _saveData = null!;
    [Authored] private GameSceneList _gameCutSceneList = null!;
    [Authored] private bool _waitForSceneToBeLoaded = true;

    private readonly ReactiveValue<CutSceneData?> _cutScene = new();

    public ReadOnlyReactiveValue<CutSceneData?> CutScene => _cutScene;

    protected override void OnStarted()
    {
        if (_waitForSceneToBeLoaded)
            SceneLoader.Instance?.OnSceneLoaded.Subscribe(_ => Resolve()).AddTo(this);
        else
            Resolve();
    }

    /// <summary>
    /// A result of another type becomes null, so subscribers must accept null.
    /// </summary>
    private void Resolve() => _cutScene.Value = _gameCutSceneList.GetScene(_saveData.SceneTag) as CutSceneData;
}
