/*
 * Plays the ShakingAnimator on its own object whenever the minigame reports a fail.
 */
using UITools;

namespace Minigames;

public sealed class ScreenShakerOnWrongAnswer : MinigameComponent
{
    protected override void OnStarted() => _events.OnFail.Subscribe(_ => this.Get<ShakingAnimator>()!.Animate()).AddTo(this);
}
