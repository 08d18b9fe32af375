/*
 * Lets triggers pause or resume the game through GamePauseManager, which ignores requests that
 * change nothing.
 */
namespace Tools;

public sealed class GamePauser : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => GamePauseManager.Instance.PauseGame();
}

public sealed class GameResumer : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => GamePauseManager.Instance.ResumeGame();
}
