/*
 * Issues, looks up and revokes login tickets. Issue draws two tokens, stores their hashes with
 * player, header and expiry, and returns the plain tokens in the login response. Owner hashes the
 * ticket it is given and joins the matching row to its player, so the plain token is not needed in
 * the table. Expiry is written and compared in Unix seconds from the same clock.
 */
namespace Server;

/// <summary>The calling player: the database row, and the two ids that the protocol uses.</summary>
internal sealed record Player(long Row, string Id, string EntityId);

/// <summary>The session tickets issued at login. A ticket is valid only in the header for which it was issued.</summary>
internal sealed class Tickets
{
    public const string SessionHeader = "X-Authorization", EntityHeader = "X-EntityToken";

    private static readonly TimeSpan Lifetime = TimeSpan.FromHours(24);

    private readonly Database _database;
    private readonly TimeProvider _clock;

    public Tickets(Database database, TimeProvider clock)
    {
        (_database, _clock) = (database, clock);
        // The index on player serves EndAll, and the one on expires serves the cleanup in Issue.
        database.Run("""
            CREATE TABLE IF NOT EXISTS tickets (
                hash BLOB PRIMARY KEY, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, header TEXT NOT NULL, expires INTEGER NOT NULL);
            CREATE INDEX IF NOT EXISTS tickets_by_player ON tickets (player);
            CREATE INDEX IF NOT EXISTS tickets_by_expiry ON tickets (expires)
            """);
    }

    private long Now => _clock.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>Creates the tickets and returns the login response.</summary>
    public object Issue(Player player, bool isNew = false)
    {
        var expires = _clock.GetUtcNow() + Lifetime;
        var (session, entity) = (Tokens.Draw(), Tokens.Draw());
        // Each login clears out expired rows. The <= is the exact opposite of the > in Owner: a
        // ticket whose expiry equals the current second is refused there and deleted here.
        _database.Run("DELETE FROM tickets WHERE expires <= $1", Now);
        // Both rows share $5, the player, and $6, the expiry; $1 and $2 belong to the session
        // ticket, $3 and $4 to the entity ticket.
        _database.Run("INSERT INTO tickets VALUES ($1, $5, $2, $6), ($3, $5, $4, $6)",
            Tokens.Hash(session), SessionHeader, Tokens.Hash(entity), EntityHeader, player.Row, expires.ToUnixTimeSeconds());
        return new
        {
            PlayFabId = player.Id,
            NewlyCreated = isNew,
            SessionTicket = session,
            EntityToken = new { EntityToken = entity, TokenExpiration = expires.UtcDateTime, Entity = new CloudFiles.Entity(player.EntityId, CloudFiles.EntityType) },
        };
    }

    /// <summary>
    /// A session ticket sent under the entity header finds no row, and gets the same refusal as an
    /// unknown or expired one.
    /// </summary>
    public Player Owner(string header, string ticket) => _database.Rows(
        "SELECT row, id, entity FROM tickets JOIN players ON row = player WHERE hash = $1 AND header = $2 AND expires > $3",
        Accounts.ReadPlayer, Tokens.Hash(ticket), header, Now).FirstOrDefault()
        ?? throw new Refusal(ErrorCode.NotAuthenticated, "The login is not valid any more.");

    /// <summary>
    /// Issue leaves earlier unexpired tickets in place, so this can end several logins at once.
    /// </summary>
    public void EndAll(long player) => _database.Run("DELETE FROM tickets WHERE player = $1", player);
}
