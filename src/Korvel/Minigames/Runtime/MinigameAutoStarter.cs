/*
 * Starts the game one frame late, which lets components that start in the same frame subscribe
 * first.
 */
namespace Minigames;

public sealed class MinigameAutoStarter : MinigameComponent
{
    protected override void OnStarted() => After.Frames(1).Subscribe(_ => _events.StartGame()).AddTo(this);
}
