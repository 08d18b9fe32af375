using System.Diagnostics;

namespace Engine2D;

/// <summary>Hands addresses to the browser, the mail program or the store of the device.</summary>
public static class Links
{
    private static readonly TimeSpan LongestSearch = TimeSpan.FromSeconds(10);
    private static readonly string[] Schemes = ["https", "http", "mailto", "market"];

    static Links() => Engine.OnReset(() => Opener = Start);

    /// <summary>The function that opens an address, or throws when it can't; tests replace it.</summary>
    public static Action<string> Opener { get; set; } = Start;

    /// <summary>Files and programs are never opened.</summary>
    /// <param name="onFailure">Called when the device has nothing that opens the address, which may take a moment to find out.</param>
    public static void Open(string address, Action? onFailure = null)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var parsed) || !Schemes.Contains(parsed.Scheme))
        {
            Log.Warning($"\"{address}\" is no address of a page or a mail.");
            onFailure?.Invoke();
            return;
        }

        var opener = Opener;
        MainThread.RunInBackground(
            () =>
            {
                opener(address);
                return true;
            },
            static _ => { },
            fault =>
            {
                Log.Warning($"Nothing opens \"{address.Split('?')[0]}\": {fault.Message}");
                onFailure?.Invoke();
            });
    }

    private static void Start(string address)
    {
        using var program = Process.Start(new ProcessStartInfo(address) { UseShellExecute = true });
        // On Linux this is a script that looks for the right program; its exit code tells whether there is one.
        if (OperatingSystem.IsLinux() && program?.WaitForExit(LongestSearch) == true && program.ExitCode != 0)
            throw new InvalidOperationException($"The search for a program ended with code {program.ExitCode}.");
    }
}
