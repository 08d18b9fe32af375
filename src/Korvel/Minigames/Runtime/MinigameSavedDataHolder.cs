using SaveSystem;

namespace Minigames;

/// <summary>The best score of each unlocked minigame, in the order of unlocking.</summary>
public sealed class MinigameSavedDataHolder : JsonBasedSaveData<SerializableMinigameSavedData>
{
    private const int NeverPlayed = -1;

    private readonly ReactiveDictionary<string, int> _scores = new();
    private readonly Subject<MinigameData> _onMinigameDiscovered = new();

    public Observable<MinigameData> OnMinigameDiscovered => _onMinigameDiscovered;

    public ReadOnlyReactiveDictionary<string, int> ScoresReactiveDict => _scores;

    /// <summary>Fires when an entry is added or replaced, and when the slot is unloaded.</summary>
    public Observable<Unit> OnChanged => Observable.Merge(_scores.Added.AsUnitObservable(), _scores.Replaced.AsUnitObservable(), _scores.Cleared);

    public void UnlockGame(MinigameData minigame, bool save)
    {
        if (IsGameUnlocked(minigame.Key))
            return;

        _scores[minigame.Key] = NeverPlayed;
        _onMinigameDiscovered.OnNext(minigame);
        if (save)
            Save();
    }

    /// <summary>Doesn't save; the change is written with the next save.</summary>
    public void MarkGameAsPlayed(string minigameKey)
    {
        if (!HasPlayedGame(minigameKey))
            _scores[minigameKey] = 0;
    }

    public void SaveScoreIfBest(string minigameKey, int score)
    {
        if (score <= GetBestScore(minigameKey))
            return;

        _scores[minigameKey] = score;
        Save();
    }

    /// <summary>-1 for a minigame that is locked or was never played.</summary>
    public int GetBestScore(string minigameKey) => _scores.TryGetValue(minigameKey, out var score) ? score : NeverPlayed;

    /// <summary>Also true for a tie, and so for a score that has just been stored.</summary>
    public bool IsBestScore(string minigameKey, int score) => score >= GetBestScore(minigameKey);

    public bool HasPlayedGame(string minigameKey) => GetBestScore(minigameKey) >= 0;

    public bool IsGameUnlocked(string minigameKey) => _scores.ContainsKey(minigameKey);

    public bool IsThereAnyNotPlayedGame() => _scores.Values.Any(static score => score < 0);

    public ReadOnlyReactiveValue<bool> IsThereAnyNotPlayedGameProperty() => OnChanged.OncePerFrame().DeriveOn(IsThereAnyNotPlayedGame);

    protected override void ClearContent() => _scores.Clear();

    protected override void Load(SerializableMinigameSavedData data)
    {
        foreach (var entry in data.M ?? [])
            if (entry?.Key != null)
                _scores[entry.Key] = entry.Score;
    }

    protected override SerializableMinigameSavedData ToSerializableData() =>
        new() { M = [.. _scores.Select(static entry => new SerializableMinigameData { Key = entry.Key, Score = entry.Value })] };
}

public sealed class SerializableMinigameSavedData
{
    public SerializableMinigameData[]? M;
}

public sealed class SerializableMinigameData
{
    public string? Key;
    public int Score;
}
