using SaveSystem;
using Tools;

namespace PlayFabHelper;

public sealed class SerializablePlayerData
{
    public SerializablePlayerDataElement[]? Data = [];
}

public sealed class SerializablePlayerDataElement
{
    public bool D;
    public long S;
    public string K = "";
    public string V = "";
}

/// <summary>The latest player data for the backend, and which entries are still unsent. The caller must save after changes.</summary>
public sealed class PlayFabPlayerDataSaveDataHolder : JsonBasedSaveData<SerializablePlayerData>
{
    private readonly Dictionary<string, PlayerDataElement> _dict = [];

    public bool HasDataToSend(string key) => GetDataToSend(key) != null;

    public string? GetDataToSend(string key) => _dict.GetValueOrDefault(key) is { IsDirty: true } element ? element.Value : null;

    /// <summary>Does nothing if the same value is already stored, whether sent or not.</summary>
    public void StoreDataToSend(string key, string value)
    {
        if (_dict.GetValueOrDefault(key)?.Value != value)
            _dict[key] = new(IsDirty: true, value, Time.UtcNow);
    }

    public void MarkNotDirty(string key) => Mark(key, isDirty: false);

    public void MarkDirty(string key) => Mark(key, isDirty: true);

    protected override void ClearContent() => _dict.Clear();

    protected override void Load(SerializablePlayerData data)
    {
        foreach (var element in data.Data ?? [])
            _dict[element.K] = new(element.D, element.V, DateTime.MinValue.AddSeconds(element.S));
    }

    protected override SerializablePlayerData ToSerializableData() => new()
    {
        Data = [.. _dict.Select(static entry => new SerializablePlayerDataElement { D = entry.Value.IsDirty, S = entry.Value.LastSentDate.ToSeconds(), K = entry.Key, V = entry.Value.Value })],
    };

    private void Mark(string key, bool isDirty)
    {
        if (_dict.TryGetValue(key, out var element))
            _dict[key] = element with { IsDirty = isDirty };
    }

    private sealed record PlayerDataElement(bool IsDirty, string Value, DateTime LastSentDate);
}
