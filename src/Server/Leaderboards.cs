/*
 * Stores each player's best value per statistic and serves ranked pages of them. Store keeps only
 * improvements, and the database derives from each row a "place" that sorts ascending from best to
 * worst. Top reads a page by offset, while Around counts the smaller places to find the player's
 * position and reads the rows on both sides. Positions are not stored: Numbered assigns them from
 * 0 as the rows are read.
 */
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>Each player's highest score of each statistic. Of equal scores, the earlier ranks first.</summary>
internal sealed class Leaderboards
{
    private const int MostStatistics = 100, MostRows = 100;
    private const string Select = "SELECT id, display_name, value FROM scores JOIN players ON row = player WHERE statistic = $1";

    private readonly Database _database;

    /// <summary>
    /// As ~value is -value - 1, a value of 7 gives -8 and a value of 5 gives -6 in the upper bits,
    /// so 7 sorts first. Arrival fills the lower 32 bits and decides between equal values, which
    /// holds while it stays below 2^32.
    /// </summary>
    public Leaderboards(Database database)
    {
        _database = database;
        // A better score replaces its row, so "arrival" records when it was reached. "place" encodes the whole sort order in one number.
        database.Run("""
            CREATE TABLE IF NOT EXISTS scores (
                arrival INTEGER PRIMARY KEY AUTOINCREMENT, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
                statistic TEXT NOT NULL, value INTEGER NOT NULL, place INTEGER AS ((~value << 32) + arrival) STORED, UNIQUE (player, statistic));
            CREATE INDEX IF NOT EXISTS scores_by_place ON scores (statistic, place)
            """);
    }

    public void Map(Calls calls)
    {
        calls.ForPlayer<Update>("/Client/UpdatePlayerStatistics", Store);
        calls.ForPlayer<Query>("/Client/GetLeaderboard", (_, query) => Top(query));
        calls.ForPlayer<Query>("/Client/GetLeaderboardAroundPlayer", Around);
    }

    private static Row ReadRow(SqliteDataReader row) => new(row.GetString(0), row.IsDBNull(1) ? null : row.GetString(1), row.GetInt32(2));

    /// <summary>
    /// Expects the rows in rank order and without gaps; "first" is the position of the first one,
    /// counted from 0.
    /// </summary>
    private static object Numbered(IEnumerable<Row> rows, long first) =>
        new { Leaderboard = rows.Select((row, index) => row with { Position = first + index }).ToList() };

    private static void Check(Query query) =>
        Refusal.Unless(query is { StartPosition: >= 0, MaxResultsCount: > 0 and <= MostRows }, $"A leaderboard gives 1 to {MostRows} rows from a position of 0 or more.");

    /// <summary>
    /// A refusal at any score undoes the whole update, including the scores stored before it.
    /// </summary>
    private object Store(Player player, Update update) => _database.Together(() =>
    {
        foreach (var score in update.Statistics)
        {
            Refusal.Unless(score?.StatisticName.Length is > 0 and <= 100, "A statistic's name has 1 to 100 characters.");
            // REPLACE deletes the old row and inserts one with a new arrival. An equal value is
            // skipped, since a new arrival would cost the player their rank among equals.
            _database.Run("""
                REPLACE INTO scores (player, statistic, value)
                SELECT $1, $2, $3 WHERE NOT EXISTS (SELECT 1 FROM scores WHERE player = $1 AND statistic = $2 AND value >= $3)
                """, player.Row, score.StatisticName, score.Value);
            // Counted after the insert, so the new row is included: the 100th statistic passes and
            // the 101st is refused and rolled back.
            Refusal.Unless(_database.Value<long>("SELECT count(*) FROM scores WHERE player = $1", player.Row) <= MostStatistics, "The player has too many statistics.");
        }

        return new { };
    });

    private object Top(Query query)
    {
        Check(query);
        return Numbered(
            _database.Rows($"{Select} ORDER BY place LIMIT $2 OFFSET $3", ReadRow, query.StatisticName, query.MaxResultsCount, query.StartPosition),
            query.StartPosition);
    }

    /// <summary>A player without a score gets their own row with the value 0 at position 0, as the protocol has it.</summary>
    private object Around(Player player, Query query) => _database.Together(() =>
    {
        Check(query);
        // The start position is checked above but otherwise unused, because the player's own place
        // decides where the rows begin.
        var (statistic, _, count) = query;
        if (_database.Value<long?>("SELECT place FROM scores WHERE player = $1 AND statistic = $2", player.Row, statistic) is not { } place)
            return Numbered(_database.Rows("SELECT id, display_name, 0 FROM players WHERE row = $1", ReadRow, player.Row), 0);

        var position = _database.Value<long>("SELECT count(*) FROM scores WHERE statistic = $1 AND place < $2", statistic, place);
        // Reads the nearest better rows, best last, hence the Reverse below. With a count of 10
        // and the player at position 2, there are 2 rows above and 8 from the player on, numbered
        // from 2 - 2 = 0. Near the bottom, the missing rows are not made up from above.
        var above = _database.Rows($"{Select} AND place < $2 ORDER BY place DESC LIMIT $3", ReadRow, statistic, place, count / 2);
        var rest = _database.Rows($"{Select} AND place >= $2 ORDER BY place LIMIT $3", ReadRow, statistic, place, count - above.Count);
        above.Reverse();
        return Numbered(above.Concat(rest), position - above.Count);
    });

    private sealed record Update(Score?[] Statistics);

    private sealed record Score(string StatisticName, int Value);

    private sealed record Query(string StatisticName, int StartPosition = 0, int MaxResultsCount = 10);

    private sealed record Row(string PlayFabId, string? DisplayName, int StatValue, long Position = 0);
}
