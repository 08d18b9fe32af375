/*
 * Lets a player who forgot their password set a new one through a mailed link. SendLink draws a
 * token, stores its hash with an expiry and mails the token itself. The link's page then finds the
 * player by hashing the token from the path, and ChangePassword deletes the row before it sets the
 * password. The table holds at most one row per player, so a newer link replaces the older one.
 */
using System.Net;
using System.Net.Mail;

namespace Server;

/// <summary>A forgotten password: a mail with a link that works once, and the page to which it leads. Both are in English and French.</summary>
internal sealed class Recovery
{
    /// <summary>
    /// The form has no action, so it posts to the address of the page, which carries the token. Its
    /// lengths repeat those in Passwords, as does the text of WrongLength; change them together.
    /// </summary>
    private const string Form = """
        <form method="post"><p><label>New password · Nouveau mot de passe<br>
        <input type="password" name="password" minlength="6" maxlength="100" autocomplete="new-password" required autofocus></label></p>
        <button>OK</button></form>
        """;
    private const string Expired = "<p>This link has expired. Ask for a new one in the game.<p>Ce lien a expiré. Demandes-en un autre dans le jeu.";
    private const string WrongLength = "<p>A password has 6 to 100 characters.<p>Un mot de passe compte de 6 à 100 caractères.";
    private const string Changed = "<p>Your password is changed.<p>Ton mot de passe est modifié.";

    private static readonly TimeSpan Lifetime = TimeSpan.FromMinutes(30);

    private readonly Database _database;
    private readonly Accounts _accounts;
    private readonly ServerOptions _options;
    /// <summary>
    /// Called only when a mail is written, since the address may be unknown while this object is
    /// built.
    /// </summary>
    private readonly Func<string> _address;
    private readonly ILogger _log;
    private readonly RateLimit _requests, _mails, _visits;

    public Recovery(Database database, Accounts accounts, ServerOptions options, Func<string> address, ILogger log)
    {
        (_database, _accounts, _options, _address, _log) = (database, accounts, options, address, log);
        _requests = new(10, TimeSpan.FromMinutes(10), options.Clock);
        // More than one sender can ask for, or a stranger could use up the mails of the owner.
        _mails = new(30, TimeSpan.FromMinutes(10), options.Clock);
        _visits = new(60, TimeSpan.FromMinutes(10), options.Clock);
        database.Run("""
            CREATE TABLE IF NOT EXISTS recoveries (
                player INTEGER PRIMARY KEY REFERENCES players ON DELETE CASCADE, hash BLOB NOT NULL UNIQUE, expires INTEGER NOT NULL)
            """);
    }

    private long Now => _options.Clock.GetUtcNow().ToUnixTimeSeconds();

    public void Map(Calls calls, WebApplication app)
    {
        calls.ForAnybody<Request>("/Client/SendAccountRecoveryEmail", _requests, SendLink);
        // Opening the link only looks the token up. It is used up by the POST, so a mail program
        // that previews the link does not spoil it.
        app.MapGet("/recover/{token}", PlainRequests.Limited(_visits, context => Show(context, Owner(context) == 0 ? Expired : Form)));
        app.MapPost("/recover/{token}", PlainRequests.Limited(_visits, ChangePassword));
    }

    private static byte[] TokenHash(HttpContext context) => Tokens.Hash((string)context.Request.RouteValues["token"]!);

    /// <summary>
    /// The body is inserted as HTML without escaping, so pass only constants, never text from a
    /// request. The headers must be set before the first write, and keep the page, whose address
    /// holds the token, out of caches and referrers.
    /// </summary>
    private static Task Show(HttpContext context, string body)
    {
        var headers = context.Response.Headers;
        (headers.ContentType, headers.CacheControl, headers["Referrer-Policy"]) = ("text/html; charset=utf-8", "no-store", "no-referrer");
        headers.ContentSecurityPolicy = "default-src 'none'; style-src 'unsafe-inline'; form-action 'self'; frame-ancestors 'none'";
        return context.Response.WriteAsync($"""
            <!doctype html><meta name="viewport" content="width=device-width"><title>Kotonoha</title>
            <body style="font:1.1em sans-serif;max-width:26em;margin:4em auto;padding:0 1em"><h1>ことのは旅</h1>{body}
            """);
    }

    private object SendLink(string sender, Request request)
    {
        Calls.CheckTitle(request.TitleId);
        var player = _accounts.WithEmail(request.Email);
        if (_options.Smtp is not { } smtp)
            throw new Refusal(ErrorCode.ServiceUnavailable, "This server can't send e-mails.");

        // Counted per player, whoever asks, before the token is drawn: a refused request leaves
        // the link already mailed valid.
        _mails.Count(player.Id);
        var token = Tokens.Draw();
        // Stored before the mail is sent, so the link works on arrival. Only the hash is kept, and
        // the token cannot be read back from the database.
        _database.Run("REPLACE INTO recoveries VALUES ($1, $2, $3)", player.Row, Tokens.Hash(token), Now + (long)Lifetime.TotalSeconds);
        Mail(smtp, request.Email, $"""
            Choose a new password within 30 minutes. If you did not ask for this, ignore this mail.
            Choisis un nouveau mot de passe dans les 30 minutes. Si tu n'as rien demandé, ignore ce message.

            {_address()}/recover/{token}
            """);
        return new { };
    }

    private void Mail(Uri smtp, string receiver, string text)
    {
        // Uri.Port is -1 when the address names no port and its scheme has no default; 587 is used
        // then. Encryption is off only for a mail server on the same machine. The timeout is 15
        // seconds, during which the call waits.
        using var client = new SmtpClient(smtp.Host, smtp.Port > 0 ? smtp.Port : 587) { EnableSsl = !smtp.IsLoopback, Timeout = 15_000 };
        if (_options.SmtpUser != null)
            client.Credentials = new NetworkCredential(_options.SmtpUser, Environment.GetEnvironmentVariable("SMTP_PASSWORD"));
        try
        {
            client.Send(_options.MailFrom!, receiver, "Kotonoha: password · mot de passe", text);
        }
        catch (SmtpException fault)
        {
            // Logs the status alone, without the receiver's address.
            _log.LogWarning("A recovery mail was not sent: {Status}", fault.StatusCode);
            throw new Refusal(ErrorCode.ServiceUnavailable, "The e-mail could not be sent.");
        }
    }

    /// <summary>
    /// Gives 0 when the token is unknown or has expired, as Value returns the default when no row
    /// matches.
    /// </summary>
    private long Owner(HttpContext context) => _database.Value<long>("SELECT player FROM recoveries WHERE hash = $1 AND expires > $2", TokenHash(context), Now);

    private async Task ChangePassword(HttpContext context)
    {
        var password = context.Request.HasFormContentType ? (await context.Request.ReadFormAsync())["password"].ToString() : "";
        var player = Owner(context);
        // A password of 5 characters, or a body that is not a form, shows the form again and
        // leaves the link usable.
        if (player != 0 && !Passwords.IsAllowed(password))
            await Show(context, WrongLength + Form);
        else if (player == 0 || _database.Run("DELETE FROM recoveries WHERE hash = $1", TokenHash(context)) == 0)
            await Show(context, Expired);
        else
        {
            _accounts.ChangePassword(player, password);
            await Show(context, Changed);
        }
    }

    private sealed record Request(string TitleId, string Email);
}
