namespace SceneTools;

/// <summary>Derives the scene to continue in from the slot's other data, when the slot has no saved scene.</summary>
public abstract class SceneFallback : DataAsset
{
    /// <summary>Null for a slot that is still at the beginning.</summary>
    public abstract string? FindSceneTag();
}
