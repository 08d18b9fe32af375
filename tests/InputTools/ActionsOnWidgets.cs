/*
 * Checks that an input action bound to Enter clicks the right button, be it through a mapper on
 * the button, the selection or a tab navigator. Each test gets its screen from Open, which also
 * subscribes to the buttons so that _clicks collects their names in the order of the clicks.
 * Comparing the whole list shows a press that hit two buttons as well as one that hit none.
 */
using InputTools;
using Tests.EngineTests;

namespace Tests.InputToolsTests;

/// <summary>Keys and buttons that press what a screen shows.</summary>
public sealed class ActionsOnWidgets : InterfaceTest
{
    private readonly List<string> _clicks = [];

    [Fact]
    public void An_action_presses_a_button_but_never_with_the_press_that_showed_it()
    {
        var screen = Open("""
            { "name": "Ok", "rect": { "size": [100, 100] }, "active": false, "Image": {}, "Button": {}, "ButtonControlMapper": { "action": "Next" } },
            { "name": "Other", "rect": { "at": [200, 0], "size": [100, 100] }, "Image": {}, "Button": {} },
            { "name": "Field", "rect": { "at": [0, 200], "size": [100, 60] }, "TextField": { "display": "#Text" }, "children": [{ "name": "Text", "rect": {}, "Label": {} }] }
            """);
        // Ok appears while the first press is still being handled, so its mapper could react to
        // that same press. Take(1) keeps later presses from showing it again.
        Assets.Load<InputAction>("Next").Performed.Take(1).Subscribe(_ => screen.Child("Ok")!.SetActive(true));
        Assets.Load<InputAction>("Next").Enable();
        Tap(Key.Enter);
        Read();
        Assert.Empty(_clicks);

        Tap(Key.Enter);
        Assert.Equal(["Ok"], _clicks);

        // The selected button wins over the mapper: Other is clicked and Ok is not.
        Focus.Select(screen.Child("Other"));
        Tap(Key.Enter);
        Assert.Equal(["Ok", "Other"], _clicks);

        // Neither of the next two presses may click: the first belongs to the active text field,
        // and the second finds nothing selected and Ok not interactable.
        screen.Child("Field")!.Get<TextField>()!.Activate();
        Tap(Key.Enter);
        Focus.Select(null);
        screen.Child("Ok")!.Get<Button>()!.Interactable = false;
        Tap(Key.Enter);
        Assert.Equal(2, _clicks.Count);
    }

    [Fact]
    public void A_press_on_one_button_does_not_press_what_it_brings_back()
    {
        var screen = Open("""
            { "name": "Answer", "rect": { "size": [100, 100] }, "Image": {}, "Button": {} },
            { "name": "GoOn", "rect": { "at": [200, 0], "size": [100, 100] }, "Image": {}, "Button": {}, "ButtonControlMapper": { "action": "Next" } }
            """);
        Frames(3);
        var (answer, goOn) = (screen.Child("Answer")!.Get<Button>()!, screen.Child("GoOn")!.Get<Button>()!);
        // Each click switches its own button off and the other on, within the press. If that press
        // still reached the other button, one Enter would add two names and the list would exceed
        // four.
        answer.Clicked.Subscribe(_ => (answer.Interactable, goOn.Interactable) = (false, true));
        goOn.Clicked.Subscribe(_ => (answer.Interactable, goOn.Interactable) = (true, false));
        Focus.Select(answer.Object);

        for (var presses = 0; presses < 4; presses++)
        {
            Read();
            Tap(Key.Enter);
        }

        Assert.Equal(["Answer", "GoOn", "Answer", "GoOn"], _clicks);
    }

    [Fact]
    public void An_action_goes_round_the_tabs_that_can_be_used()
    {
        var screen = Open("""
            {
              "name": "Tabs", "rect": {}, "ButtonTabNavigator": { "tabNavigationAction": "Next", "buttons": ["#A", "#B", "#C"] },
              "children": [
                { "name": "A", "rect": { "size": [100, 100] }, "Image": {}, "Button": {} },
                { "name": "B", "rect": { "at": [100, 0], "size": [100, 100] }, "Image": {}, "Button": { "interactable": false } },
                { "name": "C", "rect": { "at": [200, 0], "size": [100, 100] }, "Image": {}, "Button": {} }
              ]
            }
            """);
        // The round starts at A, passes over B, which is not interactable, to C, and then wraps to
        // A.
        Tap(Key.Enter);
        Read();
        Tap(Key.Enter);
        Assert.Equal(["C", "A"], _clicks);

        // Select adds no click of its own, but it moves the starting point: from C the next press
        // wraps to A.
        screen.Child("Tabs")!.Get<ButtonTabNavigator>()!.Select(screen.Child("Tabs/C")!.Get<Button>()!);
        Tap(Key.Enter);
        Assert.Equal(["C", "A", "A"], _clicks);
    }

    private SceneObject Open(string objects)
    {
        Write("Next.json", """{ "type": "InputAction", "bindings": ["Keyboard/enter"] }""");
        var screen = OpenScreen(objects);
        // Inactive buttons are included because one may be shown, and clicked, only later.
        foreach (var button in screen.GetAllBelow<Button>(includeInactive: true))
            button.Clicked.Subscribe(_ => _clicks.Add(button.Object.Name));
        return screen;
    }
}
