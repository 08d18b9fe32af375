/*
 * Checks the server from outside, by the error codes of its calls, the HTTP status of its
 * addresses, the rows of its database and a mail that it sends. Each test builds its own
 * TestBackend, so accounts, limits and clock shifts don't pass from one test to the next. A test
 * logs players in, hands their login to later calls and reads the result through Code, which gives
 * null when an answer carries no errorCode, so null stands for success. Time passes by setting
 * Shift on the backend's clock, not by waiting.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Server;

namespace Tests.OnlineTests;

/// <summary>The server, tested through its HTTP interface.</summary>
public sealed class ServerRules
{
    private const string Email = "yukiko@example.org";

    [Fact]
    public void A_player_reaches_only_their_own_files_and_the_public_data_of_others()
    {
        using var backend = new TestBackend();
        // The two accounts differ on purpose: owner has an email and password, other has a custom
        // ID alone. The last of the file checks depends on it.
        var (owner, other) = (backend.LogInWithEmail("owner"), backend.LogIn("other"));
        backend.Call("/Client/UpdateUserData", new { Data = new { Skin = "red" }, Permission = "Public" }, owner);
        backend.Call("/Client/UpdateUserData", new { Data = new { Diary = "secret" }, Permission = "Private" }, owner);

        // Compares the whole JSON text, so the private Diary fails the test if it shows up even as
        // a bare key.
        Assert.Equal("""{"Skin":{"Value":"red"}}""", backend.Call("/Client/GetUserData", new { PlayFabId = (string?)owner["PlayFabId"] }, other)["data"]!["Data"]!.ToJsonString());
        // The entity in the body is the owner's while the session is the other player's. Each call
        // has to compare the two, because the body alone would look right.
        foreach (var call in (string[])["GetFiles", "InitiateFileUploads", "AbortFileUploads", "FinalizeFileUploads"])
            Assert.Equal(1089, Code(backend.Call($"/File/{call}", Files(owner, version: 0), other)));
        // Without a login, Call sends "none" in both headers, which gives the same 1074 as the
        // session of a deleted account further down.
        Assert.Equal(1074, Code(backend.Call("/File/GetFiles", Files(owner))));
        Assert.Equal(1000, Code(backend.Call("/File/InitiateFileUploads", Files(owner, name: "../server.db"), owner)));
        Assert.Equal(1352, Code(backend.Call("/File/InitiateFileUploads", Files(owner, version: 7), owner)));
        // Here the entity is the caller's own and the answer is still 1089, because this account
        // has no email and password and so may not keep files.
        Assert.Equal(1089, Code(backend.Call("/File/InitiateFileUploads", Files(other), other)));

        backend.Call("/Client/ExecuteCloudScript", new { FunctionName = "DeleteMasterPlayer" }, owner);
        Assert.Equal(1074, Code(backend.Call("/Client/GetAccountInfo", new { }, owner)));
        Assert.Null(Code(backend.Call("/Client/GetAccountInfo", new { }, other)));
    }

    [Fact]
    public async Task An_address_serves_one_verb_for_five_minutes()
    {
        using var backend = new TestBackend();
        var login = backend.LogInWithEmail("owner");
        var upload = Initiate(backend, login);
        // Finalizing before the bytes have arrived is refused but doesn't use up the upload: the
        // PUT that follows is accepted, and then the very same call succeeds.
        Assert.Equal(1000, Code(backend.Call("/File/FinalizeFileUploads", Files(login, version: 1), login)));
        Assert.Equal(HttpStatusCode.Created, (await backend.Http.PutAsync(upload, new StringContent("bytes"))).StatusCode);
        var download = (string?)backend.Call("/File/FinalizeFileUploads", Files(login, version: 1), login)["data"]!["Metadata"]!["save.gz"]!["DownloadUrl"];

        Assert.Equal("bytes", await backend.Http.GetStringAsync(download));
        Assert.Equal(HttpStatusCode.Forbidden, (await backend.Http.GetAsync(upload)).StatusCode);
        Assert.Equal(HttpStatusCode.Forbidden, (await backend.Http.PutAsync(download, new StringContent("other"))).StatusCode);
        // The download address worked a moment ago, so its refusal now comes from the six minutes
        // alone, one more than its lifetime.
        backend.Clock.Shift = TimeSpan.FromMinutes(6);
        Assert.Equal(HttpStatusCode.Forbidden, (await backend.Http.GetAsync(download)).StatusCode);
    }

    [Fact]
    public void The_highest_score_counts_and_the_earlier_of_equals_ranks_first()
    {
        using var backend = new TestBackend();
        // The two ends of the int range show that ranking neither overflows nor drops a negative
        // score.
        backend.AddPlayer("negative", "game", int.MinValue);
        backend.AddPlayer("later", "game", 10);
        backend.AddPlayer("earlier", "game", 50);
        backend.AddPlayer("best", "game", int.MaxValue);
        // AddPlayer derives the custom ID from the name, so a repeated name is the same player
        // with another score. "earlier" sends 50, 5 and 50: the 5 doesn't lower the best, and the
        // second 50, sent after the 50 of "later", doesn't renew its time, so "earlier" stays
        // ahead.
        backend.AddPlayer("earlier", "game", 5);
        var later = backend.AddPlayer("later", "game", 50);
        backend.AddPlayer("earlier", "game", 50);

        Assert.Equal("0 best, 1 earlier, 2 later, 3 negative", Rows("GetLeaderboard", 10));
        // The caller "later" is at position 2, so three rows around it are positions 1 to 3, one
        // neighbour on each side.
        Assert.Equal("1 earlier, 2 later, 3 negative", Rows("GetLeaderboardAroundPlayer", 3));

        string Rows(string call, int count) => string.Join(", ", backend.Call($"/Client/{call}", new { StatisticName = "game", MaxResultsCount = count }, later)["data"]!["Leaderboard"]!
            .AsArray().Select(static row => $"{row!["Position"]} {row["DisplayName"]}"));
    }

    [Fact]
    public async Task An_account_sends_one_file_at_a_time_and_what_it_never_finishes_is_deleted()
    {
        using var backend = new TestBackend();
        var login = backend.LogInWithEmail("owner");
        var transfers = Path.Combine(Path.GetDirectoryName(backend.Server.SettingsFile)!, "transfers");
        var first = new Uri(Initiate(backend, login)!);
        using var slow = new TcpClient(first.Host, first.Port);
        // Announces 1,000,000 bytes and sends five, so the server keeps waiting for the rest and
        // the transfer stays open for as long as the socket does.
        slow.GetStream().Write(Encoding.ASCII.GetBytes($"PUT {first.AbsolutePath} HTTP/1.1\r\nHost: {first.Authority}\r\nContent-Length: 1000000\r\n\r\nbytes"));
        // The file in the transfers folder proves that the server has begun to receive. Without
        // this wait the next call could overtake the PUT.
        Assert.True(SpinWait.SpinUntil(() => Directory.GetFiles(transfers).Length == 1, TimeSpan.FromSeconds(20)));
        Assert.Equal(1350, Code(backend.Call("/File/InitiateFileUploads", Files(login, name: "other.gz"), login)));

        // Another device of the player begins anew.
        backend.Call("/File/AbortFileUploads", Files(login), login);
        Assert.Equal(HttpStatusCode.Created, (await backend.Http.PutAsync(Initiate(backend, login), new StringContent("more bytes"))).StatusCode);
        // The slow socket is still open here, so an empty folder means that the server itself gave
        // up the stalled transfer after the abort.
        Assert.True(SpinWait.SpinUntil(() => Directory.GetFiles(transfers).Length == 0, TimeSpan.FromSeconds(20)));

        // The second upload got its bytes but was never finalized, so its row is what the cleanup
        // has to find.
        Assert.Equal(1, backend.Server.Database.Value<long>("SELECT count(*) FROM uploads"));
        backend.Clock.Shift = TimeSpan.FromMinutes(11);

        // A database that fails for a moment doesn't end the server.
        backend.Server.Database.Run("ALTER TABLE uploads RENAME TO away");
        // Timers of the test clock run nowhere but in Tick, on this thread, so an exception that
        // left the callback would fail the test here. The tick has to fall between the two
        // renames. The row survives it, and the next tick, with the table back, deletes it.
        backend.Clock.Tick();
        backend.Server.Database.Run("ALTER TABLE away RENAME TO uploads");
        Assert.Equal(1, backend.Server.Database.Value<long>("SELECT count(*) FROM uploads"));
        backend.Clock.Tick();
        Assert.Equal(0, backend.Server.Database.Value<long>("SELECT count(*) FROM uploads"));
    }

    [Fact]
    public void New_accounts_of_one_sender_are_few_a_minute()
    {
        using var backend = new TestBackend(static options => options with { NewAccountsPerMinute = 3 });
        // The accounts a, b and c use up the limit of three, so d is refused. The second a passes,
        // because it logs in to an existing account and creates none.
        Assert.Equal([null, null, null, 1199, null], ((string[])["a", "b", "c", "d", "a"]).Select(id => Code(LogIn(id))));
        backend.Clock.Shift = TimeSpan.FromMinutes(2);
        Assert.Null(Code(LogIn("d")));

        JsonNode LogIn(string customId) => backend.Call("/Client/LoginWithCustomID", new { GameServer.TitleId, CustomId = customId, CreateAccount = true });
    }

    [Theory]
    [InlineData("/recover/none", "application/x-www-form-urlencoded", 400)]
    [InlineData("/mp/collect", "application/json", 400)]
    public async Task Requests_that_cannot_be_read_are_refused_and_few(string path, string type, int status)
    {
        using var backend = new TestBackend();
        var settings = JsonNode.Parse(await File.ReadAllTextAsync(backend.Server.SettingsFile))!["analytics"]!;
        // Carries the keys from the server's own settings, so that the body is what gets refused.
        // Escaping keeps a character such as + or & in the secret from changing the query.
        var address = $"{backend.Server.Address}{path}?measurement_id={settings["measurementId"]}&api_secret={Uri.EscapeDataString((string)settings["apiSecret"]!)}";
        // In a raw string the backslash stays, so the body holds the JSON escape of half a
        // surrogate pair: well-formed JSON whose value can't become valid text.
        var half = """{"client_id":"a","events":[{"name":"b","params":{"c":"\ud800"}}]}""";
        foreach (var text in (string[])[half, new string('x', 200_000)])
            if (path != "/recover/none" || text != half)
                Assert.Equal(status, await Send(text));

        var answers = new HashSet<int>();
        for (var i = 0; i < 400; i++)
            answers.Add(await Send("x"));
        // Which request is the first to get 429 doesn't matter, just that the limit is reached
        // within 400.
        Assert.Contains(429, answers);

        async Task<int> Send(string text) => (int)(await backend.Http.PostAsync(address, new StringContent(text, Encoding.UTF8, type))).StatusCode;
    }

    [Fact]
    public void Guessing_a_password_is_stopped_for_a_while()
    {
        using var backend = new TestBackend();
        Link(backend);

        // Distinct keeps the order of first appearance, so this says that wrong guesses are
        // answered as such at first and that the stop sets in by the twelfth.
        Assert.Equal([1142, 1199], Enumerable.Range(0, 12).Select(guess => Code(LogIn(backend, $"guess {guess}"))).Distinct());
        Assert.Equal(1199, Code(LogIn(backend, "old password")));
        backend.Clock.Shift = TimeSpan.FromMinutes(11);
        Assert.Null(Code(LogIn(backend, "old password")));
        // The options of this backend name no mail server, so a recovery mail is refused with
        // 1123.
        Assert.Equal(1123, Code(backend.Call("/Client/SendAccountRecoveryEmail", new { GameServer.TitleId, Email })));
    }

    [Fact]
    public void Guesses_of_others_keep_the_owner_out_only_when_they_are_many()
    {
        using var backend = new TestBackend();
        Link(backend);
        Guess(senders: 5);
        Assert.Null(Code(LogIn(backend, "old password")));
        // Five senders with 12 guesses each didn't stop the owner. Ten do, although the owner's
        // own address never guessed wrong, so guesses are also counted for the account as a whole.
        Guess(senders: 10);
        Assert.Equal(1199, Code(LogIn(backend, "old password")));

        void Guess(int senders)
        {
            for (var sender = 1; sender <= senders; sender++)
            {
                backend.Disturbance = ("LoginWithEmailAddress", (context, next) =>
                {
                    // Gives the request another sender before the server sees it. The lambda reads
                    // the loop variable when it runs, which is right because each LogIn returns
                    // before the variable moves on.
                    context.Connection.RemoteIpAddress = new IPAddress([10, 0, 0, (byte)sender]);
                    return next(context);
                }
                );
                for (var i = 0; i < 12; i++)
                    LogIn(backend, "guess");
            }

            // The owner's logins have to come from the real local address again, not from that of
            // the last guesser.
            backend.Disturbance = null;
        }
    }

    [Fact]
    public async Task A_mailed_link_changes_the_password_once_and_ends_all_logins()
    {
        using var mailServer = new TcpListener(IPAddress.Loopback, 0);
        // The port is assigned by Start, so the address for the options can't be read before it.
        mailServer.Start();
        using var backend = new TestBackend(options => options with { Smtp = new Uri($"smtp://{mailServer.LocalEndpoint}"), MailFrom = "game@example.org" });
        var login = Link(backend);
        // Stops logins to the account first. The mailed link has to work all the same and to lift
        // the stop, or the last login below would get 1199.
        for (var i = 0; i < 12; i++)
            LogIn(backend, "forgotten password");
        // Has to run beside the call, which blocks this thread until the server has answered.
        var mail = Task.Run(() => ReceiveMail(mailServer));
        Assert.Null(Code(backend.Call("/Client/SendAccountRecoveryEmail", new { GameServer.TitleId, Email })));
        var link = Regex.Match(await mail, @"http\S+").Value;

        Assert.Contains("<form", await backend.Http.GetStringAsync(link), StringComparison.Ordinal);
        // Neither showing the form nor a refused password, here five characters long, uses up the
        // link. The next choice still succeeds, and the one after it finds the link expired.
        Assert.Contains("6 to 100", await Choose("short"), StringComparison.Ordinal);
        Assert.Contains("is changed", await Choose("new password"), StringComparison.Ordinal);
        Assert.Contains("expired", await Choose("thief's password"), StringComparison.Ordinal);
        Assert.Equal([1074, 1142, null], [Code(backend.Call("/Client/GetAccountInfo", new { }, login)), Code(LogIn(backend, "old password")), Code(LogIn(backend, "new password"))]);

        async Task<string> Choose(string password) =>
            await (await backend.Http.PostAsync(link, new FormUrlEncodedContent([new("password", password)]))).Content.ReadAsStringAsync();
    }

    private static int? Code(JsonNode answer) => (int?)answer["errorCode"];

    /// <summary>
    /// Without a version, ProfileVersion is sent as null, and then the server doesn't compare it
    /// with the current one.
    /// </summary>
    private static object Files(JsonNode login, string name = "save.gz", int? version = null) =>
        new { Entity = login["EntityToken"]!["Entity"], FileNames = new[] { name }, ProfileVersion = version };

    private static string? Initiate(TestBackend backend, JsonNode login) =>
        (string?)backend.Call("/File/InitiateFileUploads", Files(login), login)["data"]!["UploadDetails"]![0]!["UploadUrl"];

    private static JsonNode Link(TestBackend backend) => backend.LogInWithEmail("yukiko", "old password");

    private static JsonNode LogIn(TestBackend backend, string password) => backend.Call("/Client/LoginWithEmailAddress", new { GameServer.TitleId, Email, Password = password });

    /// <summary>Speaks just enough SMTP to take one mail, and returns its text.</summary>
    private static string ReceiveMail(TcpListener listener)
    {
        using var client = listener.AcceptTcpClient();
        using var reader = new StreamReader(client.GetStream());
        using var writer = new StreamWriter(client.GetStream()) { AutoFlush = true, NewLine = "\r\n" };
        writer.WriteLine("220 ready");
        // Answers each command alike until DATA. A null means that the server hung up, which also
        // ends the loop.
        while (reader.ReadLine() is not ("DATA" or null))
            writer.WriteLine("250 ok");
        writer.WriteLine("354 go on");
        var lines = new List<string>();
        // A line with a single dot ends the mail. No line of the body can begin with a dot, since
        // base64 has none, so nothing needs unescaping.
        while (reader.ReadLine() is { } line and not ".")
            lines.Add(line);
        writer.WriteLine("250 ok");
        // The headers end at the first empty line, and what follows is joined and decoded as one
        // base64 text. The empty line itself adds nothing to it.
        return Encoding.UTF8.GetString(Convert.FromBase64String(string.Concat(lines.SkipWhile(static line => line.Length > 0))));
    }
}
