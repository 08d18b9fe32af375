/*
 * Tests the components that open a screen from a key, a button or the mere enabling of an object,
 * judging each by the string that Shown builds from the stack. A test hands Open the components of
 * one object called Opener, then sends input and compares. Extra content such as ATemplate is
 * written before Open, because the scene names it.
 */
namespace Tests.UIFlowTests;

public sealed class WaysToScreens : ScreenTest
{
    private SceneObject Open(string components, string children = "")
    {
        Write("Menu.json", """{ "type": "InputAction", "bindings": ["Keyboard/tab"] }""");
        var scene = OpenScene($$"""{ "name": "Canvas", "rect": {}, "Canvas": {}, "children": [ { "name": "Opener", "rect": {}, {{components}}, "children": [ {{children}} ] } ] }""");
        Frames();
        return scene.Roots[0].Child("Opener")!;
    }

    [Fact]
    public void A_key_opens_a_screen_unless_something_is_open_or_the_player_writes()
    {
        var opener = Open(
            """ "ScreenOpener": { "screen": "A" }, "OpenScreenActionMapper": { "action": "Menu", "preventIfAnyScreenIsOpened": true, "stack": "Stack" } """,
            """{ "name": "Field", "rect": {}, "TextField": { "display": "#Text" }, "children": [ { "name": "Text", "rect": {}, "Label": {} } ] }""");

        // T lies on the layer of tooltips, not on that of A, and still counts as something open.
        Screen("T").Open();
        Tap(Key.Tab);
        Assert.Equal("T", Shown);

        // With the stack empty again, the active text field alone can hold the key back.
        Stack.CloseAll();
        opener.Child("Field")!.Get<TextField>()!.Activate();
        Tap(Key.Tab);
        Assert.Equal("", Shown);

        opener.Child("Field")!.SetActive(false);
        Tap(Key.Tab);
        Assert.Equal("A", Shown);
    }

    [Fact]
    public void The_key_that_opens_a_screen_also_closes_it()
    {
        Write("ATemplate.json", """
            { "name": "A", "rect": {}, "UIScreenDisplayer": { "screen": "A", "content": "#Content" },
              "children": [ { "name": "Content", "rect": {}, "CloseThisScreenActionMapper": { "action": "Menu" } } ] }
            """);
        // The opening mapper stays in the scene while A is open and listens to the same action, so
        // the second tap must close A without opening it anew.
        Open(""" "ScreenOpener": { "screen": "A" }, "OpenScreenActionMapper": { "action": "Menu" }, "ScreenFactory": { "stack": "Stack", "screenPrefabs": ["ATemplate"] } """);

        Tap(Key.Tab);
        Assert.Equal("A", Shown);
        Tap(Key.Tab);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void The_devices_at_hand_decide_which_screen_opens()
    {
        const string Component = """
            "ScreenOpenerOnEnableAccordingToController": { "defaultScreen": "C", "openWithReplace": true, "candidates": [
              { "screen": "A", "controller": "gamepad" }, { "screen": "B", "controller": "touch" } ] }
            """;
        var opener = Open(Component);
        Assert.Equal("C", Shown);

        // The choice is made on enabling, so the opener goes off and on to notice the gamepad. A
        // replaces C; otherwise Shown would give "A" with a "C" or "c" beside it.
        PlugInGamepad();
        opener.SetActive(false);
        opener.SetActive(true);
        Assert.Equal("A", Shown);
    }

    [Fact]
    public void A_button_may_wait_a_frame()
    {
        var opener = Open(""" "Button": {}, "OpenScreenButton": { "screen": "A", "delayFrame": true } """);
        // No frame is run between the click and the first check, which is what makes the delay
        // visible.
        opener.Get<Button>()!.Click();
        Assert.Equal("", Shown);
        Frames();
        Assert.Equal("A", Shown);
    }
}
