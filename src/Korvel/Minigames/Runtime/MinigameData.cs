/*
 * Describes one minigame as an authored asset, read through properties, and opens its scene on top
 * of the running one. Key ties the asset to the rest: saved scores, unlock checks and analytics
 * events use it, so changing it detaches a minigame from scores already stored.
 */
using SceneTools;
using Tools;

namespace Minigames;

/// <summary>The definition of a minigame.</summary>
public sealed class MinigameData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private Sprite? _image;
    [Authored] private SceneReferenceHolder _scene = null!;
    [Authored] private GameText _name = new();
    [Authored] private GameText _description = new();
    [Authored] private bool _isOptional;

    public string Key => _key;

    public Sprite? Image => _image;

    public string ScenePath => _scene.Path;

    public new GameText Name => _name;

    public GameText Description => _description;

    public bool IsOptional => _isOptional;

    /// <summary>Opens its scene over the current one.</summary>
    public void Open() => AdditionalSceneLoader.Instance.LoadAdditionalScene(ScenePath, transitionIn: true, transitionOut: true);
}
