using Tools;

namespace Minigames;

/// <summary>Sets the step to 1 when a round begins. Before the scene's first round it is 0.</summary>
public sealed class MinigameStepInitializer : MinigameComponent
{
    [Authored] private IntReactiveVariable _step = null!;

    protected override void OnCreated() => _step.Reset();

    protected override void OnStateChanged(GameState state)
    {
        if (state == GameState.Init)
            _step.SetValue(1, forceNotify: true);
    }
}
