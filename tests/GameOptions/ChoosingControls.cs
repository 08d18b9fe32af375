using InputSystemTools;
using InputTools;
using Tests.GameFlowTests;

namespace Tests.GameOptionsTests;

public sealed class ChoosingControls : TitleTest
{
    private static InputAction Interact => Assets.Load<InputAction>("Input/Interact");

    private static string Controls(string device = "Keyboard") => Cell(device).GetBelow<Label>()!.Text;

    private static ControlSimpleRebindButton Cell(string device) => Scenes.FindAll<ControlSimpleRebindButton>()
        .Single(cell => cell.Object.Name == device && cell.GetAbove<InputActionHolder>()!.ActionRef == Interact);

    private static void ClickOnCell(string device = "Keyboard")
    {
        var (x, y) = Cell(device).Rect.ToWorld(Cell(device).Rect.Area.Center);
        Click(x, y);
        Seconds(0.5);
    }

    private static void Press(Key key)
    {
        Tap(key);
        Seconds(0.5);
    }

    private static void OpenKeys()
    {
        StartGame();
        ClickOn("Options");
        ClickOn("Controls");
    }

    [Fact]
    public void The_next_free_key_becomes_the_control_and_stays_it()
    {
        OpenKeys();
        ClickOnCell();
        Assert.Equal("Options WaitingForControl", OpenScreens);

        Press(Key.V);
        Assert.Equal("Options WaitingForControl", OpenScreens);
        Assert.EndsWith("Dictionary", Scenes.Find<ConflictInputErrorTextView>()!.Get<Label>()!.Text);
        Press(Key.F);
        Assert.Equal(("Options", "<sprite name=key_f>"), (OpenScreens, Controls()));

        ClickOn("Done");
        ClickOn("New game");
        Seconds(8);
        Restart();
        StartGame();
        ClickOn("Continue");
        Seconds(8);
        Assert.Equal(["Keyboard/f", "Gamepad/south"], Interact.Bindings.Select(static binding => binding.Path));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_player_can_leave_it_as_it_was(bool byKey)
    {
        OpenKeys();
        ClickOnCell();

        if (byKey)
            Press(Key.Escape);
        else
            ClickOn("Cancel");

        Assert.Equal(("Options", "<sprite name=key_e>"), (OpenScreens, Controls()));
        Press(Key.F);
        Assert.Equal("<sprite name=key_e>", Controls());
    }

    [Fact]
    public void All_controls_can_be_as_they_were()
    {
        var gamepad = PlugInGamepad();
        OpenKeys();
        ClickOnCell("Gamepad");
        Tap(gamepad.LeftTrigger);
        Seconds(0.5);
        Assert.Equal("<sprite name=xbox_leftTrigger>", Controls("Gamepad"));

        Scenes.Find<ResetAllActionsBindingButton>()!.TriggerAction();
        Seconds(0.5);
        ClickOn("Yes");

        Assert.Equal("<sprite name=xbox_south>", Controls("Gamepad"));
    }

    [PictureFact]
    public void It_can_be_looked_at()
    {
        var gamepad = PlugInGamepad();
        StartGame();
        Push(gamepad.Cross, 0, -1);
        Push(gamepad.Cross, 0, 0);
        Tap(gamepad.South);
        Seconds(3);
        SavePicture("options with a gamepad");
        ClickOn("Controls");
        ClickOnCell();
        Press(Key.V);
        SavePicture("choosing a control");
    }
}
