using SaveSystem;
using Tools;

/// <summary>The stamps of the slot, in the order in which they were earned.</summary>
public sealed class HankoSavedDataHolder : JsonBasedSaveData<SerializableHankoSaveData>
{
    private readonly List<string> _hanko = [];
    private readonly Subject<HankoData> _onHankoUnlocked = new();

    public int Count => _hanko.Count;

    /// <summary>The key of the stamp that was earned last.</summary>
    public string? NewestKey => _hanko.LastOrDefault();

    public Observable<HankoData> OnHankoUnlocked => _onHankoUnlocked;

    public bool IsUnlocked(HankoData hanko) => _hanko.Contains(hanko.Key);

    /// <summary>What a click on the stamp tells; how it was won only once it is earned.</summary>
    public string Describe(HankoData hanko) =>
        IsUnlocked(hanko) ? hanko.Description : GameText.Parse("Hanko/Missing").ToString().Replace("#VALUE", hanko.PrefectureName);

    public void Unlock(HankoData hanko, bool save)
    {
        if (IsUnlocked(hanko))
            return;

        _hanko.Add(hanko.Key);
        _onHankoUnlocked.OnNext(hanko);
        if (save)
            Save();
    }

    protected override void ClearContent() => _hanko.Clear();

    protected override void Load(SerializableHankoSaveData data) => _hanko.AddRange(data.H ?? []);

    protected override SerializableHankoSaveData ToSerializableData() => new() { H = [.. _hanko.Distinct()] };
}

/// <summary>The keys of the earned stamps.</summary>
public sealed class SerializableHankoSaveData
{
    public string[]? H;
}
