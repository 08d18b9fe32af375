namespace Minigames;

/// <summary>Fades the reaction out and gives it back to the pool.</summary>
public sealed class ResultReactionDisplayer : Component
{
    [Authored] private CanvasGroup _canvasGroup = null!;

    protected override void OnEnabled()
    {
        var container = this.Get<ResultReactionDataContainer>()!;
        _canvasGroup.Alpha = 1;
        new Sequence()
            .Append(_canvasGroup.FadeTo(0, container.Data.DisplayDurationSec).Ease(Easing.InOutCubic))
            .Call(() => container.DestroyReaction(Object))
            .AddToEnabled(this);
    }
}
