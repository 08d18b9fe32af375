using Minigames;
using Tools;

namespace Zephrin;

/// <summary>A pool that reclaims all its instances before each play.</summary>
public abstract class FieldPool<T> : MonoPoolHandler<T> where T : Component
{
    [Authored] private MinigameEvents _events = null!;

    protected override void OnStarted() =>
        _events.GameStateProperty.Where(static state => state is GameState.NotStarted or GameState.Init).Subscribe(_ => ReleaseActiveElements()).AddTo(this);
}
