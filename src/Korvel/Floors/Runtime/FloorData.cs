using Dialogue;
using Tools;

namespace Floors;

/// <summary>One floor of a lift.</summary>
public sealed class FloorData : DataAsset
{
    [Authored] private int _floor;
    [Authored] private DialogueNodeData _dialogueTrigger = null!;
    [Authored] private AudioClip? _floorReachedSound;

    public int Floor => _floor;

    /// <summary>A dialogue that ends on this node chooses the floor.</summary>
    public DialogueNodeData DialogueTrigger => _dialogueTrigger;

    public AudioClip? FloorReachedSound => _floorReachedSound;
}

public sealed class FloorDataList : StaticDataHolder<FloorData[]>
{
    public FloorData? GetFloorFromDialogueTrigger(DialogueNodeData? trigger) => Array.Find(Value, floor => floor.DialogueTrigger == trigger);
}
