namespace JapaneseCalligraphy;

/// <summary>A displayer: holds the character whose meshes its child views build, and renders them to a texture with its camera.</summary>
public sealed class GraphicCharacterDataContainer : Component
{
    /// <summary>Its position in the order in which the displayers are animated.</summary>
    [Authored] private int _index;
    [Authored] private Camera _camera = null!;
    [Authored] private int _resolution = 1024;

    private readonly ReactiveValue<CharacterStrokes?> _characterStrokes = new();
    private readonly ReactiveValue<bool> _controlPointsEnabled = new();
    private readonly ReactiveValue<int> _currentStroke = new(-1);

    public int Index => _index;

    public ReadOnlyReactiveValue<CharacterStrokes?> CharacterStrokes => _characterStrokes;

    public ReadOnlyReactiveValue<bool> ControlPointsEnabled => _controlPointsEnabled;

    /// <summary>The stroke that is being revealed, -1 for none.</summary>
    public ReactiveValue<int> CurrentStroke => _currentStroke;

    public RenderTexture Texture => _camera.Target ??= new RenderTexture(_resolution, _resolution) { IsSmooth = true };

    /// <summary>The camera is disabled while the character is null.</summary>
    public void SetCharacter(CharacterStrokes? character)
    {
        _camera.Target = Texture;
        _camera.Enabled = character != null;
        _characterStrokes.Value = character;
    }

    public void ShowControlPoints(bool show) => _controlPointsEnabled.Value = show;

    protected override void OnDestroyed() => _camera.Target?.Release();
}
