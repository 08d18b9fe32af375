using SaveSystem;

public sealed class SerializableBattleSavedData
{
    public SerializableBattleData[]? B = [];
}

public sealed class SerializableBattleData
{
    public string K = "";
    public int S;
}

/// <summary>The best result of one battle.</summary>
public sealed record BattleSavedData(string Key, int BestScore)
{
    /// <summary>Far more than the fastest player scores.</summary>
    private const int HighestScore = 1_000_000;

    public string Key { get; set; } = Key;

    public int BestScore { get; set; } = BestScore;

    public int Stars => BattleScoreUtils.GetStarsNumberFromScore(BestScore);

    /// <summary>A score that no battle gives is damaged. The battle stays won, and its next score counts.</summary>
    public static BattleSavedData FromSerializedData(SerializableBattleData data) => new(data.K, data.S is >= 0 and <= HighestScore ? data.S : 0);

    public SerializableBattleData ToSerializable() => new() { K = Key, S = BestScore };
}

/// <summary>The best score of each battle that was ever won.</summary>
public sealed class BattleSavedDataHolder : JsonBasedSaveData<SerializableBattleSavedData>
{
    private readonly Dictionary<string, BattleSavedData> _battleDataDict = [];
    private readonly Subject<BattleSavedData> _onBattleScoreUpdated = new();

    public Observable<BattleSavedData> OnBattleScoreUpdated => _onBattleScoreUpdated;

    /// <summary>Stores the score if it beats the best one.</summary>
    public void SaveBattleScore(string key, int score, bool save)
    {
        if (GetBattleData(key)?.BestScore >= score)
            return;

        var best = _battleDataDict[key] = new BattleSavedData(key, score);
        _onBattleScoreUpdated.OnNext(best);
        if (save)
            Save();
    }

    public bool HasWonBattle(BattleData battleData) => HasWonBattle(battleData.Key);

    public bool HasWonBattle(string battleKey) => _battleDataDict.ContainsKey(battleKey);

    public BattleSavedData? GetBattleData(string key) => _battleDataDict.GetValueOrDefault(key);

    public int GetBestScore(string key) => GetBattleData(key)?.BestScore ?? 0;

    public int GetStars(string key) => GetBattleData(key)?.Stars ?? 0;

    public BattleStarsRecap GetBattleStarsRecap() => new(_battleDataDict.Values.Sum(static battle => battle.Stars), 3 * _battleDataDict.Count);

    public int GetTotalScore() => _battleDataDict.Values.Sum(static battle => battle.BestScore);

    /// <summary>Reads the total number of stars of a slot, which need not be the loaded one.</summary>
    public int ReadTotalScore(string saveDirectory) =>
        (FindData(saveDirectory)?.B ?? []).OfType<SerializableBattleData>().Sum(static battle => BattleSavedData.FromSerializedData(battle).Stars);

    protected override void ClearContent() => _battleDataDict.Clear();

    protected override void Load(SerializableBattleSavedData data)
    {
        foreach (var battle in data.B ?? [])
            _battleDataDict[battle.K] = BattleSavedData.FromSerializedData(battle);
    }

    protected override SerializableBattleSavedData ToSerializableData() =>
        new() { B = [.. _battleDataDict.Values.Select(static battle => battle.ToSerializable())] };

    /// <summary>The stars won, and the maximum for the battles fought so far.</summary>
    public sealed record BattleStarsRecap(int Stars, int TotalGoldStars);
}
