/*
 * Keeps a small set of texts per player, each under a key and marked public or private. Store
 * writes a batch of entries in one transaction, and Read returns those of one player that the
 * caller may see. Limits on number and size are enforced only when storing.
 */
using System.Text;

namespace Server;

/// <summary>Key-value data of each player, such as their look. Other players can read only the public entries.</summary>
internal sealed class PlayerData
{
    private const int MostValues = 32, LargestValue = 10_000;

    private readonly Database _database;

    public PlayerData(Database database)
    {
        _database = database;
        database.Run("""
            CREATE TABLE IF NOT EXISTS player_data (
                player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, key TEXT NOT NULL, value TEXT NOT NULL, is_public INTEGER NOT NULL,
                PRIMARY KEY (player, key))
            """);
    }

    public void Map(Calls calls)
    {
        calls.ForPlayer<Update>("/Client/UpdateUserData", Store);
        calls.ForPlayer<Query>("/Client/GetUserData", Read);
    }

    /// <summary>
    /// The permission covers the whole batch and replaces the earlier one: storing a public key
    /// again without naming a permission makes it private.
    /// </summary>
    private object Store(Player player, Update update) => _database.Together(() =>
    {
        Refusal.Unless(update.Permission is "Public" or "Private", "The permission is Public or Private.");
        foreach (var (key, value) in update.Data)
        {
            // The value is measured in UTF-8 bytes, so 10,000 allows 3,333 kana of three bytes
            // each. A null value is refused and does not delete the entry.
            Refusal.Unless(key.Length is > 0 and <= 100 && value != null && Encoding.UTF8.GetByteCount(value) <= LargestValue, "A key or a value is too long or missing.");
            _database.Run("REPLACE INTO player_data VALUES ($1, $2, $3, $4)", player.Row, key, value, update.Permission == "Public");
            // Overwriting a key leaves the count as it was, so a player with 32 values can still
            // change them. A 33rd throws, which undoes the whole batch.
            Refusal.Unless(_database.Value<long>("SELECT count(*) FROM player_data WHERE player = $1", player.Row) <= MostValues, "The player has too many values.");
        }

        return new { };
    });

    /// <summary>
    /// Without an id, the caller's own entries are read, private ones included. An unknown id gives
    /// empty data, and without a list of keys every visible entry is returned.
    /// </summary>
    private object Read(Player player, Query query) => new
    {
        Data = _database
            .Rows("SELECT key, value FROM player_data JOIN players ON row = player WHERE id = $1 AND (is_public OR row = $2)",
                static row => (Key: row.GetString(0), Value: row.GetString(1)), query.PlayFabId ?? player.Id, player.Row)
            .Where(entry => query.Keys?.Contains(entry.Key) ?? true)
            .ToDictionary(static entry => entry.Key, static entry => new { entry.Value }),
    };

    private sealed record Update(Dictionary<string, string?> Data, string Permission = "Private");

    private sealed record Query(string? PlayFabId = null, string[]? Keys = null);
}
