using Tools;

namespace RPG2D;

/// <summary>Fires whenever the player enters the parent <see cref="AutoInteractor"/>.</summary>
public sealed class OnAutoInteractionTrigger : BaseTrigger
{
    protected override void OnStarted() =>
        this.GetAbove<AutoInteractor>()!.OnAutoInteractionStarted.Subscribe(_ => Trigger()).AddTo(this);
}
