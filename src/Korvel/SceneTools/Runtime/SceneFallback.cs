namespace SceneTools;

/// <summary>Works out from the rest of a slot where the player goes on when the slot names no scene of its own.</summary>
public abstract class SceneFallback : DataAsset
{
    /// <summary>Null for a slot that is still at the beginning.</summary>
    public abstract string? FindSceneTag();
}
