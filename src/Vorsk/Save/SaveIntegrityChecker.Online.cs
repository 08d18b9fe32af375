/*
 * Brings the slot's display name and leaderboard records into line with its name, battle and
 * minigame records. CheckIntegrity passes both methods to SlotRecords.Run as steps, and each
 * writes only when something differs. The leaderboard step edits one working list through two
 * local functions, which share the hasChanged flag.
 */
using PlayFabHelper;
using SaveSystem;
using SocialMinigames;

// The repairs that keep what is sent to the backend in step with the progress of the slot.
public sealed partial class SaveIntegrityChecker
{
    [Authored] private LeaderboardData _battleLeaderboard = null!;
    [Authored] private MinigameAndLeaderboardMappingData _minigameAndLeaderboard = null!;
    [Authored] private CharacterNameSavedDataHolder _playerNameSavedData = null!;
    [Authored] private PlayFabDisplayNameSaveDataHolder _playFabDisplayNameSavedData = null!;
    [Authored] private PlayFabLeaderboardSaveDataHolder _playFabLeaderboardSavedData = null!;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;

    private void CheckDisplayName(SlotRecords slot)
    {
        // A missing or empty name changes nothing. If there is no display name record yet, the
        // comparison with null also leads to a write.
        if (slot.Read(_playerNameSavedData)?.N is { Length: > 0 } name && slot.Read(_playFabDisplayNameSavedData)?.N != name)
            slot.Write(_playFabDisplayNameSavedData, new SerializablePlayFabDisplayNameData { N = name, D = true });
    }

    private void CheckLeaderboards(SlotRecords slot)
    {
        // Entries without a key are left out of the working list, but that alone doesn't set
        // hasChanged, so they leave the record only along with another change.
        var entries = (slot.Read(_playFabLeaderboardSavedData)?.E ?? []).Where(static entry => !string.IsNullOrEmpty(entry?.K)).ToList();
        var hasChanged = false;

        // The score is the sum of the best scores: battles with 120 and 80 give 200.
        if (slot.Read(_battleSavedData)?.B is { Length: > 0 } battles)
            SetScore(_battleLeaderboard.Key, battles.Sum(static battle => BattleSavedData.FromSerializedData(battle).BestScore), sendAgain: true);
        else
            Remove([_battleLeaderboard.Key]);

        var minigames = slot.Read(_minigamesSaved)?.M ?? [];
        foreach (var minigame in minigames)
            if (_minigameAndLeaderboard.GetLeaderboardKey(minigame.Key ?? "") is { Length: > 0 } key)
            {
                if (minigame.Score > 0)
                    SetScore(key, minigame.Score, sendAgain: false);
                else
                    // It was never played, or only in zen mode. A score would give the player a rank.
                    Remove([key]);
            }

        // The loop above does nothing without minigame records, so their leaderboard entries are
        // removed here.
        if (minigames.Length == 0)
            Remove(_minigameAndLeaderboard.GetMinigameLeaderboardKeys());

        if (hasChanged)
            slot.Write(_playFabLeaderboardSavedData, new SerializablePlayFabLeaderboardSavedData { E = [.. entries] });

        // The |= operator runs RemoveAll even when hasChanged is already true.
        void Remove(IEnumerable<string> keys) => hasChanged |= entries.RemoveAll(entry => keys.Contains(entry.K)) > 0;

        void SetScore(string key, int score, bool sendAgain)
        {
            var entry = entries.Find(entry => entry.K == key);
            // A missing entry gives null here, which never equals a score, so it goes on to be
            // added.
            if (entry?.S == score)
                return;

            hasChanged = true;
            // A new entry gets D set in either case. An existing one keeps a D that is set, and
            // sendAgain can only turn it on: going from 150 to 200 with D off leaves it off for a
            // minigame but sets it for battles.
            if (entry == null)
                entries.Add(new SerializablePlayFabLeaderboardData { K = key, S = score, D = true });
            else
                (entry.S, entry.D) = (score, entry.D || sendAgain);
        }
    }
}
