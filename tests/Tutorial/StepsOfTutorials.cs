/*
 * Checks how TutorialManager moves through steps, delays and endings, and how finished tutorials
 * are recorded. The constructor writes small JSON assets for the manager, the save holder and
 * three tutorials, then loads the save slot and subscribes to both finish events. The tests drive
 * the manager directly or by the console command and compare its state as one string.
 */
using DevConsole;
using Tests.SaveSystemTests;
using Tutorial;

namespace Tests.TutorialTests;

public sealed class StepsOfTutorials : SaveTest
{
    /// <summary>
    /// Both subscriptions write into this one list, so it also shows the order of their events.
    /// </summary>
    private readonly List<string> _journal = [];

    public StepsOfTutorials()
    {
        // These assets have to be written before the manager and the holder are first used below,
        // since the manager finds its holder by the name "Seen".
        Write("Singletons/TutorialManager.json", """{ "TutorialManager": { "tutorialSavedData": "Seen" } }""");
        Write("Seen.json", """{ "type": "TutorialsSavedDataHolder", "saveFileName": "seen", "isCrypted": false }""");
        Write("next.json", """{ "type": "StringDataHolder", "value": "next" }""");
        Write("bow.json", """{ "type": "TutorialData", "key": "bow", "steps": [{ "buttonKey": "next" }, { "buttonKey": "next", "delaySec": 1.5 }] }""");
        Write("smile.json", """{ "type": "TutorialData", "key": "smile", "steps": [{ "buttonKey": "next" }] }""");
        Write("nothing.json", """{ "type": "TutorialData", "key": "nothing" }""");
        Directory.CreateDirectory(Slot);
        Seen.Load(Slot);
        // The completed state is read at the moment of the event. "over bow False" followed by
        // "seen bow" means that the manager reports the end before the holder records it.
        Manager.OnTutorialFinished.Subscribe(tutorial => _journal.Add($"over {tutorial.Key} {Seen.IsTutorialCompleted(tutorial)}"));
        Seen.OnTutorialFinished.Subscribe(tutorial => _journal.Add($"seen {tutorial.Key}"));
    }

    private static TutorialManager Manager => TutorialManager.Instance;

    private static TutorialsSavedDataHolder Seen => Assets.Load<TutorialsSavedDataHolder>("Seen");

    private static TutorialData Tutorial(string name) => Assets.Load<TutorialData>(name);

    /// <summary>
    /// Without a current tutorial the key is empty, which leaves " False" with a leading space.
    /// </summary>
    private static string Now => $"{Manager.CurrentTutorial.Value?.Key} {Manager.IsTutorialRunning}";

    [Fact]
    public void A_late_step_leaves_the_player_free_until_it_comes()
    {
        Manager.StartTutorial(Tutorial("bow"));
        Assert.Equal("bow True", Now);
        Manager.GoToNextStep();
        // The second step has a delay of 1.5 s. At 1.4 s the tutorial is still current but not
        // running, and at 1.6 s it runs again.
        Seconds(1.4);
        Assert.Equal("bow False", Now);
        Seconds(0.2);
        Assert.Equal("bow True", Now);

        Manager.GoToNextStep();
        Assert.Equal(" False", Now);
        Assert.Equal(["over bow False", "seen bow"], _journal);
        Assert.Contains("""{"T":["bow"]}""", File.ReadAllText(FileInSlot("seen.data")).Replace(" ", "").Replace("\n", ""));
    }

    [Fact]
    public void A_tutorial_that_is_replaced_or_ended_brings_no_late_step()
    {
        Manager.StartTutorial(Tutorial("bow"));
        Manager.GoToNextStep();
        Manager.StartTutorial(Tutorial("smile"));
        // Two seconds are longer than the delay of 1.5 s, so a step left over from the replaced
        // tutorial would have shown itself.
        Seconds(2);
        Assert.Equal("smile True", Now);
        Assert.False(Seen.IsTutorialCompleted(Tutorial("bow")));

        Manager.StartTutorial(Tutorial("bow"));
        Manager.GoToNextStep();
        Manager.FinishTutorial(Tutorial("bow"));
        Seconds(2);
        Assert.Equal(" False", Now);
    }

    [Theory]
    [InlineData("", ErrorCodes.MissingArgument, " False")]
    [InlineData("-list", ErrorCodes.OK, " False")]
    [InlineData("cry", ErrorCodes.WrongArgument, " False")]
    [InlineData("smile", ErrorCodes.OK, "smile True")]
    [InlineData("nothing", ErrorCodes.OK, " False")]
    public void The_console_starts_any_tutorial(string argument, int result, string now)
    {
        // The command must start a tutorial even if it is already completed and tutorials are
        // switched off. "nothing" has no steps, so it succeeds and leaves none running.
        Seen.FinishTutorial(Tutorial("smile"));
        TutorialOptions.Instance.Enable.Value = false;
        Write("Command.json", """{ "type": "TutorialCommand", "command": "tutorial", "tutorialList": ["bow", "smile", "nothing"] }""");
        Assert.Equal(result, Assets.Load<TutorialCommand>("Command").Process(argument.Length == 0 ? [] : [argument]));
        Assert.Equal(now, Now);
    }
}
