/*
 * Keeps the tags of seen cut-scenes in a list and converts it to and from a small serializable
 * class. MarkAsSeen is the way in during play: it announces, stores and saves a new tag, and
 * ignores null or a tag already listed.
 */
using SaveSystem;

namespace CutScenes;

public sealed class SerializableCutSceneData
{
    public string[]? S = [];
}

/// <summary>The cut-scenes that the player has seen, in their order.</summary>
public sealed class CutSceneSavedDataHolder : JsonBasedSaveData<SerializableCutSceneData>
{
    private readonly List<string> _cutSceneTags = [];
    private readonly Subject<string> _onCutSceneSeen = new();

    public IReadOnlyList<string> CutSceneTags => _cutSceneTags;

    public Observable<string> OnCutSceneSeen => _onCutSceneSeen;

    public bool HasBeenSeen(CutSceneData cutScene) => _cutSceneTags.Contains(cutScene.Tag);

    public void MarkAsSeen(CutSceneData? cutScene)
    {
        if (cutScene == null || HasBeenSeen(cutScene))
            return;

        // Subscribers run before the tag is added, so HasBeenSeen still returns false for it in
        // their handlers.
        _onCutSceneSeen.OnNext(cutScene.Tag);
        _cutSceneTags.Add(cutScene.Tag);
        Save();
    }

    protected override void ClearContent() => _cutSceneTags.Clear();

    /// <summary>
    /// Appends to the list instead of replacing it; a null array counts as empty.
    /// </summary>
    protected override void Load(SerializableCutSceneData data) => _cutSceneTags.AddRange(data.S ?? []);

    protected override SerializableCutSceneData ToSerializableData() => new() { S = [.. _cutSceneTags] };
}
