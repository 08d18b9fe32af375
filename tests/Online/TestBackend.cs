using System.Collections.Concurrent;
using System.Net.Http.Json;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Server;

namespace Tests.OnlineTests;

/// <summary>The real server on a free port of this machine, with a log of its requests and a way to disturb them.</summary>
public sealed class TestBackend : IDisposable
{
    private readonly string _folder = Path.Combine(Path.GetTempPath(), $"server-test-{Guid.NewGuid():N}");

    public TestBackend(Func<ServerOptions, ServerOptions>? change = null)
    {
        var options = new ServerOptions(_folder) { Urls = "http://127.0.0.1:0", PasswordRounds = 10, NewAccountsPerMinute = 100, Clock = Clock };
        Server = new GameServer(change?.Invoke(options) ?? options);
        Server.App.Use((context, next) =>
        {
            var step = StepOf(context.Request);
            Requests.Enqueue(step);
            return Disturbance is var (disturbed, disturb) && (disturbed == step || disturbed == "*") ? disturb(context, next) : next(context);
        });
        Task.Run(Server.StartAsync).Wait();
    }

    public GameServer Server { get; }

    public ShiftedClock Clock { get; } = new();

    public HttpClient Http { get; } = new(new SocketsHttpHandler { UseProxy = false });

    /// <summary>The name of each call, or "PUT" and "GET" for the bytes of a file.</summary>
    public ConcurrentQueue<string> Requests { get; } = [];

    /// <summary>Handles one step, or "*" for all, in place of the server, which it may call.</summary>
    public (string Step, Func<HttpContext, RequestDelegate, Task> Handle)? Disturbance { get; set; }

    /// <summary>Makes a call as another program would, and returns the whole envelope.</summary>
    public JsonNode Call(string path, object request, JsonNode? login = null) => Task.Run(async () =>
    {
        using var message = new HttpRequestMessage(HttpMethod.Post, Server.Address + path) { Content = JsonContent.Create(request, options: System.Text.Json.JsonSerializerOptions.Default) };
        message.Headers.Add("X-Authorization", (string?)login?["SessionTicket"] ?? "none");
        message.Headers.Add("X-EntityToken", (string?)login?["EntityToken"]!["EntityToken"] ?? "none");
        using var response = await Http.SendAsync(message);
        return JsonNode.Parse(await response.Content.ReadAsStringAsync())!;
    }).Result;

    public JsonNode LogIn(string customId) => Call("/Client/LoginWithCustomID", new { GameServer.TitleId, CustomId = customId, CreateAccount = true })["data"]!;

    /// <summary>Logs in with an account that may keep files.</summary>
    public JsonNode LogInWithEmail(string name, string password = "password")
    {
        var login = LogIn(name);
        Call("/Client/AddUsernamePassword", new { Email = $"{name}@example.org", Password = password, Username = name }, login);
        return login;
    }

    /// <summary>Adds another player with a score.</summary>
    public JsonNode AddPlayer(string name, string statistic, int score)
    {
        var login = LogIn($"id of {name}");
        Call("/Client/UpdateUserTitleDisplayName", new { DisplayName = name }, login);
        Call("/Client/UpdatePlayerStatistics", new { Statistics = new[] { new { StatisticName = statistic, Value = score } } }, login);
        return login;
    }

    public void Dispose()
    {
        Http.Dispose();
        Task.Run(async () => await Server.DisposeAsync()).Wait();
        Directory.Delete(_folder, recursive: true);
    }

    private static string StepOf(HttpRequest request) =>
        request.Path.StartsWithSegments("/files", StringComparison.Ordinal) ? request.Method : Path.GetFileName(request.Path.Value!);

    /// <summary>The real time, moved by the test. Its timers tick when the test wants it.</summary>
    public sealed class ShiftedClock : TimeProvider
    {
        private readonly List<Action> _timers = [];

        public TimeSpan Shift { get; set; }

        public override DateTimeOffset GetUtcNow() => System.GetUtcNow() + Shift;

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            _timers.Add(() => callback(state));
            return System.CreateTimer(callback, state, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        }

        public void Tick() => _timers.ForEach(static tick => tick());
    }
}
