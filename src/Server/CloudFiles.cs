/*
 * Stores files in three tables: uploads holds what is open, files what is finalized, and downloads
 * the addresses handed out. Initiate inserts an upload row with a token, Receive takes the content
 * sent to that token's address and Keep puts it into the row, and Finish copies the row to files
 * and closes it. Describe lists the files with fresh addresses, which Send answers. The JSON
 * handlers run inside Database.Together, so a Refusal undoes all their writes. Content passes
 * through a temporary file on its way in and out.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>
/// The files of each player, kept as blobs and never unpacked. An upload is initiated, put and finalized; until then
/// readers get the old file. Initiating, finalizing and aborting each raise the player's profile version by one.
/// <para>A player sends one file at a time. What is never finalized is deleted. Content on its way is kept on the disk, not in memory.</para>
/// </summary>
internal sealed class CloudFiles : IAsyncDisposable
{
    public const string EntityType = "title_player_account";

    /// <summary>
    /// LargestFile is 16 MiB for one file. MostFiles limits the names in one request as well as
    /// those a player has, stored and open together.
    /// </summary>
    private const int MostFiles = 4, LargestFile = 16 << 20, AddressLifetimeSec = 300;

    private readonly Database _database;
    private readonly TimeProvider _clock;
    private readonly Func<string> _address;
    private readonly string _transfers;
    private readonly ILogger _log;
    private readonly ITimer _cleaning;

    /// <summary>Ends the upload that a player is sending, when a newer one takes its place.</summary>
    private readonly ConcurrentDictionary<long, CancellationTokenSource> _receiving = [];

    public CloudFiles(Database database, ServerOptions options, Func<string> address, ILogger log)
    {
        (_database, _clock, _address, _transfers, _log) = (database, options.Clock, address, Path.Combine(options.DataFolder, "transfers"), log);
        // The columns named expires hold seconds, modified holds milliseconds. Deleting a player
        // cascades to all three tables. Open uploads don't outlive a restart, but addresses for
        // downloads do.
        database.Run("""
            CREATE TABLE IF NOT EXISTS files (
                player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, name TEXT NOT NULL,
                checksum TEXT NOT NULL, modified INTEGER NOT NULL, content BLOB NOT NULL, PRIMARY KEY (player, name));
            CREATE TABLE IF NOT EXISTS uploads (
                player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, name TEXT NOT NULL,
                token BLOB NOT NULL UNIQUE, expires INTEGER NOT NULL, checksum TEXT, content BLOB, PRIMARY KEY (player, name));
            CREATE TABLE IF NOT EXISTS downloads (
                token BLOB PRIMARY KEY, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, name TEXT NOT NULL,
                checksum TEXT NOT NULL, expires INTEGER NOT NULL);
            DELETE FROM uploads
            """);
        // What a killed server has left.
        if (Directory.Exists(_transfers))
            Directory.Delete(_transfers, recursive: true);
        Directory.CreateDirectory(_transfers);
        _cleaning = _clock.CreateTimer(_ => DeleteUnfinished(), null, TimeSpan.FromMinutes(1), TimeSpan.FromMinutes(1));
    }

    private long Now => _clock.GetUtcNow().ToUnixTimeSeconds();

    public void Map(Calls calls, WebApplication app)
    {
        calls.ForPlayer<Listing>("/File/GetFiles", List);
        calls.ForPlayer<Change>("/File/InitiateFileUploads", Initiate);
        calls.ForPlayer<Change>("/File/FinalizeFileUploads", Finish);
        calls.ForPlayer<Change>("/File/AbortFileUploads", Abort);
        // These two routes bypass Calls: they take no ticket and no envelope. The token in the
        // address stands for the permission, and the body is the raw content.
        app.MapPut("/files/{token}", Receive);
        app.MapGet("/files/{token}", Send);
    }

    public ValueTask DisposeAsync() => _cleaning.DisposeAsync();

    private static void CheckOwner(Player player, Entity entity)
    {
        if (entity != new Entity(player.EntityId, EntityType))
            throw new Refusal(ErrorCode.NotAuthorized, "These files belong to another player.");
    }

    /// <summary>
    /// "save_1.dat" passes; "a/b" and "a b" don't. The name can be null because the JSON options
    /// don't check the elements of an array.
    /// </summary>
    private static bool IsFileName(string? name) =>
        name?.Length is > 0 and <= 100 && name.All(static character => char.IsAsciiLetterOrDigit(character) || "()_-.".Contains(character, StringComparison.Ordinal));

    /// <summary>
    /// The tables hold only this hash; the token itself exists just in the address given to the
    /// player.
    /// </summary>
    private static byte[] TokenHash(HttpContext context) => Tokens.Hash((string)context.Request.RouteValues["token"]!);

    /// <summary>
    /// Needs the transaction although it only lists, because Describe writes the new download
    /// addresses.
    /// </summary>
    private object List(Player player, Listing listing) => _database.Together(() =>
    {
        CheckOwner(player, listing.Entity);
        return Describe(player, Version(player));
    });

    private object Initiate(Player player, Change change) => _database.Together(() =>
    {
        var version = RaiseVersion(player, change);
        if (_database.Value<string>("SELECT email FROM players WHERE row = $1", player.Row) == null)
            throw new Refusal(ErrorCode.NotAuthorized, "Only an account with an e-mail address keeps files.");
        // An expired upload blocks as well, until it is aborted or the timer deletes it: 300
        // seconds for the address, 300 more to finalize, and up to a minute until the next run.
        if (_database.Value<long>("SELECT 1 FROM uploads WHERE player = $1", player.Row) != 0)
            throw new Refusal(ErrorCode.EntityFileOperationPending, "Another upload is still open.");

        var details = new List<object>();
        foreach (var name in change.FileNames)
        {
            var token = Tokens.Draw();
            // The primary key (player, name) makes a repeated name insert no row. The refusal then
            // undoes the names before it too.
            Refusal.Unless(
                _database.Run("INSERT OR IGNORE INTO uploads VALUES ($1, $2, $3, $4, NULL, NULL)", player.Row, name, Tokens.Hash(token), Now + AddressLifetimeSec) > 0,
                "Each file is named once.");
            details.Add(new { FileName = name, UploadUrl = $"{_address()}/files/{token}" });
        }

        // UNION drops duplicates, so replacing a file costs no place: with four files stored,
        // uploading one of them again counts 4, but a new name counts 5 and is refused. The new
        // uploads are already in the table here.
        Refusal.Unless(
            _database.Value<long>("SELECT count(*) FROM (SELECT name FROM files WHERE player = $1 UNION SELECT name FROM uploads WHERE player = $1)", player.Row) <= MostFiles,
            "The player has too many files.");
        return new { ProfileVersion = version, UploadDetails = details };
    });

    private object Finish(Player player, Change change) => _database.Together(() =>
    {
        // Initiating raised the version, so the client sends the one it got back: if that was 8,
        // this call expects 8 and returns 9.
        Refusal.Unless(change.ProfileVersion != null, "Finalizing needs the profile version.");
        var version = RaiseVersion(player, change);
        // One file without content refuses the whole request, and the files already replaced in
        // this loop are rolled back.
        foreach (var name in change.FileNames)
            Refusal.Unless(
                _database.Run("REPLACE INTO files SELECT player, name, checksum, $3, content FROM uploads WHERE player = $1 AND name = $2 AND content IS NOT NULL",
                    player.Row, name, _clock.GetUtcNow().ToUnixTimeMilliseconds()) > 0,
                "The file has not arrived.");
        CloseUploads(player, change);
        return Describe(player, version);
    });

    /// <summary>
    /// The stored files stay as they are. A name without an open upload is no error, and the
    /// version rises all the same.
    /// </summary>
    private object Abort(Player player, Change change) => _database.Together(() =>
    {
        var version = RaiseVersion(player, change);
        CloseUploads(player, change);
        return new { ProfileVersion = version };
    });

    /// <summary>
    /// Deleting the row also invalidates its token, so content still arriving for it finds no row
    /// in Keep.
    /// </summary>
    private void CloseUploads(Player player, Change change)
    {
        foreach (var name in change.FileNames)
            _database.Run("DELETE FROM uploads WHERE player = $1 AND name = $2", player.Row, name);
    }

    private long Version(Player player) => _database.Value<long>("SELECT profile_version FROM players WHERE row = $1", player.Row);

    /// <summary>
    /// Validates the request and returns the new profile version. A later <see cref="Refusal"/> rolls this back with the transaction.
    /// </summary>
    private long RaiseVersion(Player player, Change change)
    {
        CheckOwner(player, change.Entity);
        Refusal.Unless(change.FileNames.Length is > 0 and <= MostFiles && change.FileNames.All(IsFileName), "File names have letters, digits and ()_-. only.");
        // Without an expected version the check is skipped; only Finish insists on one.
        if (change.ProfileVersion is { } expected && expected != Version(player))
            throw new Refusal(ErrorCode.EntityProfileVersionMismatch, "Another device has changed the files meanwhile.");

        return _database.Value<long>("UPDATE players SET profile_version = profile_version + 1 WHERE row = $1 RETURNING profile_version", player.Row);
    }

    private object Describe(Player player, long version)
    {
        // Clears the expired addresses of all players, as the timer deletes only uploads.
        _database.Run("DELETE FROM downloads WHERE expires <= $1", Now);
        var files = _database.Rows("SELECT name, length(content), modified, checksum FROM files WHERE player = $1",
            static row => new FileFacts(row.GetString(0), row.GetInt32(1), DateTimeOffset.FromUnixTimeMilliseconds(row.GetInt64(2)).UtcDateTime, row.GetString(3)), player.Row);
        return new { ProfileVersion = version, Metadata = files.ToDictionary(static file => file.FileName, file => file with { DownloadUrl = Offer(player, file) }) };
    }

    /// <summary>A download URL for exactly this content; it stops working when the file is replaced.</summary>
    private string Offer(Player player, FileFacts file)
    {
        var token = Tokens.Draw();
        _database.Run("INSERT INTO downloads VALUES ($1, $2, $3, $4, $5)", Tokens.Hash(token), player.Row, file.FileName, file.Checksum, Now + AddressLifetimeSec);
        return $"{_address()}/files/{token}";
    }

    private async Task Receive(HttpContext context)
    {
        // Set first, so that an unknown or expired token, and an upload aborted meanwhile, end in
        // 403 without further code.
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        var player = _database.Value<long>("SELECT player FROM uploads WHERE token = $1 AND expires > $2", TokenHash(context), Now);
        if (player == 0)
            return;

        var ending = new CancellationTokenSource();
        // Aborting the connection cancels RequestAborted, which ends the copying of the earlier
        // upload below.
        using var abort = ending.Token.Register(context.Abort);
        _receiving.AddOrUpdate(player, ending, (_, earlier) =>
        {
            earlier.Cancel();
            return ending;
        });
        try
        {
            // Must be set before the body is read. A larger body then fails with a
            // BadHttpRequestException.
            context.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>().MaxRequestBodySize = LargestFile;
            using var content = OpenTransfer();
            await context.Request.Body.CopyToAsync(content, context.RequestAborted);
            // Keep doesn't look at the expiry again, so content that began to arrive in time may
            // end later, as long as its row exists.
            if (Keep(TokenHash(context), content))
                context.Response.StatusCode = StatusCodes.Status201Created;
        }
        catch (Exception fault) when (fault is IOException or OperationCanceledException)
        {
            // BadHttpRequestException is an IOException that brings its own status, such as 413
            // for a body that is too large. A broken or cancelled transfer gets 400.
            context.Response.StatusCode = (fault as BadHttpRequestException)?.StatusCode ?? StatusCodes.Status400BadRequest;
        }
        finally
        {
            // Removes the entry only if it is still this upload's, so that a newer one which has
            // taken the place stays registered.
            _receiving.TryRemove(new(player, ending));
        }
    }

    /// <summary>False when the upload has been aborted meanwhile.</summary>
    private bool Keep(byte[] token, FileStream content)
    {
        // Copying has left the position at the end, and hashing does so again, hence the second
        // rewind before the blob is filled.
        content.Position = 0;
        var checksum = Convert.ToHexStringLower(SHA256.HashData(content));
        return _database.Together(() =>
        {
            // Reserves a blob of the final length, which FillBlob then fills from the file, so the
            // content needn't be in memory as a whole. No row gives 0.
            var row = _database.Value<long>("UPDATE uploads SET checksum = $2, content = zeroblob($3) WHERE token = $1 RETURNING rowid", token, checksum, content.Length);
            if (row == 0)
                return false;

            content.Position = 0;
            _database.FillBlob("uploads", "content", row, content);
            return true;
        });
    }

    private async Task Send(HttpContext context)
    {
        using var content = OpenTransfer();
        var isFound = _database.Together(() =>
        {
            // Joining on the checksum ties the address to its content: once a file with another
            // checksum has replaced it, no row matches and the answer is 403.
            var row = _database.Value<long>("SELECT files.rowid FROM downloads JOIN files USING (player, name, checksum) WHERE token = $1 AND expires > $2", TokenHash(context), Now);
            if (row != 0)
                _database.ReadBlob("files", "content", row, content);
            return row != 0;
        });
        if (!isFound)
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }

        // The transaction is over by now, so a slow reader holds up only its own temporary file,
        // not the database.
        content.Position = 0;
        (context.Response.ContentType, context.Response.ContentLength) = ("application/octet-stream", content.Length);
        await content.CopyToAsync(context.Response.Body);
    }

    /// <summary>A file that disappears when it is closed.</summary>
    private FileStream OpenTransfer() =>
        PrivateFiles.Open(Path.Combine(_transfers, Guid.NewGuid().ToString("N")), FileShare.None, FileOptions.DeleteOnClose | FileOptions.Asynchronous);

    /// <summary>
    /// After the address has expired, the player has as long again to finalize. An exception in a timer would end the server; what can't be
    /// deleted now, because another program has locked the database, is deleted a minute later.
    /// </summary>
    private void DeleteUnfinished()
    {
        try
        {
            // An upload initiated at second 0 expires at 300 and is deleted by the first run from
            // 600 on.
            _database.Run("DELETE FROM uploads WHERE expires <= $1", Now - AddressLifetimeSec);
        }
        catch (SqliteException fault)
        {
            _log.LogWarning("Unfinished uploads can't be deleted now: {Fault}", fault.Message);
        }
    }

    public sealed record Entity(string Id, string Type);

    private sealed record Listing(Entity Entity);

    /// <summary>
    /// ProfileVersion may be missing when initiating or aborting.
    /// </summary>
    private sealed record Change(Entity Entity, string[] FileNames, long? ProfileVersion = null);

    /// <summary>
    /// DownloadUrl stays null until Describe makes an address for the file.
    /// </summary>
    private sealed record FileFacts(string FileName, int Size, DateTime LastModified, string Checksum, string? DownloadUrl = null);
}
