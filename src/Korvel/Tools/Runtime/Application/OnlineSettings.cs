using System.Text.Json;

namespace Tools;

/// <summary>
/// The online services that "online.json" names, in the data folder or else beside the game. A service that is missing
/// or set up wrongly is null, and nothing is sent to it.
/// </summary>
public sealed class OnlineSettings : LazySingleton<OnlineSettings>
{
    public const string FileName = "online.json";

    public OnlineSettings()
    {
        if (Read() is not { } file)
            return;

        if (file.titleId is { Length: > 0 } titleId && Address(file.address, $"https://{titleId}.playfabapi.com") is { } backend)
        {
            if (HasBytes(file.key, 32) && HasBytes(file.iv, 16))
                Backend = new(titleId, backend, file.key!, file.iv!);
            else
                Log.Warning($"{FileName} needs \"key\" and \"iv\" as Base64 of 32 and 16 bytes. The backend stays off.");
        }

        if (file.analytics is { measurementId: { Length: > 0 } id, apiSecret: { Length: > 0 } secret }
            && Address(file.analytics.address, "https://www.google-analytics.com") is { } analytics)
            Analytics = new(id, secret, analytics);
        if (file.form is { id: { Length: > 0 } formId } && Address(file.form.address, "https://docs.google.com") is { } form)
            Form = new(formId, form);
    }

    public BackendService? Backend { get; }

    public AnalyticsService? Analytics { get; }

    public FormService? Form { get; }

    private static Written? Read()
    {
        var path = new[] { Files.DataFolder, AppContext.BaseDirectory }.Select(static folder => Path.Combine(folder, FileName)).FirstOrDefault(File.Exists);
        try
        {
            return path == null ? null : Json.General.Read<Written>(File.ReadAllText(path));
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} can't be read, so the game stays offline: {fault.Message}");
            return null;
        }
    }

    /// <summary>The address without a trailing slash, or null if the game is not allowed to send to it.</summary>
    private static string? Address(string? written, string standard)
    {
        var address = (string.IsNullOrEmpty(written) ? standard : written).TrimEnd('/');
        if (Web.IsAllowed(address))
            return address;

        Log.Warning($"{FileName} names \"{address}\", which is neither https nor on this machine. That service stays off.");
        return null;
    }

    private static bool HasBytes(string? base64, int count) =>
        Convert.TryFromBase64String(base64 ?? "", new byte[count], out var written) && written == count;

    /// <summary>Accounts, cloud copies and leaderboards. Key and vector encrypt the e-mail address in a slot.</summary>
    public sealed record BackendService(string TitleId, string Address, string KeyBase64, string IvBase64);

    public sealed record AnalyticsService(string MeasurementId, string ApiSecret, string Address);

    public sealed record FormService(string Id, string Address);

    private sealed class Written
    {
        public string? titleId, address, key, iv;
        public WrittenService? analytics, form;
    }

    private sealed class WrittenService
    {
        public string? id, measurementId, apiSecret, address;
    }
}
