/*
 * Checks the app's dealings with the system around it: quitting, logging, focus, links, culture
 * and text hashes. Most tests subscribe or attach a listener, cause one event and compare what was
 * heard. Two small helper classes stand in the way of the normal course: Keeper saves a setting at
 * the last moment, and GoneTerminal fails on writing.
 */
using System.Globalization;

namespace Tests.EngineTests;

public sealed class RunningApp : GameTest
{
    private sealed class Keeper : Component
    {
        protected override void OnDestroyed()
        {
            // IsQuitting must already be true here, and the value set next must still reach the
            // file. Settings therefore have to be written after the scene's objects are destroyed.
            Assert.True(App.IsQuitting);
            Settings.Set("place", "Nara");
        }
    }

    private sealed class GoneTerminal : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("Input/output error");
    }

    [Fact]
    public void Quitting_lets_the_frame_end_and_everything_be_kept()
    {
        var quits = 0;
        App.Quitting.Subscribe(_ => quits++);
        Scenes.Add(new SceneObject("Keeper")).AddComponent<Keeper>();

        App.Quit();
        // Quit only asks for the end. The flag is still false until the running frame is completed
        // by the next call.
        Assert.False(App.IsQuitting);
        Frames();

        Assert.Equal(1, quits);
        Assert.Contains("Nara", File.ReadAllText($"{Files.DataFolder}/settings.json"));
    }

    [Fact]
    public void A_fault_is_logged_also_after_the_terminal_has_gone()
    {
        var (terminal, lines) = (Console.Error, new List<string>());
        Action<LogLevel, string> listen = (_, line) => lines.Add(line);
        Log.Written += listen;
        Console.SetError(new GoneTerminal());
        try
        {
            Log.Warning("fault");
        }
        finally
        {
            // Console.Error and Log.Written are shared by the whole process, so both are put back
            // even if the warning throws.
            Console.SetError(terminal);
            Log.Written -= listen;
        }

        Assert.Equal(["fault"], lines);
    }

    [Fact]
    public void Focus_is_told_once_for_each_change()
    {
        var told = new List<bool>();
        App.FocusChanged.Subscribe(told.Add);

        App.SetFocus(false);
        App.SetFocus(false);
        App.SetFocus(true);

        // Three calls give two notices, because the second false changes nothing. Nothing is told
        // on subscribing either.
        Assert.Equal([false, true], told);
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("mailto:help@example.org?subject=Hello%20there", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("calc.exe", false)]
    public void Only_pages_and_mails_are_opened(string address, bool opens)
    {
        var hasFailed = false;
        Links.Open(address, onFailure: () => hasFailed = true);
        Assert.Equal(!opens, hasFailed);
        // A refused address must call onFailure and must also never reach the list of opened
        // links.
        Assert.Equal(opens ? [address] : [], OpenedLinks);
    }

    [Fact]
    public void Text_without_a_culture_is_the_same_on_every_device()
    {
        Culture.Device = CultureInfo.GetCultureInfo("de-DE");

        // Plain interpolation follows the current culture, which must stay neutral though the
        // device is German. Only text formatted with Culture.Device gets the German signs.
        Assert.Equal("1234.5", $"{1234.5}");
        Assert.Equal("1.234,5", 1234.5.ToString("N1", Culture.Device));
    }

    /// <summary>
    /// The number is pinned because .NET's own string hash differs from one process to the next.
    /// </summary>
    [Fact]
    public void A_texts_stable_hash_never_changes() => Assert.Equal(1692048522, "smartTest".GetStableHash());
}
