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
        var (owner, other) = (backend.LogIn("owner"), backend.LogIn("other"));
        backend.Call("/Client/UpdateUserData", new { Data = new { Skin = "red" }, Permission = "Public" }, owner);
        backend.Call("/Client/UpdateUserData", new { Data = new { Diary = "secret" }, Permission = "Private" }, owner);

        Assert.Equal("""{"Skin":{"Value":"red"}}""", backend.Call("/Client/GetUserData", new { PlayFabId = (string?)owner["PlayFabId"] }, other)["data"]!["Data"]!.ToJsonString());
        foreach (var call in (string[])["GetFiles", "InitiateFileUploads", "AbortFileUploads", "FinalizeFileUploads"])
            Assert.Equal(1089, Code(backend.Call($"/File/{call}", Files(owner, version: 0), other)));
        Assert.Equal(1074, Code(backend.Call("/File/GetFiles", Files(owner))));
        Assert.Equal(1000, Code(backend.Call("/File/InitiateFileUploads", Files(owner, name: "../server.db"), owner)));
        Assert.Equal(1352, Code(backend.Call("/File/InitiateFileUploads", Files(owner, version: 7), owner)));

        backend.Call("/Client/ExecuteCloudScript", new { FunctionName = "DeleteMasterPlayer" }, owner);
        Assert.Equal(1074, Code(backend.Call("/Client/GetAccountInfo", new { }, owner)));
        Assert.Null(Code(backend.Call("/Client/GetAccountInfo", new { }, other)));
    }

    [Fact]
    public async Task An_address_serves_one_verb_for_five_minutes()
    {
        using var backend = new TestBackend();
        var login = backend.LogIn("owner");
        var upload = (string?)backend.Call("/File/InitiateFileUploads", Files(login), login)["data"]!["UploadDetails"]![0]!["UploadUrl"];
        Assert.Equal(1000, Code(backend.Call("/File/FinalizeFileUploads", Files(login, version: 1), login)));
        Assert.Equal(HttpStatusCode.Created, (await backend.Http.PutAsync(upload, new StringContent("bytes"))).StatusCode);
        var download = (string?)backend.Call("/File/FinalizeFileUploads", Files(login, version: 1), login)["data"]!["Metadata"]!["save.gz"]!["DownloadUrl"];

        Assert.Equal("bytes", await backend.Http.GetStringAsync(download));
        Assert.Equal(HttpStatusCode.Forbidden, (await backend.Http.GetAsync(upload)).StatusCode);
        Assert.Equal(HttpStatusCode.Forbidden, (await backend.Http.PutAsync(download, new StringContent("other"))).StatusCode);
        backend.Clock.Shift = TimeSpan.FromMinutes(6);
        Assert.Equal(HttpStatusCode.Forbidden, (await backend.Http.GetAsync(download)).StatusCode);
    }

    [Fact]
    public void The_highest_score_counts_and_the_earlier_of_equals_ranks_first()
    {
        using var backend = new TestBackend();
        backend.AddPlayer("negative", "game", int.MinValue);
        backend.AddPlayer("later", "game", 10);
        backend.AddPlayer("earlier", "game", 50);
        backend.AddPlayer("best", "game", int.MaxValue);
        backend.AddPlayer("earlier", "game", 5);
        var later = backend.AddPlayer("later", "game", 50);
        backend.AddPlayer("earlier", "game", 50);

        Assert.Equal("0 best, 1 earlier, 2 later, 3 negative", Rows("GetLeaderboard", 10));
        Assert.Equal("1 earlier, 2 later, 3 negative", Rows("GetLeaderboardAroundPlayer", 3));

        string Rows(string call, int count) => string.Join(", ", backend.Call($"/Client/{call}", new { StatisticName = "game", MaxResultsCount = count }, later)["data"]!["Leaderboard"]!
            .AsArray().Select(static row => $"{row!["Position"]} {row["DisplayName"]}"));
    }

    [Fact]
    public void Guessing_a_password_is_stopped_for_a_while()
    {
        using var backend = new TestBackend();
        Link(backend);

        Assert.Equal([1142, 1199], Enumerable.Range(0, 12).Select(guess => Code(LogIn(backend, $"guess {guess}"))).Distinct());
        Assert.Equal(1199, Code(LogIn(backend, "old password")));
        backend.Clock.Shift = TimeSpan.FromMinutes(11);
        Assert.Null(Code(LogIn(backend, "old password")));
        Assert.Equal(1123, Code(backend.Call("/Client/SendAccountRecoveryEmail", new { GameServer.TitleId, Email })));
    }

    [Fact]
    public async Task A_mailed_link_changes_the_password_once_and_ends_all_logins()
    {
        using var mailServer = new TcpListener(IPAddress.Loopback, 0);
        mailServer.Start();
        using var backend = new TestBackend(options => options with { Smtp = new Uri($"smtp://{mailServer.LocalEndpoint}"), MailFrom = "game@example.org" });
        var login = Link(backend);
        var mail = Task.Run(() => ReceiveMail(mailServer));
        Assert.Null(Code(backend.Call("/Client/SendAccountRecoveryEmail", new { GameServer.TitleId, Email })));
        var link = Regex.Match(await mail, @"http\S+").Value;

        Assert.Contains("<form", await backend.Http.GetStringAsync(link), StringComparison.Ordinal);
        Assert.Contains("6 to 100", await Choose("short"), StringComparison.Ordinal);
        Assert.Contains("is changed", await Choose("new password"), StringComparison.Ordinal);
        Assert.Contains("expired", await Choose("thief's password"), StringComparison.Ordinal);
        Assert.Equal([1074, 1142, null], [Code(backend.Call("/Client/GetAccountInfo", new { }, login)), Code(LogIn(backend, "old password")), Code(LogIn(backend, "new password"))]);

        async Task<string> Choose(string password) =>
            await (await backend.Http.PostAsync(link, new FormUrlEncodedContent([new("password", password)]))).Content.ReadAsStringAsync();
    }

    private static int? Code(JsonNode answer) => (int?)answer["errorCode"];

    private static object Files(JsonNode login, string name = "save.gz", int? version = null) =>
        new { Entity = login["EntityToken"]!["Entity"], FileNames = new[] { name }, ProfileVersion = version };

    private static JsonNode Link(TestBackend backend)
    {
        var login = backend.LogIn("yukiko");
        backend.Call("/Client/AddUsernamePassword", new { Email, Password = "old password", Username = "yukiko" }, login);
        return login;
    }

    private static JsonNode LogIn(TestBackend backend, string password) => backend.Call("/Client/LoginWithEmailAddress", new { GameServer.TitleId, Email, Password = password });

    /// <summary>Speaks just enough SMTP to take one mail, and returns its text.</summary>
    private static string ReceiveMail(TcpListener listener)
    {
        using var client = listener.AcceptTcpClient();
        using var reader = new StreamReader(client.GetStream());
        using var writer = new StreamWriter(client.GetStream()) { AutoFlush = true, NewLine = "\r\n" };
        writer.WriteLine("220 ready");
        while (reader.ReadLine() is not ("DATA" or null))
            writer.WriteLine("250 ok");
        writer.WriteLine("354 go on");
        var lines = new List<string>();
        while (reader.ReadLine() is { } line and not ".")
            lines.Add(line);
        writer.WriteLine("250 ok");
        return Encoding.UTF8.GetString(Convert.FromBase64String(string.Concat(lines.SkipWhile(static line => line.Length > 0))));
    }
}
