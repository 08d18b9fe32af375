/*
 * Holds the server's settings as an immutable record and builds them from the command line. Parse
 * starts from the defaults, walks the arguments in pairs and replaces the record with a changed
 * copy for each option. Rules that involve the finished set are checked after the loop. Code that
 * constructs the record directly does not pass through those checks.
 */
using System.Net;

namespace Server;

/// <summary>How the server is set up. The command line sets what <see cref="Usage"/> lists; tests also set the rest.</summary>
public sealed record ServerOptions(string DataFolder)
{
    public const string Usage = """
        --data FOLDER          where everything is kept (required)
        --urls URL             where to listen; default http://127.0.0.1:5080
        --public-address URL   the https address under which players reach the server, through a reverse proxy
        --proxy IP             that proxy; only its X-Forwarded-For is believed
        --smtp HOST[:PORT]     sends the mails that reset a password; default port 587
        --mail-from ADDRESS    their sender
        --smtp-user NAME       with the password in the environment variable SMTP_PASSWORD
        """;

    public string Urls { get; init; } = "http://127.0.0.1:5080";

    /// <summary>Null for the first address on which the server listens.</summary>
    public string? PublicAddress { get; init; }

    public IPAddress? Proxy { get; init; }

    /// <summary>
    /// Parse prefixes the value with the smtp scheme so that Uri splits host and port. Uri knows no
    /// default port for that scheme and reports -1 when none is given, so the 587 of Usage is not
    /// filled in here.
    /// </summary>
    public Uri? Smtp { get; init; }

    public string? SmtpUser { get; init; }

    public string? MailFrom { get; init; }

    public int PasswordRounds { get; init; } = 600_000;

    /// <summary>How many accounts one sender can create.</summary>
    public int NewAccountsPerMinute { get; init; } = 10;

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public static ServerOptions Parse(string[] arguments)
    {
        var options = new ServerOptions("");
        for (var i = 0; i < arguments.Length; i += 2)
        {
            // Even positions are names and odd ones values. With "--data x --urls", i reaches 2,
            // finds no value and throws. A repeated option overwrites the earlier one.
            var value = i + 1 < arguments.Length ? arguments[i + 1] : throw new ArgumentException($"{arguments[i]} needs a value.");
            // A malformed --proxy or --smtp value throws a FormatException from its parser, while
            // the other errors are ArgumentExceptions.
            options = arguments[i] switch
            {
                "--data" => options with { DataFolder = value },
                "--urls" => options with { Urls = value },
                "--public-address" => options with { PublicAddress = value },
                "--proxy" => options with { Proxy = IPAddress.Parse(value) },
                "--smtp" => options with { Smtp = new Uri($"smtp://{value}") },
                "--smtp-user" => options with { SmtpUser = value },
                "--mail-from" => options with { MailFrom = value },
                var unknown => throw new ArgumentException($"There is no option {unknown}."),
            };
        }

        if (options.DataFolder.Length == 0)
            throw new ArgumentException("--data is missing.");
        // Checked after the loop because options come in any order. The rule runs one way:
        // --mail-from without --smtp is accepted.
        if (options.Smtp != null && options.MailFrom == null)
            throw new ArgumentException("--smtp needs --mail-from.");
        return options;
    }
}
