using SaveSystem;
using Tools;

namespace PlayFabHelper;

public sealed class SerializablePlayFabDisplayNameData
{
    public string? N = "";
    public bool D;
    public int R;
}

/// <summary>The name that the leaderboards should show for the player, and when the backend last confirmed it.</summary>
public sealed class PlayFabDisplayNameSaveDataHolder : JsonBasedSaveData<SerializablePlayFabDisplayNameData>
{
    /// <summary>Not yet masked by the profanity filter.</summary>
    public string DisplayName { get; private set; } = "";

    /// <summary>True until the backend has confirmed the name.</summary>
    public bool IsDirty { get; private set; }

    /// <summary>Whole days since the year 1, in UTC.</summary>
    public int LastRefreshDay { get; private set; }

    public void SetDisplayName(string name)
    {
        DisplayName = name;
        MarkAsDirty(isDirty: true, save: true);
    }

    public void MarkAsDirty(bool isDirty, bool save)
    {
        IsDirty = isDirty;
        if (save)
            Save();
    }

    public void SetRefreshTime()
    {
        LastRefreshDay = Time.UtcNow.ToDays();
        Save();
    }

    public bool CanBeRefreshed(int delayInDays) => delayInDays < Time.UtcNow.ToDays() - LastRefreshDay;

    protected override void ClearContent() => (DisplayName, IsDirty) = ("", false);

    protected override void Load(SerializablePlayFabDisplayNameData data) => (DisplayName, IsDirty, LastRefreshDay) = (data.N ?? "", data.D, data.R);

    protected override SerializablePlayFabDisplayNameData ToSerializableData() => new() { N = DisplayName, D = IsDirty, R = LastRefreshDay };
}
