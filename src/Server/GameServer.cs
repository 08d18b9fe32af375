/*
 * Wires the parts of the backend onto one web application and one database, and runs them. The
 * constructor opens the database, and each part gets it there and maps its own endpoints.
 * StartAsync must follow, since the settings file needs an address that may be known only once the
 * server listens. The secrets handed out there are rows of the same database, so a restart writes
 * the same ones.
 */
using System.Security.Cryptography;
using System.Text.Json;
using Microsoft.AspNetCore.HttpOverrides;

namespace Server;

/// <summary>The game's backend: an HTTP server with one database file.</summary>
public sealed class GameServer : IAsyncDisposable
{
    public const string TitleId = "kotonoha";

    /// <summary>
    /// In bytes: 128 &lt;&lt; 10 is 131,072. Kestrel applies it to the body of a request unless an
    /// endpoint sets its own limit.
    /// </summary>
    private const int LargestRequest = 128 << 10;

    private readonly ServerOptions _options;
    private readonly CloudFiles _files;

    public GameServer(ServerOptions options)
    {
        _options = options;
        App = Build(options);
        Database = new Database(options.DataFolder);

        var tickets = new Tickets(Database, options.Clock);
        var calls = new Calls(App, tickets);
        var accounts = new Accounts(Database, tickets, options);
        accounts.Map(calls);
        // The address goes in as a function, because App.Urls may not hold the real one before the
        // start. It is evaluated when a link is built.
        new Recovery(Database, accounts, options, () => Address, App.Logger).Map(calls, App);
        new PlayerData(Database).Map(calls);
        new Leaderboards(Database).Map(calls);
        _files = new CloudFiles(Database, options, () => Address, App.Logger);
        _files.Map(calls, App);
        new Reports(Database, options.Clock, Secret("analytics", 16)).Map(App);
    }

    public WebApplication App { get; }

    public Database Database { get; }

    /// <summary>Where games reach the server, once it has started. Links are built from this, never from a request's host.</summary>
    public string Address => (_options.PublicAddress ?? App.Urls.First()).TrimEnd('/');

    /// <summary>The "online.json" that connects a game to this server.</summary>
    public string SettingsFile => Path.GetFullPath(Path.Combine(_options.DataFolder, "online.json"));

    public async Task StartAsync()
    {
        await App.StartAsync();
        if (new Uri(Address) is { Scheme: not "https", IsLoopback: false })
            throw new ArgumentException($"Games send nothing to {Address}. Name an https address with --public-address.");

        var settings = new
        {
            titleId = TitleId,
            address = Address,
            key = Secret("key", 32),
            iv = Secret("iv", 16),
            analytics = new { measurementId = Reports.MeasurementId, apiSecret = Secret("analytics", 16), address = Address },
            form = new { id = Reports.FormId, address = Address },
        };
        await File.WriteAllTextAsync(SettingsFile, JsonSerializer.Serialize(settings, new JsonSerializerOptions { WriteIndented = true }));
    }

    public async ValueTask DisposeAsync()
    {
        // The application stops first, so that no request is still running when the database,
        // which the handlers use, is closed last.
        await App.DisposeAsync();
        await _files.DisposeAsync();
        Database.Dispose();
    }

    private static WebApplication Build(ServerOptions options)
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().UseUrls(options.Urls).ConfigureKestrel(static kestrel => kestrel.Limits.MaxRequestBodySize = LargestRequest);
        builder.Services.AddRoutingCore();
        // Lower levels would log the paths of requests, and some paths hold tokens.
        builder.Logging.AddSimpleConsole().SetMinimumLevel(LogLevel.Warning);
        var app = builder.Build();
        if (options.Proxy != null)
        {
            var forwarding = new ForwardedHeadersOptions { ForwardedHeaders = ForwardedHeaders.XForwardedFor };
            // The default lists accept loopback senders. Once they are cleared, only the named
            // proxy can set the address that RateLimit.Sender counts by.
            forwarding.KnownIPNetworks.Clear();
            forwarding.KnownProxies.Clear();
            forwarding.KnownProxies.Add(options.Proxy);
            app.UseForwardedHeaders(forwarding);
        }

        return app;
    }

    /// <summary>A random secret as Base64, generated at the first start and then kept.</summary>
    private string Secret(string name, int bytes)
    {
        Database.Run("CREATE TABLE IF NOT EXISTS secrets (name TEXT PRIMARY KEY, value TEXT NOT NULL)");
        // An existing name keeps its value and the new random bytes are dropped. The constructor
        // and StartAsync thus get the same "analytics" secret, and a changed length has no effect
        // on a stored one.
        Database.Run("INSERT OR IGNORE INTO secrets VALUES ($1, $2)", name, Convert.ToBase64String(RandomNumberGenerator.GetBytes(bytes)));
        return Database.Value<string>("SELECT value FROM secrets WHERE name = $1", name)!;
    }
}
