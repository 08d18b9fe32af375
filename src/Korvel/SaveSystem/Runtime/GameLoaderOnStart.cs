namespace SaveSystem;

/// <summary>Loads the most recently played slot. Placed in the first scene.</summary>
public sealed class GameLoaderOnStart : Component
{
    protected override void OnStarted() => SaveManager.Instance.Load();
}
