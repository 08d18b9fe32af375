/*
 * Pairs a score increment with the position of a success and shows it there on a pooled label.
 */
using Minigames;
using Tools;
using UITools;

namespace VelmiraKanji.Views;

/// <summary>Shows the points of each success where it happened.</summary>
public sealed class VelmiraKanjiScoreIncreaseDisplayer : Component
{
    private const float HoldSec = 0.4f;

    [Authored] private GameScoreVariable _score = null!;

    public void OnScoreIncremented(int increment, Vector2 position)
    {
        var pool = this.Get<PrefabBasedPoolHandler>()!;
        var points = pool.Get();
        points.GetBelow<Label>()!.Text = $"+{increment}";
        points.Transform.Position = position;
        var fade = points.Get<FadeAnimator>()!;
        // Release waits for the end of the reverse fade, so that a label still in view is not
        // reused.
        fade.Animate(() => fade.ReverseAnimate(() => pool.Release(points), HoldSec));
    }

    /// <summary>
    /// Either stream can emit a pair, the first with one stale half; OncePerFrame lets one through
    /// a frame.
    /// </summary>
    protected override void OnEnabled() => _score.OnScoreIncremented
        .CombineLatest(VelmiraKanjiEvents.Instance.OnSuccess, static (increment, success) => (increment, success.Position))
        .OncePerFrame()
        .Subscribe(scored => OnScoreIncremented(scored.increment, scored.Position))
        .AddToEnabled(this);
}
