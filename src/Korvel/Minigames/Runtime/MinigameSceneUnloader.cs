/*
 * Unloads the additional scene once the state enters Leaving, so LeaveGame itself only has to set
 * the state.
 */
using SceneTools;

namespace Minigames;

public sealed class MinigameSceneUnloader : MinigameComponent
{
    protected override void OnStarted() => _events.OnEntered(GameState.Leaving)
        .Subscribe(static _ => AdditionalSceneLoader.Instance.UnloadCurrentAdditionalScene(transitionIn: true, transitionOut: false))
        .AddTo(this);
}
