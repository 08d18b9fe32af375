using SaveSystem;
using Tools;

namespace SceneTools;

public sealed class SerializableSceneTagSaveData
{
    [Authored] public string? Scene = "";
}

/// <summary>Remembers the scene in which the player is.</summary>
public sealed class SceneTagSaveData : JsonBasedSaveData<SerializableSceneTagSaveData>
{
    /// <summary>The pending spawn point, which is reset when the slot is unloaded.</summary>
    [Authored] private SpawnPointVariable? _spawnPoint;

    /// <summary>Used when the slot has no saved scene, or only the default one.</summary>
    [Authored] private Lazy<SceneFallback>? _fallback;

    private readonly ReactiveValue<string> _sceneTagProperty = new("");

    public string SceneTag => _sceneTagProperty.Value;

    public ReadOnlyReactiveValue<string> SceneTagProperty => _sceneTagProperty;

    public void UpdateSceneTag(string? sceneTag, bool save)
    {
        if (string.IsNullOrEmpty(sceneTag) || sceneTag == SceneTag)
            return;

        _sceneTagProperty.Value = sceneTag;
        if (save)
            Save();
    }

    protected override void Load(SerializableSceneTagSaveData data)
    {
        var isAtBeginning = data.Scene == GetDefaultValue().Scene;
        _sceneTagProperty.Value = (isAtBeginning ? _fallback?.Value.FindSceneTag() : null) ?? data.Scene ?? "";
    }

    protected override SerializableSceneTagSaveData ToSerializableData() => new() { Scene = SceneTag };

    protected override void ClearContent()
    {
        _sceneTagProperty.Value = "";
        _spawnPoint?.Reset();
    }
}
