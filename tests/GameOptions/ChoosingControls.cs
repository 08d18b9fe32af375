/*
 * Tests the page of the options on which controls are rebound. A row (InputActionHolder) stands
 * for one action and holds its rebinding cells and a reset button. Triggering a cell opens the
 * WaitingForControl screen above Options, and that screen stays until a control is accepted or the
 * wait is ended. The tests therefore read OpenScreens to learn whether a key was taken, and the
 * labels or the action's Bindings to learn what it became. OpenKeys comes first wherever the rows
 * are needed.
 */
using InputSystemTools;
using InputTools;
using Tests.GameFlowTests;

namespace Tests.GameOptionsTests;

public sealed class ChoosingControls : TitleTest
{
    private static InputAction Interact => Assets.Load<InputAction>("Input/Interact");

    /// <summary>
    /// The label holds sprite tags and not the names of keys, for example "&lt;sprite
    /// name=key_e&gt;".
    /// </summary>
    private static string Controls(string device = "Keyboard") => Cell(device).GetBelow<Label>()!.Text;

    /// <summary>
    /// Single throws unless exactly one cell with the device's name stands in the row of Interact.
    /// </summary>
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

    private static InputActionHolder Row(string action) =>
        Scenes.FindAll<InputActionHolder>().First(row => row.ActionRef == Assets.Load<InputAction>("Input/" + action));

    /// <summary>
    /// Reads the first binding alone. For Interact that is the keyboard's, and the gamepad's comes
    /// second.
    /// </summary>
    private static string Binding(string action) => Assets.Load<InputAction>("Input/" + action).Bindings[0].Path;

    /// <summary>Presses the keys until one is accepted, which must be the last.</summary>
    private static void Rebind(string action, params Key[] keys)
    {
        // Triggers the first cell of the row directly, so no click is needed and rows outside the
        // visible part can be reached too.
        Row(action).GetBelow<ControlSimpleRebindButton>()!.TriggerAction();
        Seconds(0.5);
        foreach (var key in keys)
        {
            // Checked before each key, so all keys ahead of the last must have been refused: an
            // accepted one would have closed the waiting screen.
            Assert.Equal("Options WaitingForControl", OpenScreens);
            Press(key);
        }

        Assert.Equal("Options", OpenScreens);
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

        // V belongs to the dictionary. The wait goes on, and the error names the action that has
        // the key.
        Press(Key.V);
        Assert.Equal("Options WaitingForControl", OpenScreens);
        Assert.EndsWith("Dictionary", Scenes.Find<ConflictInputErrorTextView>()!.Get<Label>()!.Text);
        Press(Key.F);
        Assert.Equal(("Options", "<sprite name=key_f>"), (OpenScreens, Controls()));

        ClickOn("Done");
        // Beginning a game, restarting and continuing takes the binding through the save. The
        // gamepad's binding must come through unchanged.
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
        // A key pressed after the wait has ended must not be taken for the control any more.
        Press(Key.F);
        Assert.Equal("<sprite name=key_e>", Controls());
    }

    [Theory]
    [InlineData("Keyboard")]
    [InlineData("Gamepad")]
    public void The_back_control_of_the_other_device_ends_the_wait(string column)
    {
        var gamepad = PlugInGamepad();
        OpenKeys();
        ClickOnCell(column);

        // The device that is not being rebound ends the wait: the gamepad's east button for the
        // keyboard column, Escape for the gamepad column.
        Tap(column == "Keyboard" ? gamepad.East : Input.Keyboard[Key.Escape]);
        Seconds(0.5);

        Assert.Equal("Options", OpenScreens);
    }

    [Fact]
    public void Walking_takes_four_keys_and_is_reset_alone()
    {
        OpenKeys();
        ClickOnCell();
        // Moving Interact to G frees E for walking and makes G a taken key, which the sequence
        // below relies on.
        Press(Key.G);
        var move = Assets.Load<InputAction>("Input/Move");
        var row = Scenes.FindAll<InputActionHolder>().Single(holder => holder.ActionRef == move);
        row.GetBelow<ControlSimpleRebindButton>()!.TriggerAction();
        Seconds(0.5);

        // G is taken, and E is offered twice.
        foreach (var key in (Key[])[Key.E, Key.E, Key.G, Key.S, Key.D, Key.F])
            Press(key);

        Assert.Equal("Options", OpenScreens);
        // The four keys are asked for in the order up, left, down, right. With the refused ones
        // left out, E, S, D and F remain.
        Assert.StartsWith("<sprite name=key_e><sprite name=key_s>", row.GetBelow<ControlRebindingForGroupTextView>()!.Get<Label>()!.Text, StringComparison.Ordinal);
        // Only paths that begin with K, those of the keyboard, are compared. The arrow keys are a
        // second set, which the rebinding leaves alone.
        Assert.Equal(["Keyboard/e,s,d,f", "Keyboard/up,left,down,right"], move.Bindings.Select(static binding => binding.Path).Where(static path => path[0] == 'K').Distinct());

        row.GetBelow<ResetActionBindingButton>()!.TriggerAction();
        // Resetting the row brings back W, A, S and D, while Interact keeps its G.
        Assert.Equal(("Keyboard/w,a,s,d", "Keyboard/g"), (move.Bindings[0].Path, Interact.Bindings[0].Path));
    }

    [Fact]
    public void No_key_goes_back_and_confirms()
    {
        OpenKeys();
        // Enter, Space and E, the key of Interact, are refused for Back; F is free and ends the
        // wait.
        Rebind("Back", Key.Enter, Key.Space, Key.E, Key.F);
        Assert.Equal("Keyboard/f", Binding("Back"));

        // In the world, Enter and Space talk.
        Rebind("Bag", Key.Enter, Key.Space, Key.G);
        Assert.Equal("Keyboard/g", Binding("Bag"));

        // F leaves the options now, and Escape no longer does.
        Press(Key.Escape);
        Assert.Equal("Options", OpenScreens);
        Press(Key.F);
        Assert.Equal("", OpenScreens);
    }

    [Fact]
    public void No_two_actions_share_a_control_by_default()
    {
        var all = Assets.Load<InputActionDataList>("Input/Controls");
        // Compares default paths, not current ones, so the check is about the controls as shipped.
        foreach (var action in all.Value.Select(static data => data.Action))
            Assert.All(action.Bindings, binding => Assert.Empty(all.FindConflicts(action, binding.DefaultPath)));
    }

    [Fact]
    public void A_reset_control_is_taken_back_from_the_action_that_has_it()
    {
        OpenKeys();
        // Builds a chain: Interact leaves E for G, Bag takes E and so frees B, and Quests takes B.
        // Resetting Interact takes E back from Bag, which returns to B, which sends Quests back to
        // J. Map is not part of the chain and keeps H.
        Rebind("Interact", Key.G);
        Rebind("Bag", Key.E);
        Rebind("Quests", Key.B);
        Rebind("Map", Key.H);

        Row("Interact").GetBelow<ResetActionBindingButton>()!.TriggerAction();

        Assert.Equal(["Keyboard/e", "Keyboard/b", "Keyboard/j", "Keyboard/h"], ((string[])["Interact", "Bag", "Quests", "Map"]).Select(Binding));
    }

    [Fact]
    public void One_press_chooses_the_button_with_which_a_gamepad_clicks()
    {
        OpenKeys();
        var toggles = Scenes.FindAll<ControlSimpleRebindToggle>();
        // Single throws when no toggle or more than one is on, so each call also checks that the
        // choice is exclusive.
        string On() => toggles.Single(static toggle => toggle.Get<Tools.ReactiveBoolDataContainer>()!.Value).Object.Name;

        toggles[1].TriggerAction();
        Assert.Equal(("RightStickPress", "Gamepad/rightStickPress"), (On(), Assets.Load<InputAction>("Input/VirtualClick").Bindings[0].Path));

        // Calls ResetAll directly, which needs no answer. Triggering the button asks first, as the
        // next test shows with its click on "Yes".
        Scenes.Find<ResetAllActionsBindingButton>()!.ResetAll();
        Assert.Equal("RightTrigger", On());
    }

    [Fact]
    public void All_controls_can_be_as_they_were()
    {
        var gamepad = PlugInGamepad();
        OpenKeys();
        ClickOnCell("Gamepad");
        // While the gamepad's cell waits, the press of the stick becomes its control.
        Tap(gamepad.RightStickPress);
        Seconds(0.5);
        Assert.Equal("<sprite name=xbox_rightStickPress>", Controls("Gamepad"));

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
        // The d-pad is released again, so the push counts as a single step down to the options.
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
