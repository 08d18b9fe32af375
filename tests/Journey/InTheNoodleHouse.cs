/*
 * Checks the room noodleHouse_shop: that the cook can be seen and clicked, that a theft scene
 * waits for an open popup, and that the tutorials can be finished. The constructor plays up to the
 * room with console commands, and xUnit runs it anew for each test, so no test depends on another.
 * After that the tests work through clicks, keys and long stretches of game time.
 */
using ActionSequence;
using DevConsole;
using RPG2D;
using SceneTools;
using Tests.GameFlowTests;
using Tools2D;
using Tutorial;

namespace Tests.JourneyTests;

/// <summary>A small room whose cook stands behind a counter, in the corner of the quest panel.</summary>
public sealed class InTheNoodleHouse : TitleTest
{
    public InTheNoodleHouse()
    {
        StartGame();
        ClickOn("NewGame");
        Seconds(9);
        TutorialOptions.Instance.Enable.Value = false;
        // The first test walks by clicks alone, so this option has to be on.
        WalkOptions.Instance.ClickToMoveEnabled.Value = true;
        Run("StartQuest", "noodleDebt");
        Assets.Load<GoToSceneCommand>("Commands/GoToScene").Process(["noodleHouse_shop"]);
        Seconds(9);
    }

    private static Interactor Player => Scenes.Find<Interactor>()!;

    /// <summary>
    /// Single throws if the room holds no such person or more than one, so a wrong scene fails
    /// here.
    /// </summary>
    private static NPCInteractable Cook => Scenes.FindAll<NPCInteractable>().Single(static somebody => somebody.NpcData.Key == "onishi");

    /// <summary>
    /// Checks the result code, so a mistyped key fails at once and not later as a puzzling state of
    /// the game.
    /// </summary>
    private static void Run(string command, string key) => Assert.Equal(ErrorCodes.OK, Assets.Load<ConsoleCommand>("Commands/" + command).Process([key]));

    [Fact]
    public void The_cook_is_in_sight_and_a_click_anywhere_on_him_leads_within_reach()
    {
        var panel = Scenes.Find<PanelGivingWay>()!.Rect;
        Assert.False(panel.Area.Contains(panel.FromWorld(Camera.Main!.ToScreen(Cook.Transform.Position + new Vector2(0, 0.75f)))));

        var door = Player.Transform.Position;
        // Misses are collected, so that one run reports them all. Four starts and four spots make
        // 16 tries of 9 seconds each, or 144 seconds of game time.
        var missed = new List<string>();
        foreach (var start in (Vector2[])[door, door + new Vector2(-2, 0.5f), Cook.Transform.Position + new Vector2(3, -2.3f), Cook.Transform.Position + new Vector2(5, 0)])
            foreach (var spot in (Vector2[])[new(0, 0.3f), new(-0.4f, 0.8f), new(0.4f, 1.4f), new(0, 1.9f)])
            {
                Player.Transform.Position = start;
                Seconds(2);
                // The screen point is worked out only after the pause, because it depends on where
                // the camera is by then.
                var (x, y) = Camera.Main!.ToScreen(Cook.Transform.Position + spot);
                Click(x, y);
                Seconds(7);
                // A try succeeds only if the cook has become the target and no screen is open: the
                // click has to bring the player within reach without starting to talk.
                if (!ReferenceEquals(Player.Target.Value, Cook) || !Stack.IsEmpty())
                    missed.Add($"from {start} at {spot}: {Player.Transform.Position - Cook.Transform.Position}");
                Stack.CloseAll();
            }

        Assert.True(missed.Count == 0, string.Join('\n', missed));
    }

    [Fact]
    public void The_theft_waits_while_the_game_asks_whether_to_leave()
    {
        foreach (var objective in (string[])["learnEating", "orderUdon", "learnDots"])
            Run("CompleteObjective", "noodleDebt." + objective);
        Seconds(1);

        Tap(Key.Escape);
        Seconds(30);
        // Half a minute later the popup is still the only screen, while one sequence is already
        // under way and waiting.
        Assert.Equal(("ConfirmPopup", 1), (OpenScreens, ActionSequenceEvents.Instance.CurrentActionSequences.Count));

        ClickOn("Stay");
        Seconds(30);
        Assert.Equal(("", 0), (OpenScreens, ActionSequenceEvents.Instance.CurrentActionSequences.Count));
    }

    [Fact]
    public void Every_tutorial_can_be_finished_wherever_it_is_started()
    {
        // Tutorials are taken from the folder, so a new file is tested without a change here.
        foreach (var file in Directory.GetFiles(Path.Combine(Assets.Root, "Story/Tutorials")))
        {
            var tutorial = Assets.Load<TutorialData>("Story/Tutorials/" + Path.GetFileNameWithoutExtension(file));
            TutorialManager.Instance.StartTutorial(tutorial);
            for (var steps = 0; steps < tutorial.NSteps; steps++)
            {
                Seconds(8);
                var key = TutorialManager.Instance.CurrentTutorialStep.Value!.ButtonKey;
                // The key of the step decides the move: press the button with that key, type a
                // word if the word search has it, or else click on the screen.
                if (Scenes.FindAll<TutorialNextStepButton>().Find(button => button.Key == key) is { } awaited)
                    HandsWith("mouse").Press(awaited.Button);
                else if (Scenes.Find<TutorialWordSearch>() is { } search && search.Key == key)
                {
                    Type("mizu");
                    Tap(Key.Enter);
                }
                else
                    Click(640, 360);
                Seconds(0.5);
            }

            // Each step gets exactly one move, so a step that ignores its move leaves the tutorial
            // unfinished here.
            Assert.True(TutorialManager.Instance.CurrentTutorial.Value == null, tutorial.Key);
            Stack.CloseAll();
        }
    }
}
