/*
 * Runs the server until shutdown and returns 0, or prints an expected fault with the usage text
 * and returns 1.
 */
using Server;

try
{
    await using var server = new GameServer(ServerOptions.Parse(args));
    await server.StartAsync();
    Console.WriteLine($"Listening at {string.Join(", ", server.App.Urls)}. Games connect with {server.SettingsFile}.");
    await server.App.WaitForShutdownAsync();
    return 0;
}
catch (Exception fault) when (fault is ArgumentException or FormatException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"{fault.Message}\n\n{ServerOptions.Usage}");
    return 1;
}
