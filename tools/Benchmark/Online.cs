/*
 * Runs a game server in this process on a temporary folder and talks to it over HTTP as a client
 * would. An Online object owns server, client and folder: the constructor starts the server, Call
 * posts the JSON requests, and Dispose tears all three down. LogIn yields the tokens that later
 * calls send along. MeasurePacking needs no server; it steps the engine by hand while a save
 * folder is compressed.
 */
using System.Diagnostics;
using System.Net.Http.Json;
using System.Security.Cryptography;
using System.Text.Json.Nodes;
using SaveSystem;
using Server;
using ZipTools;

namespace Tools.Benchmark;

/// <summary>The server under load, and what a cloud copy costs the game.</summary>
internal sealed class Online : IDisposable
{
    private const int Rounds = 300;

    private readonly string _folder = Directory.CreateTempSubdirectory("online").FullName;
    private readonly HttpClient _http = new(new SocketsHttpHandler { UseProxy = false });
    private readonly GameServer _server;

    private Online()
    {
        // Port 0 lets the system pick a free port, which Call reads from the server's Address.
        // MeasureUploads creates 50 accounts at once, which stays below the limit of 100 a minute.
        _server = new GameServer(new ServerOptions(_folder) { Urls = "http://127.0.0.1:0", PasswordRounds = 10, NewAccountsPerMinute = 100 });
        _server.StartAsync().Wait();
    }

    /// <summary>For the top rows, then for the rows around the last player: milliseconds among 100,000, and the ratio to 1,000.</summary>
    public static void MeasureBoards()
    {
        using Online small = new(), large = new();
        var (few, many) = (small.FillBoard(1_000), large.FillBoard(100_000));
        Console.Write($"{Compare("GetLeaderboard")} {Compare("GetLeaderboardAroundPlayer")}");

        string Compare(string call)
        {
            // Asks the small and the large board in turn, so that load on the machine affects both
            // alike.
            var times = Enumerable.Range(0, 2 * Rounds).Select(_ => (Few: small.TimeRows(call, few), Many: large.TimeRows(call, many))).Skip(Rounds).ToArray();
            // Each list of 300 times is sorted by itself, and its element 150 serves as the
            // median.
            var (withFew, withMany) = (times.Select(static time => time.Few).Order().ElementAt(Rounds / 2), times.Select(static time => time.Many).Order().ElementAt(Rounds / 2));
            return $"{withMany:0.000} {withMany / withFew:0.000}";
        }
    }

    /// <summary>Milliseconds until 50 players have uploaded 100 kB each, and how many of them read back what they sent.</summary>
    public static void MeasureUploads()
    {
        using var online = new Online();
        var began = Stopwatch.GetTimestamp();
        // The time includes logging in, adding a password and downloading the archive again, not
        // just the upload.
        var results = Task.WhenAll(Enumerable.Range(0, 50).Select(player => Task.Run(() => online.Upload($"player{player}")))).Result;
        Console.Write($"{Stopwatch.GetElapsedTime(began).TotalMilliseconds:0} {results.Count(static isSame => isSame)}");
    }

    /// <summary>Milliseconds of the longest frame while a finished game's slot is packed for the first time, and the slot's size in kB.</summary>
    public static void MeasurePacking()
    {
        Journeys.ContinueFinishedGame();
        // Single throws unless there is exactly one slot.
        var (folder, slot) = (Files.DataFolder, SaveManager.Instance.GetSaveFilesPaths().Single());
        MainThread.WorksInline = false;
        var isPacked = false;
        var longest = Time(() => FileCompressor.CompressFolderToGzip(slot, $"{folder}/save.gz", SlotBackup.Folder).Subscribe(_ => isPacked = true));
        // Added to the time of the call above, as both count as one frame: 0.4 ms and 0.2 ms make
        // 0.6 ms. Later steps replace the sum only if they take longer.
        longest += Time(static () => Engine.Advance(0));
        // Advances by zero seconds, so no game time passes while waiting for the result.
        while (!isPacked)
            longest = Math.Max(longest, Time(static () => Engine.Advance(0)));

        // Adds up the files before compression; the integer division cuts the size to whole kB.
        var files = Directory.GetFiles(slot).Concat(Directory.GetFiles($"{slot}/{LearningWordsSaveDataHolder.WordsFolder}"));
        Console.Write($"{longest:0.000} {files.Sum(static file => new FileInfo(file).Length) / 1000}");
    }

    public void Dispose()
    {
        _http.Dispose();
        // The server has to stop before its folder is deleted.
        _server.DisposeAsync().AsTask().Wait();
        Directory.Delete(_folder, recursive: true);
    }

    private static double Time(Action action)
    {
        var began = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }

    /// <summary>Returns the login of the player who ranks last, whose position takes longest to count.</summary>
    private JsonNode FillBoard(int players)
    {
        // Makes players - 1 rows with values from 1 to 50,000; for 1,000 players, n runs from 1 to
        // 999. The account created below completes the number and gets the value 0, which puts it
        // last.
        _server.Database.Run("""
            WITH RECURSIVE numbers (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < $1 - 1)
            INSERT INTO players (id, entity, custom_id, display_name) SELECT n, n, n, 'Player ' || n FROM numbers;
            INSERT INTO scores (player, statistic, value) SELECT row, 'velmiraKanji', 1 + abs(random() % 50000) FROM players
            """, players);
        var login = LogIn("last").Result;
        Call("/Client/UpdatePlayerStatistics", new { Statistics = new[] { new { StatisticName = "velmiraKanji", Value = 0 } } }, login).Wait();
        return login;
    }

    private double TimeRows(string call, JsonNode login) => Time(() => Call($"/Client/{call}", new { StatisticName = "velmiraKanji", MaxResultsCount = 10 }, login).Wait());

    private async Task<bool> Upload(string customId)
    {
        // Random bytes differ for each player, so a mixed-up download is noticed.
        var (login, archive) = (await LogIn(customId), RandomNumberGenerator.GetBytes(100_000));
        await Call("/Client/AddUsernamePassword", new { Email = $"{customId}@example.org", Password = "password", Username = customId }, login);
        var (entity, names) = (login["EntityToken"]!["Entity"], new[] { "save.gz" });
        var initiated = await Call("/File/InitiateFileUploads", new { Entity = entity, FileNames = names }, login);
        await _http.PutAsync((string?)initiated["UploadDetails"]![0]!["UploadUrl"], new ByteArrayContent(archive));
        var finalized = await Call("/File/FinalizeFileUploads", new { Entity = entity, FileNames = names, ProfileVersion = initiated["ProfileVersion"] }, login);
        return (await _http.GetByteArrayAsync((string?)finalized["Metadata"]!["save.gz"]!["DownloadUrl"])).SequenceEqual(archive);
    }

    private Task<JsonNode> LogIn(string customId) => Call("/Client/LoginWithCustomID", new { GameServer.TitleId, CustomId = customId, CreateAccount = true }, null);

    private async Task<JsonNode> Call(string path, object request, JsonNode? login)
    {
        // The default options keep property names as written; JsonContent would otherwise turn
        // StatisticName into statisticName.
        using var message = new HttpRequestMessage(HttpMethod.Post, _server.Address + path) { Content = JsonContent.Create(request, options: System.Text.Json.JsonSerializerOptions.Default) };
        // The first login has no tokens yet and sends "none" in both headers.
        message.Headers.Add("X-Authorization", (string?)login?["SessionTicket"] ?? "none");
        message.Headers.Add("X-EntityToken", (string?)login?["EntityToken"]!["EntityToken"] ?? "none");
        using var response = (await _http.SendAsync(message)).EnsureSuccessStatusCode();
        return (await response.Content.ReadFromJsonAsync<JsonNode>())!["data"]!;
    }
}
