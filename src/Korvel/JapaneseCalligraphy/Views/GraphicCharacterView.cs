/*
 * Renders each stroke of the parent container's character as a filled path from a pool. New stroke
 * data makes Build replace all renderers, in the base colour; a new CurrentStroke makes Mark
 * recolour them by their index in _strokes.
 */
using Tools;

namespace JapaneseCalligraphy;

/// <summary>Fills the strokes of its displayer's character, each behind the one before it.</summary>
public sealed class GraphicCharacterView : Component
{
    [Authored] private GraphicsCharacterParameters _parameters = null!;
    [Authored] private Color _color = Color.Black;

    /// <summary>For the stroke that is being revealed.</summary>
    [Authored] private Color _currentColor = Color.Red;

    private readonly List<PathRenderer> _strokes = [];
    private PrefabBasedPoolHandler _poolHandler = null!;

    protected override void OnCreated()
    {
        _poolHandler = this.Get<PrefabBasedPoolHandler>()!;
        var displayer = this.GetAbove<GraphicCharacterDataContainer>()!;
        displayer.CharacterStrokes.Subscribe(Build).AddTo(this);
        displayer.CurrentStroke.Subscribe(Mark).AddTo(this);
    }

    private void Build(CharacterStrokes? character)
    {
        _poolHandler.ReleaseActiveElements();
        _strokes.Clear();
        foreach (var path in character?.Paths ?? [])
        {
            var stroke = _poolHandler.Get().Get<PathRenderer>()!;
            (stroke.Path, stroke.Color) = (path, _color);
            // The count before adding is this stroke's index, so depths run 0, ZDelta, 2 * ZDelta.
            stroke.Transform.LocalDepth = _parameters.ZDelta * _strokes.Count;
            _strokes.Add(stroke);
        }
    }

    /// <summary>
    /// An index of -1 matches no stroke and returns them all to the base colour.
    /// </summary>
    private void Mark(int current)
    {
        for (var i = 0; i < _strokes.Count; i++)
            _strokes[i].Color = i == current ? _currentColor : _color;
    }
}
