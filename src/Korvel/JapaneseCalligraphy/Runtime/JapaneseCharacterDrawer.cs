using Japanese;
using Tools;

namespace JapaneseCalligraphy;

/// <summary>
/// Renders characters stroke by stroke into textures that screens display. It has one displayer for each half of a digraph such
/// as きゃ. All screens share them, so only the most recently enabled viewer may use them.
/// </summary>
[AssetPath("Singletons/JapaneseCharacterDrawer")]
public sealed class JapaneseCharacterDrawer : SingletonFromAsset<JapaneseCharacterDrawer>
{
    [Authored] private GraphicsCharacterData _kanaStrokesData = null!;
    [Authored] private GraphicsCharacterData _kanjiStrokesData = null!;
    [Authored] private GraphicCharacterDataContainer[] _displayers = [];

    private readonly Subject<(int Index, float SpeedMultiplier)> _animate = new();
    private readonly Subject<Unit> _hide = new();
    private readonly List<Component> _viewers = [];
    private readonly ReactiveValue<Component?> _frontViewer = new();

    public Observable<(int Index, float SpeedMultiplier)> AnimateObservable => _animate;

    public Observable<Unit> HideObservable => _hide;

    public IReadOnlyList<GraphicCharacterDataContainer> Displayers => _displayers;

    /// <summary>The viewer that currently owns the displayers.</summary>
    public ReadOnlyReactiveValue<Component?> FrontViewer => _frontViewer;

    public void AddViewer(Component viewer)
    {
        _viewers.Add(viewer);
        _frontViewer.Value = viewer;
    }

    public void RemoveViewer(Component viewer)
    {
        _viewers.Remove(viewer);
        if (_viewers.Count == 0)
            Reset();
        _frontViewer.Value = _viewers.LastOrDefault();
    }

    public CharacterStrokes? GetStrokes(char character) => (character.IsKana() ? _kanaStrokesData : _kanjiStrokesData).Get(character.ToString());

    public void DrawCharacter(JapaneseCharacter character, Texture? texture, bool withAnimation)
    {
        if (character is Kana)
            DrawKana(character, texture, withAnimation);
        else
            DrawKanji(character, texture, withAnimation);
    }

    public void DrawKana(string kana, Texture? texture, bool withAnimation) => DrawCharacter(_kanaStrokesData.Get(kana), texture, withAnimation);

    public void DrawKanji(string kanji, Texture? texture, bool withAnimation) => DrawCharacter(_kanjiStrokesData.Get(kanji), texture, withAnimation);

    /// <summary>Does nothing if the texture belongs to no displayer.</summary>
    public void DrawCharacter(CharacterStrokes? character, Texture? texture, bool withAnimation)
    {
        Array.Find(_displayers, displayer => displayer.Texture == texture)?.SetCharacter(character);
        if (withAnimation)
            Animate(0, 1);
    }

    public void Reset()
    {
        foreach (var displayer in _displayers)
            displayer.SetCharacter(null);
    }

    /// <summary>Covers the characters until they are animated again.</summary>
    public void Hide() => _hide.OnNext(default);

    /// <summary>Index 0 starts the animation. Each displayer starts the next after its last stroke.</summary>
    public void Animate(int index, float speedMultiplier) => _animate.OnNext((index, speedMultiplier));

    public void ShowControlPoints(bool show)
    {
        foreach (var displayer in _displayers)
            displayer.ShowControlPoints(show);
    }
}
