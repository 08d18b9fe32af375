using SceneTools;
using Tools;

namespace Minigames;

/// <summary>A game within the game.</summary>
public sealed class MinigameData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private Sprite? _image;
    [Authored] private SceneReferenceHolder _scene = null!;
    [Authored] private GameText _name = new();
    [Authored] private bool _isOptional;

    public string Key => _key;

    public Sprite? Image => _image;

    public string ScenePath => _scene.Path;

    public new GameText Name => _name;

    public bool IsOptional => _isOptional;
}
