namespace SaveSystem;

/// <summary>Stands in the first scene and loads the slot that was played last.</summary>
public sealed class GameLoaderOnStart : Component
{
    protected override void OnStarted() => SaveManager.Instance.Load();
}
