namespace SceneTools;

/// <summary>Marks an object as a scene that has spawn points.</summary>
public sealed class SceneWithSpawnPoint : Component;
