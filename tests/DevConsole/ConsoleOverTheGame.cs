using DevConsole;
using UIFlow;

namespace Tests.DevConsoleTests;

/// <summary>The console as a player with a keyboard uses it.</summary>
public sealed class ConsoleOverTheGame : GameTest
{
    private static TextField Field => DevConsoleManager.Instance.GetBelow<TextField>(includeInactive: true)!;

    private static string Shown => DevConsoleManager.Instance.Object.Child("Content/Panel/Board/Lines/Window/Content/Log")!.Get<Label>()!.Text;

    private static void Open(string scene)
    {
        Scenes.OpenOnTopNow(scene);
        Scenes.Add(new SceneObject("Console")).AddComponent<DevConsoleInitializer>();
        Frames(2);
        Tap(Key.F1);
        Seconds(0.5);
    }

    private static void Enter(string line)
    {
        Type(line);
        Tap(Key.Enter);
        Frames(2);
    }

    [Fact]
    public void Opens_by_a_key_and_answers_line_after_line()
    {
        Open("Scenes/Samples/Interface");
        Enter("<b>say");
        Enter("help");

        Assert.Contains("<color=#FFEB04>Couldnt find command <b>say</color>\n", Shown);
        Assert.Contains("<color=#FFFFFF>------------------------------------------\nHelp of Dev Console.", Shown);
        Assert.True(Field.IsEditing);
        Assert.Equal("", Field.Text);
    }

    [Fact]
    public void Remembers_what_was_typed_also_after_a_restart()
    {
        Open("Scenes/Samples/Interface");
        foreach (var line in (string[])["1", "2", "3", "4", "5", "6"])
            Enter(line);
        Restart();
        Open("Scenes/Samples/Interface");

        var seen = "";
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Down, Key.Down, Key.Up])
        {
            Tap(key);
            seen += Field.Text;
        }

        Assert.Equal("65626", seen);
        Assert.True(Field.IsEditing);
    }

    [Fact]
    public void Shows_the_end_of_a_log_that_is_too_long_to_draw_and_copies_all_of_it()
    {
        Open("Scenes/Samples/Interface");
        for (var i = 0; i < 5000; i++)
            Log.Info($"Line {i}");
        Frames();

        Assert.InRange(Shown.Length, 7000, 8000);
        Assert.StartsWith("<color=#FFFFFF>Line ", Shown);
        Assert.EndsWith("Line 4999</color>\n", Shown);
        DevConsoleManager.Instance.Get<DevConsoleLogDisplayer>()!.CopyLogs();
        Assert.Contains("Line 0<", Clipboard.Text);
    }

    [PictureFact]
    public void Can_be_looked_at()
    {
        Open("Scenes/Samples/Street");
        Log.Error("The kettle is empty.");
        Enter("tea");
        Enter("help");
        Type("teleport 3 ");
        Seconds(0.6);
        SavePicture("console");
    }
}
