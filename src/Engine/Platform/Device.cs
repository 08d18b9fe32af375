using System.Globalization;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>Facts about the machine that the game runs on.</summary>
public static partial class Device
{
    private const string IdKey = "deviceId";

    private static string[]? _installedFonts;
    private static float _battery;
    private static double _nextBatteryReading;

    static Device() => Engine.OnReset(() => (BatteryMeter, _nextBatteryReading, FontFiles) = (ReadBattery, 0, FindInstalledFonts));

    /// <summary>A random id that stays the same for this installation.</summary>
    public static string Id
    {
        get
        {
            if (!Settings.Has(IdKey))
                Settings.Set(IdKey, Guid.NewGuid().ToString("N"));
            return Settings.GetString(IdKey);
        }
    }

    /// <summary>The device's model name, or "unknown".</summary>
    public static string Model { get; } = ReadModel();

    /// <summary>The system with its version.</summary>
    public static string SystemText => RuntimeInformation.OSDescription;

    public static bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>The charge of the battery from 0 to 1; negative where it is unknown. It is at most a few seconds old.</summary>
    public static float Battery
    {
        get
        {
            if (Time.Unscaled < _nextBatteryReading)
                return _battery;

            _nextBatteryReading = Time.Unscaled + 5;
            return _battery = BatteryMeter();
        }
    }

    /// <summary>The function that reads the charge; tests replace it.</summary>
    internal static Func<float> BatteryMeter { get; set; } = ReadBattery;

    /// <summary>Lists the full paths of all font files of the system and of the player, as they were at the first call. Tests replace it.</summary>
    public static Func<IReadOnlyList<string>> FontFiles { get; internal set; } = FindInstalledFonts;

    private static string[] FindInstalledFonts() => _installedFonts ??= ReadFontFolders();

    private static string[] ReadFontFolders()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders =
            OperatingSystem.IsWindows() ?
            [
                Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
                Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Microsoft/Windows/Fonts"),
            ]
            : OperatingSystem.IsMacOS() ? ["/System/Library/Fonts", "/Library/Fonts", $"{home}/Library/Fonts"]
            : ["/usr/share/fonts", "/usr/local/share/fonts", $"{home}/.local/share/fonts", $"{home}/.fonts"];

        var everywhere = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return
        [
            .. (from folder in folders
               where Directory.Exists(folder)
               from file in Directory.EnumerateFiles(folder, "*", everywhere)
               where Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc"
               select Files.Normalise(file)).Order(StringComparer.Ordinal),
        ];
    }

    private static float ReadBattery()
    {
        if (OperatingSystem.IsWindows())
            return GetSystemPowerStatus(out var power) && power.Percent <= 100 ? power.Percent / 100f : -1;

        const string supplies = "/sys/class/power_supply";
        if (!OperatingSystem.IsLinux() || !Directory.Exists(supplies))
            return -1;

        foreach (var battery in Directory.GetDirectories(supplies, "BAT*"))
            if (float.TryParse(ReadLine($"{battery}/capacity"), CultureInfo.InvariantCulture, out var percent))
                return percent / 100;

        return -1;
    }

    private static string ReadModel()
    {
        var model = OperatingSystem.IsWindows()
            ? Microsoft.Win32.Registry.GetValue(@"HKEY_LOCAL_MACHINE\HARDWARE\DESCRIPTION\System\BIOS", "SystemProductName", null) as string
            : ReadLine("/sys/devices/virtual/dmi/id/product_name");
        return string.IsNullOrWhiteSpace(model) ? "unknown" : model.Trim();
    }

    private static string? ReadLine(string file)
    {
        try
        {
            return File.ReadLines(file).FirstOrDefault();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool GetSystemPowerStatus(out PowerStatus status);

    [StructLayout(LayoutKind.Sequential, Size = 12)]
    private readonly struct PowerStatus
    {
        private readonly byte _plug, _state;

        /// <summary>255 where it is unknown.</summary>
        public readonly byte Percent;
    }
}
