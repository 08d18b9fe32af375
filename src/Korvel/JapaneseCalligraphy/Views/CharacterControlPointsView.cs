/*
 * Draws a numbered disc at each control point of the character held by the nearest parent
 * GraphicCharacterDataContainer. OnCreated combines its enabled flag with its strokes, so a change
 * of either reruns Show, which returns the old discs to the pool and takes new ones. A disabled
 * flag or a missing character arrives as an empty array, which only clears the view.
 */
using Tools;

namespace JapaneseCalligraphy;

/// <summary>Marks the control points of its displayer's character with numbered discs, for checking stroke data.</summary>
public sealed class CharacterControlPointsView : Component
{
    [Authored] private GraphicsCharacterParameters _parameters = null!;

    private PrefabBasedPoolHandler _poolHandler = null!;

    public static VectorPath Circle(VectorPath svg, Vector2 centre, float r)
    {
        // Handle length, about 0.552 of the radius, with which a cubic curve closely follows a
        // quarter circle.
        var handle = 4f / 3 * MathF.Tan(MathF.PI / 8);
        var from = new Vector2(r, 0);
        svg.MoveTo(centre + from);
        for (var quarter = 0; quarter < 4; quarter++)
        {
            // A quarter turn: (r, 0) goes to (0, -r), then (-r, 0), (0, r) and back to the start.
            var to = new Vector2(from.Y, -from.X);
            svg.CurveTo(centre + from + to * handle, centre + to + from * handle, centre + to);
            from = to;
        }

        return svg;
    }

    public void Hide() => _poolHandler.ReleaseActiveElements();

    protected override void OnCreated()
    {
        _poolHandler = this.Get<PrefabBasedPoolHandler>()!;
        var displayer = this.GetAbove<GraphicCharacterDataContainer>()!;
        displayer.ControlPointsEnabled
            .CombineLatest(displayer.CharacterStrokes, static (isEnabled, character) => isEnabled ? character?.Cp ?? [] : [])
            .Subscribe(Show)
            .AddTo(this);
    }

    private void Show(StrokeControlPoints[] strokes)
    {
        Hide();
        // Labels give the point first and then the stroke, both from 1: the third point of the
        // second stroke reads 3,2.
        foreach (var (stroke, points) in strokes.Index())
            foreach (var (number, point) in points.P.Index())
                AddDisc(point, $"{number + 1},{stroke + 1}");
    }

    private void AddDisc(Point point, string text)
    {
        var disc = _poolHandler.Get();
        disc.Get<PathRenderer>()!.Path = Circle(new VectorPath(), point.ToVector2(), _parameters.ControlPointRadius);
        disc.Transform.LocalDepth = _parameters.ControlPointZ;
        var label = disc.Children[0];
        label.SetActive(_parameters.ShowControlPointText);
        label.Transform.LocalPosition = new Vector2(point.X, -point.Y);
        label.Get<DigitsRenderer>()!.Text = text;
    }
}
