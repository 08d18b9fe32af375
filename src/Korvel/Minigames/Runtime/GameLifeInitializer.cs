/*
 * Refills the lives before a round, and also whenever zen mode changes, even during a round.
 */
namespace Minigames;

public sealed class GameLifeInitializer : MinigameComponent
{
    [Authored] private GameLifeNumberData _maxLife = null!;
    [Authored] private GameLife _currentLife = null!;
    [Authored] private ZenModeReactiveVariable? _zenMode;

    protected override void OnCreated() => _zenMode?.Property.Subscribe(_ => Refill()).AddTo(this);

    protected override void OnStateChanged(GameState state)
    {
        if (state is GameState.NotStarted or GameState.Init)
            Refill();
    }

    /// <summary>
    /// In zen mode int.MaxValue stands for unlimited lives; without a zen variable the authored
    /// number applies.
    /// </summary>
    private void Refill() => _currentLife.Set(_zenMode is { Value: true } ? int.MaxValue : _maxLife.Value);
}
