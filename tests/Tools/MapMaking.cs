/*
 * Runs the Python map check beside the content folder and fails, with what the script printed,
 * unless it exits with 0.
 */
using System.Diagnostics;

namespace Tests;

public sealed class MapMaking
{
    [Fact]
    public async Task Walls_and_tilesets_are_up_to_date_and_every_spot_can_be_reached()
    {
        var script = Path.Combine(PictureMaking.ContentFolder(), "..", "tools", "Maps", "check.py");
        var start = new ProcessStartInfo(OperatingSystem.IsWindows() ? "python" : "python3", [script]) { RedirectStandardOutput = true, RedirectStandardError = true };

        using var check = Process.Start(start)!;
        // Both streams are drained together before the wait, as a full pipe would block the
        // script.
        var told = await Task.WhenAll(check.StandardOutput.ReadToEndAsync(), check.StandardError.ReadToEndAsync());
        await check.WaitForExitAsync();

        Assert.True(check.ExitCode == 0, string.Concat(told));
    }
}
