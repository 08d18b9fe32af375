using Tools;

namespace Minigames;

/// <summary>Fires after each right answer, or after each wrong one.</summary>
public sealed class TriggerAfterMinigameAnswer : BaseTrigger
{
    [Authored] private MinigameEvents _events = null!;
    [Authored] private bool _isRight = true;

    protected override void OnEnabled() => (_isRight ? _events.OnSuccess : _events.OnFail).Subscribe(_ => Trigger()).AddToEnabled(this);
}
