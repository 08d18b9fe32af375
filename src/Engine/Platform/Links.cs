using System.ComponentModel;
using System.Diagnostics;

namespace Engine2D;

/// <summary>Hands addresses to the browser, the mail program or the store of the device.</summary>
public static class Links
{
    private static readonly string[] Schemes = ["https", "http", "mailto", "market"];

    static Links() => Engine.OnReset(() => Opener = Start);

    /// <summary>The function that opens an address; tests replace it.</summary>
    public static Action<string> Opener { get; set; } = Start;

    /// <summary>False when the device has nothing that opens the address. Files and programs are never opened.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var parsed) || !Schemes.Contains(parsed.Scheme))
        {
            Log.Warning($"\"{address}\" is no address of a page or a mail.");
            return false;
        }

        try
        {
            Opener(address);
            return true;
        }
        catch (Exception fault) when (fault is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            Log.Warning($"Nothing opens \"{address.Split('?')[0]}\": {fault.GetType().Name}");
            return false;
        }
    }

    private static void Start(string address) => Process.Start(new ProcessStartInfo(address) { UseShellExecute = true })?.Dispose();
}
