using System.Globalization;
using System.Reflection;

namespace Tests;

/// <summary>
/// A fresh game without a window for each test. Time passes only when the test advances it, and the game's files go to a temporary folder.
/// </summary>
public abstract partial class GameTest : IDisposable
{
    /// <summary>In game seconds. A test that runs longer is stuck.</summary>
    private const double LongestTest = 3600;

    private readonly List<string> _openedLinks = [];
    private readonly string _dataFolder = Path.Combine(Path.GetTempPath(), $"game-test-{Guid.NewGuid():N}");

    /// <summary>Content may name every class of the game.</summary>
    static GameTest() => Assembly.Load("Kotonoha");

    protected GameTest() => Start();

    /// <summary>The addresses that the game handed to the browser or mail program.</summary>
    protected IReadOnlyList<string> OpenedLinks => _openedLinks;

    public virtual void Dispose()
    {
        Engine.Reset();
        if (Directory.Exists(_dataFolder))
            Directory.Delete(_dataFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Quits the game as the player does, and starts it again with its saved files.</summary>
    protected void Restart()
    {
        App.Close();
        Start();
    }

    /// <summary>Runs frames of 1/60 s.</summary>
    protected static void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
            Engine.Advance(1 / 60.0);
        if (Time.Unscaled > LongestTest)
            throw new TimeoutException("The test has played for an hour, but what it waits for has not come.");
    }

    /// <summary>Runs frames until so many seconds have passed.</summary>
    protected static void Seconds(double seconds) => Frames((int)Math.Ceiling(seconds * 60 - 1e-6));

    /// <summary>Looks at what has appeared for as long as a player does before a press of the confirm or back control counts.</summary>
    protected static void Read()
    {
        do
            Frames();
        while (Focus.IsReading);
    }

    private void Start()
    {
        Engine.Reset();
        Assets.ExtraRoot = Path.Combine(Repository, "tests", "Samples", "Content");
        Files.DataFolder = _dataFolder;
        Links.Opener = _openedLinks.Add;
        Chance.Seed(1);

        // What the machine speaks, where it stands and which fonts it has changes no test.
        (Culture.Device, Culture.Game, Culture.SystemLanguage) = (CultureInfo.GetCultureInfo("en-US"), CultureInfo.GetCultureInfo("en-US"), "en");
        Time.Calendar = new UtcClock();
        Device.FontFiles = static () => [];
    }
}
