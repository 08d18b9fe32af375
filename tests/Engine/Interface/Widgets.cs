/*
 * Checks buttons, toggles and sliders by what they show and what they report. Each test opens a
 * screen from authored text, subscribes to the events it cares about and collects them in the
 * shared Heard list; HeardNow compares the list and empties it. Pointer positions are screen
 * positions from the bottom left, so they follow from the authored places and sizes.
 */
namespace Tests.EngineTests;

public sealed class Widgets : InterfaceTest
{
    /// <summary>
    /// Holds plain objects because some tests mix texts with the bools or floats that an event
    /// carries.
    /// </summary>
    private static readonly List<object?> Heard = [];

    /// <summary>
    /// The list is static and the test class is created anew for each test, so leftovers are
    /// dropped here.
    /// </summary>
    public Widgets() => Heard.Clear();

    private static void HeardNow(params object?[] expected)
    {
        Assert.Equal(expected, Heard);
        Heard.Clear();
    }

    /// <summary>
    /// The extra text follows the last property of the button and has to begin with a comma. The
    /// comma at the end lets entries be joined.
    /// </summary>
    private static string ButtonAt(string name, int x, int y, string more = "") => $$"""
        { "name": "{{name}}", "rect": { "anchor": "bottomLeft", "at": [{{x}}, {{y}}], "size": [100, 40] },
          "Image": { "sprite": "faces/rest" },
          "Button": { "highlightedFace": "faces/hover", "pressedFace": "faces/press", "disabledFace": "faces/off", "label": "#Label" {{more}} },
          "children": [ { "name": "Label", "rect": "stretch" } ] },
        """;

    [Fact]
    public void A_button_shows_what_happens_to_it()
    {
        var button = OpenScreen(ButtonAt("Buy", 0, 0)).Child("Buy")!;
        var label = button.Child("Label")!.Rect;
        button.Get<Button>()!.Clicked.Subscribe(_ => Heard.Add("clicked"));
        Assert.Equal("rest", Face(button));

        MovePointer(50, 20);
        Assert.Equal("hover", Face(button));

        Hold(Input.Mouse.Primary);
        Seconds(0.2);
        // The label goes down by 6 together with the pressed face and has to come back with it.
        Assert.Equal(("press", -6f), (Face(button), label.AnchoredPosition.Y));

        // While the press is held outside, the button shows the hover face and not the resting
        // one. Coming back presses it again, and nothing is clicked before the release.
        MovePointer(500, 500);
        Assert.Equal(("hover", 0f), (Face(button), label.AnchoredPosition.Y));
        MovePointer(50, 20);
        Assert.Equal("press", Face(button));
        HeardNow();

        Release(Input.Mouse.Primary);
        HeardNow("clicked");
        Assert.Equal("hover", Face(button));
    }

    [Fact]
    public void A_short_tap_still_shows_the_pressed_face()
    {
        var button = OpenScreen(ButtonAt("Buy", 0, 0)).Child("Buy")!;

        Click(50, 20);
        // Press and release are both over by now, but the pressed face stays for a moment; 0.08
        // seconds later it has given way.
        Assert.Equal("press", Face(button));
        Seconds(0.08);
        Assert.Equal("hover", Face(button));
    }

    [Fact]
    public void A_disabled_button_keeps_the_click_and_does_nothing()
    {
        // Both buttons share one place, and Buy comes later, so it lies in front. Disabled, it
        // must still catch the click instead of letting it through to Behind.
        var screen = OpenScreen(ButtonAt("Behind", 0, 0) + ButtonAt("Buy", 0, 0, """, "interactable": false"""));
        foreach (var name in (string[])["Behind", "Buy"])
            screen.Child(name)!.Get<Button>()!.Clicked.Subscribe(_ => Heard.Add(name));

        Click(50, 20);
        HeardNow();
        Assert.Equal("off", Face(screen.Child("Buy")!));

        // A click made by code works even on a disabled button; only input is held back.
        screen.Child("Buy")!.Get<Button>()!.Click();
        HeardNow("Buy");
    }

    [Fact]
    public void A_group_disables_all_widgets_in_it()
    {
        var screen = OpenScreen(ButtonAt("Buy", 0, 0));
        // The group sits on the screen, above the button, and its state has to reach down to it.
        var group = screen.AddComponent<CanvasGroup>();
        var button = screen.Child("Buy")!;
        button.Get<Button>()!.Clicked.Subscribe(_ => Heard.Add("clicked"));

        group.Interactable = false;
        Click(50, 20);
        Assert.Equal("off", Face(button));
        HeardNow();

        group.Interactable = true;
        Click(50, 20);
        HeardNow("clicked");
    }

    [Fact]
    public void Authored_calls_follow_a_click()
    {
        var screen = OpenScreen(
            ButtonAt("Close", 0, 0, """, "whenClicked": [ { "target": "#Popup", "call": "SetActive", "with": false } ]""")
            + """{ "name": "Popup" }""");

        Click(50, 20);
        Assert.False(screen.Child("Popup")!.ActiveSelf);
    }

    [Fact]
    public void A_toggle_changes_with_each_click_and_tells_changes_only()
    {
        var toggle = OpenScreen("""
            { "name": "Furigana", "rect": { "anchor": "bottomLeft", "size": [40, 40] }, "Image": { "sprite": "faces/rest" },
              "Toggle": { "isOn": true, "onFace": "faces/on", "check": "#Check" }, "children": [ { "name": "Check" } ] }
            """).Child("Furigana")!.Get<Toggle>()!;
        toggle.Changed.Subscribe(isOn => Heard.Add(isOn));
        toggle.Clicked.Subscribe(_ => Heard.Add("clicked"));
        Assert.Equal("on", Face(toggle.Object));

        Click(20, 20);
        // The change is told before the click, so a click handler already sees the new state.
        HeardNow(false, "clicked");
        Assert.Equal("rest", Face(toggle.Object));
        Assert.False(toggle.Object.Child("Check")!.ActiveSelf);

        // Three assignments without a report: the toggle is off already, then it is turned on
        // silently, then it is on already. Only the last assignment below is a real change.
        toggle.IsOn = false;
        toggle.SetSilently(true);
        toggle.IsOn = true;
        HeardNow();
        toggle.IsOn = false;
        HeardNow(false);
    }

    /// <summary>
    /// Both toggles are authored as on, but only the first may stay so. A click on a toggle that is
    /// on turns it off only where none is allowed; otherwise just the click is told. The one that
    /// goes off is heard before the one that comes on.
    /// </summary>
    [Theory]
    [InlineData(false, "a on", "a clicked, a off, b on, b clicked, b clicked")]
    [InlineData(true, "a on", "a off, a clicked, b on, b clicked, b off, b clicked")]
    public void Of_a_group_one_toggle_is_on(bool allowsNone, string atFirst, string after)
    {
        string ToggleAt(string name, int x) => $$"""
            { "name": "{{name}}", "rect": { "anchor": "bottomLeft", "at": [{{x}}, 0], "size": [40, 40] }, "Image": {},
              "Toggle": { "isOn": true, "group": "#Group" } },
            """;
        // The flag is spelled out because C# would write True, which is not valid JSON.
        var screen = OpenScreen($$"""
            { "name": "Group", "ToggleGroup": { "allowsNone": {{(allowsNone ? "true" : "false")}} } }, {{ToggleAt("a", 0)}} {{ToggleAt("b", 100)}}
            """);
        var toggles = screen.GetAllBelow<Toggle>();
        Assert.Equal(atFirst, string.Join(", ", toggles.Where(toggle => toggle.IsOn).Select(toggle => $"{toggle.Object.Name} on")));
        foreach (var toggle in toggles)
        {
            toggle.Changed.Subscribe(isOn => Heard.Add($"{toggle.Object.Name} {(isOn ? "on" : "off")}"));
            toggle.Clicked.Subscribe(_ => Heard.Add($"{toggle.Object.Name} clicked"));
        }

        Click(20, 20);
        // Three clicks on b, with pauses of 0.1 and 0.5 seconds. The second follows quickly and is
        // not even reported as clicked; the third counts as new, so b is heard clicking twice.
        foreach (var pause in (double[])[0.1, 0.5, 0])
        {
            // The second click of a double click takes nothing back.
            Click(120, 20);
            Seconds(pause);
        }

        Assert.Equal(after, string.Join(", ", Heard));
    }

    [Fact]
    public void A_slider_follows_the_pointer_and_the_keys()
    {
        var slider = OpenScreen("""
            { "name": "Volume", "rect": { "anchor": "bottomLeft", "at": [100, 0], "size": [200, 20] }, "Image": {},
              "Slider": { "max": 100, "step": 5, "value": 50, "fill": "#Fill", "knob": "#Knob" },
              "children": [
                { "name": "Fill", "rect": "stretch", "Image": {} },
                { "name": "Knob", "rect": { "anchor": "center", "size": [20, 20] }, "Image": {} } ] }
            """).Child("Volume")!.Get<Slider>()!;
        var (fill, knob) = (slider.Object.Child("Fill")!.Rect, slider.Object.Child("Knob")!.Rect);
        slider.Changed.Subscribe(value => Heard.Add(value));
        // Half of a track 200 wide that begins at 100: the fill is 100 wide and the knob stands at
        // 200.
        Assert.Equal((100f, 200f), (fill.Size.X, knob.Position.X));

        // 61 of 200 is 30.5 of 100, which goes to the nearest step of 5, namely 30.
        PressPointer(161, 10);
        HeardNow(30f);
        Assert.Equal((60f, 160f), (MathF.Round(fill.Size.X), MathF.Round(knob.Position.X)));
        // While held, the slider follows the pointer far outside its own area, and the value stops
        // at the maximum.
        MovePointer(900, 300);
        HeardNow(100f);
        ReleasePointer();

        // Brings the pointer back over the slider, so that the key goes to it. With the button up,
        // this move changes no value.
        MovePointer(200, 10);
        Tap(Key.Left);
        HeardNow(95f);
        slider.SetSilently(20);
        slider.Value = 20;
        HeardNow();
        // A silent change still moves the knob: 100 plus 20 percent of 200.
        Assert.Equal(140, knob.Position.X, 0.01);
    }
}
