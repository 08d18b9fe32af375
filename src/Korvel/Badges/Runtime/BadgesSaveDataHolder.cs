using SaveSystem;
using Tools;

namespace Badges;

/// <summary>Keeps the counts of badges that can't be derived from other progress, and saves whenever one changes.</summary>
public sealed class BadgesSaveDataHolder : JsonBasedSaveData<BadgesSavedDataSerializable>
{
    [Authored] private BadgeWithEditableValueData[] _badges = [];

    private IDisposable? _disposable;

    protected override void OnUnloaded() => _disposable?.Dispose();

    protected override void ClearContent()
    {
        // Unsubscribe first, or the zeros would be saved to the file that is about to be loaded.
        _disposable?.Dispose();
        foreach (var badge in _badges)
            badge.SetValue(0, forceNotify: false);
    }

    protected override void Load(BadgesSavedDataSerializable data)
    {
        _disposable?.Dispose();
        foreach (var badge in _badges)
            badge.SetValue(data.B?.FirstOrDefault(row => row?.K == badge.Key)?.V ?? 0, forceNotify: false);

        _disposable = _badges.Select(static badge => badge.Property.Skip(1)).Merge().Subscribe(_ =>
        {
            DevLog.Log("Save badge data");
            Save();
        });
    }

    protected override BadgesSavedDataSerializable ToSerializableData() =>
        new() { B = [.. _badges.Select(static badge => new BadgeSavedDataSerializable { K = badge.Key, V = badge.Property.Value })] };
}

public sealed class BadgesSavedDataSerializable
{
    public BadgeSavedDataSerializable[]? B = [];
}

/// <summary>The key of a badge and its count.</summary>
public sealed class BadgeSavedDataSerializable
{
    public string? K;
    public int V;
}
