namespace Engine2D;

/// <summary>
/// Something that an author describes once and the whole game shares by reference: a quest, a screen, a shared value.
/// It exists once for the whole run and outlives scenes.
/// </summary>
public abstract class DataAsset
{
    /// <summary>The content path, which is also its identity.</summary>
    public string Id { get; internal set; } = "";

    public string Name => Id[(Id.LastIndexOf('/') + 1)..];

    /// <summary>Called once, after all authored fields are set.</summary>
    protected virtual void OnLoaded() { }

    /// <summary>Called when the game ends or is reset. Override it to reset run-time values.</summary>
    protected virtual void OnUnloaded() { }

    internal void RunLoaded() => OnLoaded();
    internal void RunUnloaded() => OnUnloaded();
}
