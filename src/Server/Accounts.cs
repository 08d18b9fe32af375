/*
 * Keeps the players table and answers the calls that log in, describe, link, rename and delete a
 * player. The constructor creates the table and the rate limits; Map then registers the handlers
 * with Calls, which turns a thrown Refusal into the error answer. Both logins end in
 * Tickets.Issue, one after finding or creating the row of a custom id, the other after comparing a
 * password hash. The custom id login and Link do their checks and writes inside one
 * Database.Together, so a refusal leaves nothing half done.
 */
using System.Net.Mail;
using System.Security.Cryptography;
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>Players: logging in, linking an e-mail address, the display name, and deletion.</summary>
internal sealed class Accounts
{
    private readonly Database _database;
    private readonly Tickets _tickets;
    private readonly ServerOptions _options;
    private readonly RateLimit _logins, _newAccounts, _attemptsOfSender, _attemptsOfAll;

    public Accounts(Database database, Tickets tickets, ServerOptions options)
    {
        (_database, _tickets, _options) = (database, tickets, options);
        // Map hands this one limit to both login calls, so a sender's logins by custom id and by
        // e-mail address draw on the same 300 a minute.
        _logins = new(300, TimeSpan.FromMinutes(1), options.Clock);
        _newAccounts = new(options.NewAccountsPerMinute, TimeSpan.FromMinutes(1), options.Clock);
        _attemptsOfSender = new(10, TimeSpan.FromMinutes(10), options.Clock);
        _attemptsOfAll = new(100, TimeSpan.FromMinutes(10), options.Clock);
        // NOCASE makes the comparisons and the UNIQUE rule ignore ASCII case, so "Ann" and "ann"
        // are one user name. UNIQUE still admits many NULLs, which is what players without a
        // linked address have. AUTOINCREMENT keeps the row number of a deleted player from being
        // given to a new one.
        database.Run("""
            CREATE TABLE IF NOT EXISTS players (
                row INTEGER PRIMARY KEY AUTOINCREMENT, id TEXT NOT NULL UNIQUE, entity TEXT NOT NULL, custom_id TEXT NOT NULL UNIQUE,
                email TEXT UNIQUE COLLATE NOCASE, username TEXT UNIQUE COLLATE NOCASE, password TEXT, display_name TEXT,
                profile_version INTEGER NOT NULL DEFAULT 0)
            """);
    }

    /// <summary>Reads the columns row, id and entity.</summary>
    public static Player ReadPlayer(SqliteDataReader row) => new(row.GetInt64(0), row.GetString(1), row.GetString(2));

    public void Map(Calls calls)
    {
        calls.ForAnybody<CustomIdLogin>("/Client/LoginWithCustomID", _logins, LogIn);
        calls.ForAnybody<EmailLogin>("/Client/LoginWithEmailAddress", _logins, LogIn);
        // The request may be any JSON value but null, and its content is ignored.
        calls.ForPlayer<object>("/Client/GetAccountInfo", (player, _) => Describe(player));
        calls.ForPlayer<Credentials>("/Client/AddUsernamePassword", Link);
        calls.ForPlayer<Naming>("/Client/UpdateUserTitleDisplayName", Rename);
        calls.ForPlayer<Script>("/Client/ExecuteCloudScript", Execute);
    }

    public Player WithEmail(string email)
    {
        CheckEmail(email);
        return _database.Rows("SELECT row, id, entity FROM players WHERE email = $1", ReadPlayer, email).FirstOrDefault()
            ?? throw new Refusal(ErrorCode.AccountNotFound, "No account has this e-mail address.");
    }

    /// <summary>Ends every login of the player.</summary>
    public void ChangePassword(long player, string password)
    {
        var hash = Passwords.Hash(password, _options.PasswordRounds);
        _database.Run("UPDATE players SET password = $2 WHERE row = $1", player, hash);
        _tickets.EndAll(player);
    }

    private static void CheckEmail(string email)
    {
        if (email.Length > 254 || !MailAddress.TryCreate(email, out var parsed) || parsed.Address != email)
            throw new Refusal(ErrorCode.InvalidEmailAddress, "This is no e-mail address.");
    }

    private object LogIn(string sender, CustomIdLogin login)
    {
        Calls.CheckTitle(login.TitleId);
        Refusal.Unless(login.CustomId.Length is > 0 and <= 100, "A custom id has 1 to 100 characters.");
        return _database.Together(() =>
        {
            // An id that exists is simply logged in, even if the request asks to create an
            // account.
            var isNew = login.CreateAccount && _database.Value<long>("SELECT count(*) FROM players WHERE custom_id = $1", login.CustomId) == 0;
            if (isNew)
            {
                // Counted only for an id that is really new, and before the insert, so that a
                // refusal here leaves no row.
                _newAccounts.Count(sender);
                _database.Run("INSERT INTO players (id, entity, custom_id) VALUES ($1, $2, $3)",
                    RandomNumberGenerator.GetHexString(16), RandomNumberGenerator.GetHexString(16), login.CustomId);
            }

            // Reads the row back because the insert doesn't give its number. An unknown id without
            // CreateAccount ends in the refusal.
            return _tickets.Issue(_database.Rows("SELECT row, id, entity FROM players WHERE custom_id = $1", ReadPlayer, login.CustomId).FirstOrDefault()
                ?? throw new Refusal(ErrorCode.AccountNotFound, "No account has this id."), isNew);
        });
    }

    private object LogIn(string sender, EmailLogin login)
    {
        Calls.CheckTitle(login.TitleId);
        var player = WithEmail(login.Email);
        // Not null, because Link writes the address and the password hash in one UPDATE, and
        // WithEmail has found the row by its address.
        var password = _database.Value<string>("SELECT password FROM players WHERE row = $1", player.Row)!;
        // Attempts count for one password, so a new one begins without any. Somebody else's guesses don't keep the owner out.
        _attemptsOfSender.Count($"{sender} {password}");
        _attemptsOfAll.Count(password);
        if (!Passwords.Matches(login.Password, password))
            throw new Refusal(ErrorCode.InvalidEmailOrPassword, "The e-mail address or the password is wrong.");

        // Only the key of this sender is forgotten; the count of the password over all senders
        // stays.
        _attemptsOfSender.Forget($"{sender} {password}");
        return _database.Together(() => _tickets.Issue(player));
    }

    /// <summary>
    /// Without a linked address Email is null, and the JSON format of Calls then leaves it out of
    /// the answer.
    /// </summary>
    private object Describe(Player player) => new
    {
        AccountInfo = new
        {
            PrivateInfo = new { Email = _database.Value<string>("SELECT email FROM players WHERE row = $1", player.Row) },
            CustomIdInfo = new { CustomId = _database.Value<string>("SELECT custom_id FROM players WHERE row = $1", player.Row) },
        },
    };

    private object Link(Player player, Credentials credentials)
    {
        var (email, password, username) = credentials;
        CheckEmail(email);
        if (!Passwords.IsAllowed(password))
            throw new Refusal(ErrorCode.InvalidPassword, $"A password has {Passwords.Shortest} to {Passwords.Longest} characters.");
        Refusal.Unless(username.Length is >= 3 and <= 20 && username.All(char.IsAsciiLetterOrDigit), "A user name has 3 to 20 letters or digits.");
        // Shares the limit of 10 in 10 minutes with the password attempts, but under the player's
        // id as its key. Input refused above isn't counted.
        _attemptsOfSender.Count(player.Id);

        // Hashed before the transaction begins, so that the rounds don't prolong it.
        var hash = Passwords.Hash(password, _options.PasswordRounds);
        return _database.Together(() =>
        {
            if (_database.Value<string>("SELECT email FROM players WHERE row = $1", player.Row) != null)
                throw new Refusal(ErrorCode.AccountAlreadyLinked, "This account has an e-mail address already.");
            // The query gives 1 for a match and the default 0 for no row. The UNIQUE columns would
            // stop a duplicate as well, but these checks give each case its own error code.
            if (_database.Value<long>("SELECT 1 FROM players WHERE email = $1", email) == 1)
                throw new Refusal(ErrorCode.EmailAddressNotAvailable, "Another account has this e-mail address.");
            if (_database.Value<long>("SELECT 1 FROM players WHERE username = $1", username) == 1)
                throw new Refusal(ErrorCode.UsernameNotAvailable, "Another account has this user name.");

            _database.Run("UPDATE players SET email = $2, username = $3, password = $4 WHERE row = $1", player.Row, email, username, hash);
            return new { Username = username };
        });
    }

    private object Rename(Player player, Naming naming)
    {
        Refusal.Unless(naming.DisplayName.Length is >= 3 and <= 25, "A display name has 3 to 25 characters.");
        _database.Run("UPDATE players SET display_name = $2 WHERE row = $1", player.Row, naming.DisplayName);
        return naming;
    }

    /// <summary>The only scripts are the two deletions. Every table references the player, so deleting the player deletes all their rows.</summary>
    private object Execute(Player player, Script script)
    {
        // An unknown function is no Refusal: the error travels as data inside an envelope with
        // code 200.
        if (script.FunctionName is not ("DeletePlayer" or "DeleteMasterPlayer"))
            return new { Error = new { Error = "CloudScriptNotFound", Message = "There is no such function." } };

        _database.Run("DELETE FROM players WHERE row = $1", player.Row);
        _database.EraseDeletedRows();
        return new { FunctionResult = true };
    }

    /// <summary>
    /// CreateAccount may be missing and is then false. The JSON format of Calls refuses a request
    /// that lacks one of the other two or has null for it.
    /// </summary>
    private sealed record CustomIdLogin(string TitleId, string CustomId, bool CreateAccount = false);

    private sealed record EmailLogin(string TitleId, string Email, string Password);

    private sealed record Credentials(string Email, string Password, string Username);

    private sealed record Naming(string DisplayName);

    private sealed record Script(string FunctionName);
}
