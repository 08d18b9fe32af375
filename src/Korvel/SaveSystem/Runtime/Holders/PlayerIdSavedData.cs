using Tools;

namespace SaveSystem;

public sealed class SerializablePlayerIdData
{
    public string? I = "";
}

/// <summary>An anonymous id that distinguishes slots in reports. Each slot gets its own when it first loads.</summary>
public sealed class PlayerIdSavedData : JsonBasedSaveData<SerializablePlayerIdData>
{
    public new string Id { get; private set; } = "";

    public override void LoadDefaultData()
    {
        base.LoadDefaultData();
        Load(new SerializablePlayerIdData { I = Utils.GenerateUniqueId() });
        Save();
    }

    protected override void ClearContent() => Id = "";

    protected override void Load(SerializablePlayerIdData data) => Id = data.I ?? "";

    protected override SerializablePlayerIdData ToSerializableData() => new() { I = Id };
}
