using DevConsole;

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
    public void Shows_and_copies_all_of_a_long_log()
    {
        Open("Scenes/Samples/Interface");
        for (var i = 0; i < 5000; i++)
            Log.Info($"Line {i}");
        Frames();

        Assert.Contains("Line 0<", Shown);
        Assert.EndsWith("Line 4999</color>\n", Shown);
        Assert.All(Scenes.FindAll<Label>().SelectMany(static label => label.GetMesh().Runs.ToArray()), static run => Assert.InRange(run.VertexCount, 0, ushort.MaxValue));
        DevConsoleManager.Instance.Get<DevConsoleLogDisplayer>()!.CopyLogs();
        Assert.Contains("Line 0<", Clipboard.Text);
    }

    [Fact]
    public void Commands_list_their_keys_and_a_dialogue_needs_a_scene_to_speak_in()
    {
        Open("Scenes/Start");
        foreach (var command in Directory.GetFiles(Path.Combine(Assets.Root, "Commands")).Select(static file => Assets.Load<DataAsset>("Commands/" + Path.GetFileNameWithoutExtension(file))))
            if (command is ConsoleCommand console and not SaveSystem.LoadSaveFolderCommand && console.Help.Contains("-list", StringComparison.Ordinal))
            {
                DevConsoleManager.Instance.Get<DevConsoleLogDisplayer>()!.ClearLogs();
                Assert.Equal(ErrorCodes.OK, console.Process(["-list", "items"]));
                Frames();
#if DEV
                Assert.Matches(@"List of [\w ]+:\n-{24}\n\t- \w", Shown);
#endif
            }

        Assert.Equal(ErrorCodes.Error, Assets.Load<ConsoleCommand>("Commands/StartDialogue").Process(["random"]));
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
