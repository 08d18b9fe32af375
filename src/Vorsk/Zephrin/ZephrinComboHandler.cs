/*
 * Feeds the combo from the minigame events: a success counts toward the configured number of
 * answers, a fail resets the combo.
 */
using Minigames;

namespace Zephrin;

public sealed class ZephrinComboHandler : ComboHandler
{
    [Authored] private ZephrinConfig _config = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        _events.OnSuccess.Subscribe(_ => CountSuccess(_config.ConsecutiveAnswersForComboIncrease)).AddTo(this);
        _events.OnFail.Subscribe(_ => _combo.Reset()).AddTo(this);
    }
}
