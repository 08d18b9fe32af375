/*
 * Moves the player by recording the destination's tag and spawn point and then asking the scene
 * loader to replace the open scenes. Trigger, Teleport and the parameterless LoadScene share one
 * path, which prefers an override, then follows a chain of transition scenes, and otherwise takes
 * the authored destination. Each route ends in the LoadScene overload that takes a scene.
 */
using Tools;

namespace SceneTools;

/// <summary>Takes the player to another scene, where they arrive at a spawn point.</summary>
public sealed class SceneTeleporter : Component, ITriggerable, ISceneLoader, ITeleporter
{
    [Authored] private SceneReferenceHolder _destinationScene = null!;
    [Authored] private SpawnPoint? _destinationSpawnPoint;
    [Authored] private SpawnPointVariable _spawnPoint = null!;
    [Authored] private SceneLoader.LoadingType _loadingType = SceneLoader.LoadingType.LoadingScreen;
    [Authored] private bool _transitionIn = true;
    [Authored] private bool _transitionOut = true;
    [Authored] private SceneTagSaveData _saveData = null!;
    [Authored] private bool _save = true;
    [Authored] private bool _delayFrame;

    private IScene? _overrideScene;
    private int _overridedSpawnPoint = SpawnPointVariable.NoValue;

    public void LoadScene()
    {
        // An override is loaded as given: even if it is a transition scene, its skip flag is not
        // consulted here.
        if (_overrideScene != null)
            LoadScene(_overrideScene, _overridedSpawnPoint);
        else if (_destinationScene is ITransitionScene)
            LoadThroughTransitions(_destinationScene);
        else
            LoadScene(_destinationScene, _destinationSpawnPoint?.SpawnPointValue ?? SpawnPointVariable.NoValue);
    }

    /// <summary>While another load runs, nothing happens: neither the saved scene nor the spawn point changes.</summary>
    public void LoadScene(IScene scene, int spawnPoint = SpawnPointVariable.NoValue)
    {
        if (SceneLoader.Instance.IsBusy)
            return;

        // Only a holder has a tag to save; for another kind of IScene the saved scene stays as it
        // was.
        if (scene is SceneReferenceHolder reference)
            _saveData.UpdateSceneTag(reference.Tag, _save);
        // Set even to NoValue, so that the value of an earlier trip does not carry over.
        _spawnPoint.Set(spawnPoint);
        if (_delayFrame)
            After.Frames(1).Subscribe(_ => Open(scene)).AddTo(this);
        else
            Open(scene);
    }

    /// <summary>Replaces the authored destination.</summary>
    public void OverrideScene(IScene scene, int spawnPoint) => (_overrideScene, _overridedSpawnPoint) = (scene, spawnPoint);

    public void Trigger(SceneObject? source = null) => LoadScene();

    public bool CanBeTeleported(SceneObject target) => true;

    public void Teleport(SceneObject target) => LoadScene();

    /// <summary>Skips over the transition scenes that should be skipped; the last of them supplies the spawn point.</summary>
    private void LoadThroughTransitions(IScene scene)
    {
        var spawnPoint = SpawnPointVariable.NoValue;
        while (scene is ITransitionScene transition)
        {
            // Overwritten in each round. If A is skipped and leads to the plain scene B, B is
            // loaded with A's spawn point; if A is not skipped, A itself is loaded with it.
            spawnPoint = (scene as ISpawnPoint)?.SpawnPointValue ?? SpawnPointVariable.NoValue;
            if (!transition.SkipAndGoDirectlyToNextScene)
                break;

            scene = transition.NextScene;
        }

        LoadScene(scene, spawnPoint);
    }

    private void Open(IScene scene) =>
        SceneLoader.Instance.LoadScene(scene.ScenePath, _loadingType, LoadSceneMode.Single, _transitionIn, _transitionOut, preventBeginFadeEffect: false);
}
