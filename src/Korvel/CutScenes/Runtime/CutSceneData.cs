using SceneTools;
using Tools;

namespace CutScenes;

/// <summary>A story page shown between two places: a text with its own music, followed by the next scene.</summary>
public sealed class CutSceneData : SceneReferenceHolder, ITransitionScene, ISpawnPoint
{
    [Authored] private AudioClip? _music;
    /// <summary>Fills the screen behind the text.</summary>
    [Authored] private Lazy<Sprite>? _picture;
    [Authored] private GameText _text = new();
    [Authored] private bool _displayOnlyOnce = true;
    [Authored] private CutSceneSavedDataHolder _savedData = null!;
    [Authored] private SceneReferenceHolder _nextSceneToLoad = null!;
    /// <summary>Where the player arrives in the next scene.</summary>
    [Authored] private SpawnPoint _targetSpawnPoint = null!;

    public AudioClip? Music => _music;

    public Sprite? Picture => _picture?.Value;

    public string Text => _text;

    public IScene NextScene => _nextSceneToLoad;

    public string NextScenePath => _nextSceneToLoad.Path;

    public int SpawnPointValue => _targetSpawnPoint.SpawnPointValue;

    public bool SkipAndGoDirectlyToNextScene => _displayOnlyOnce && _savedData.HasBeenSeen(this);
}
