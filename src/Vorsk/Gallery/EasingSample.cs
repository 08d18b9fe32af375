/// <summary>Goes to and fro along its parent, so that the gallery shows how an easing moves.</summary>
public sealed class EasingSample : Component
{
    [Authored] private Easing _easing;

    protected override void OnStarted() => Tween
        .To(() => Rect.AnchorMin.X, x => Rect.AnchorMin = Rect.AnchorMax = new Vector2(x, 0.5f), 1, 1.5)
        .Ease(_easing)
        .LoopBackAndForth()
        .AddTo(this);
}
