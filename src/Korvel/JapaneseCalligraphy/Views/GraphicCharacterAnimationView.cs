/*
 * Reveals a character stroke by stroke by shrinking masks that hide its filled strokes. A run with
 * index 0 makes the view rebuild its masks; if the run's index is its own, it starts Reveal, which
 * publishes the current stroke, moves masks and trail each frame, and finally asks the drawer to
 * animate the next index. Hiding covers the strokes again, while new stroke data removes the
 * masks. _currentMasks, CurrentStroke and Paths share one stroke index.
 */
using Tools;

namespace JapaneseCalligraphy;

/// <summary>
/// Covers the strokes of its displayer's character with masks and shrinks them along the brush path. The masks of a stroke lie in
/// front of it and behind all earlier strokes.
/// </summary>
public sealed class GraphicCharacterAnimationView : Component
{
    [Authored] private GraphicsCharacterParameters _parameters = null!;
    [Authored] private StrokeTrail _trail = null!;

    private readonly List<StrokeMask[]> _currentMasks = [];
    private GraphicCharacterDataContainer _data = null!;
    private PrefabBasedPoolHandler _poolHandler = null!;
    private JapaneseCharacterDrawer _drawer = null!;

    public void Animate(float speedMultiplier)
    {
        StopRoutines();
        StartRoutine(Reveal(speedMultiplier));
    }

    public void SetupMask()
    {
        Uncover();
        // The count before adding is the stroke's index. GraphicCharacterView puts stroke 2 at 2 *
        // ZDelta, so its masks at 1.5 * ZDelta lie between it and stroke 1.
        foreach (var stroke in _data.CharacterStrokes.Value?.Cp ?? [])
            _currentMasks.Add(Cover(stroke.P, depth: (_currentMasks.Count - 0.5f) * _parameters.ZDelta));
    }

    protected override void OnCreated()
    {
        _data = this.GetAbove<GraphicCharacterDataContainer>()!;
        _poolHandler = this.Get<PrefabBasedPoolHandler>()!;
        _drawer = this.GetAbove<JapaneseCharacterDrawer>()!;
        _data.CharacterStrokes.Subscribe(_ => Uncover()).AddTo(this);
        _drawer.HideObservable.Subscribe(_ => SetupMask()).AddTo(this);
        _drawer.AnimateObservable.Subscribe(OnAnimate).AddTo(this);
    }

    private void OnAnimate((int Index, float SpeedMultiplier) run)
    {
        if (run.Index == 0)
            SetupMask();
        if (run.Index == _data.Index)
            Animate(run.SpeedMultiplier);
    }

    private void Uncover()
    {
        // Stop first: a running Reveal would go on indexing the masks that are cleared below.
        StopRoutines();
        _data.CurrentStroke.Value = -1;
        _trail.Follow(null, []);
        _poolHandler.ReleaseActiveElements();
        _currentMasks.Clear();
    }

    /// <summary>Creates one mask per segment; adjacent masks share an edge.</summary>
    private StrokeMask[] Cover(Point[] points, float depth)
    {
        var masks = new StrokeMask[points.Length - 1];
        var (halfWidth, padding) = (_parameters.MaskWidth / 2f, _parameters.ExtremityPadding);
        for (var i = 0; i < masks.Length; i++)
        {
            var (from, to) = (At(i), At(i + 1));
            // Looks two points ahead, so that the edge shared at the next point is square to the
            // chord across both segments and not to one of them. The last segment uses its own
            // direction.
            var along = At(Math.Min(i + 2, points.Length - 1)) - from;
            // Coinciding points have no direction, and normalizing a zero vector would give NaN
            // corners.
            along = along.Length() > 1e-5f ? Vector2.Normalize(along) : Vector2.Zero;
            var side = new Vector2(-along.Y, along.X) * halfWidth;
            // Takes effect only on the first mask, as later ones start from the previous mask's B
            // and D.
            from -= along * padding;
            if (i == masks.Length - 1)
                to += along * padding;

            var (a, c) = i == 0 ? (from + side, from - side) : (masks[i - 1].Corners.B, masks[i - 1].Corners.D);
            masks[i] = _poolHandler.Get().Get<StrokeMask>()!;
            masks[i].Transform.LocalDepth = depth;
            masks[i].Cover(a, to + side, c, to - side);
        }

        return masks;

        Vector2 At(int index) => new(points[index].X, -points[index].Y);
    }

    /// <summary>Every segment of a stroke gets an equal share of its time.</summary>
    private IEnumerator<Wait> Reveal(float speedMultiplier)
    {
        // Wait a frame, so that the next displayer is notified of the start before it is told to animate.
        if (_currentMasks.Count == 0)
            yield return Wait.Frame;

        var duration = _parameters.StrokeDrawDuration / speedMultiplier;
        for (var stroke = 0; stroke < _currentMasks.Count; stroke++)
        {
            _data.CurrentStroke.Value = stroke;
            _trail.Follow(_data.CharacterStrokes.Value!.Paths[stroke], _currentMasks[stroke]);
            _trail.Transform.LocalDepth = (stroke - 0.75f) * _parameters.ZDelta;
            for (var elapsed = 0f; elapsed < duration; elapsed += Time.Delta)
            {
                Withdraw(_currentMasks[stroke], elapsed / duration);
                yield return Wait.Frame;
            }

            // The loop ends without showing a share of exactly 1, so this uncovers the rest of the
            // stroke.
            Withdraw(_currentMasks[stroke], 1);
        }

        _trail.Follow(null, []);
        _data.CurrentStroke.Value = -1;
        // The next index gets speed 1, whatever multiplier this run had.
        _drawer.Animate(_data.Index + 1, 1);
    }

    /// <summary>
    /// With 4 masks and a share of 0.6 the product is 2.4, so the masks get 1, 1, 0.4 and 0.
    /// </summary>
    private void Withdraw(StrokeMask[] masks, float share)
    {
        for (var i = 0; i < masks.Length; i++)
            masks[i].Revealed = Math.Clamp(share * masks.Length - i, 0, 1);
        _trail.Refresh();
    }
}
