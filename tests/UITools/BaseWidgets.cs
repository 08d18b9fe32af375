/*
 * Tests the shared behaviour of interface widgets: who may press them, how they stay in step with
 * a value of the game, and what they draw and sound like. Small private subclasses stand in for
 * real widgets and count their calls or write to the static values Sound and Volume. The tests
 * build objects by code or from JSON, act as a player or as code would, and compare both sides of
 * each link.
 */
using Tests.EngineTests;
using UITools;

namespace Tests.UIToolsTests;

/// <summary>What all buttons, toggles and sliders of the game have in common.</summary>
public sealed class BaseWidgets : InterfaceTest
{
    /// <summary>
    /// Static, so that the nested widgets can reach them. They outlive a single test, which is why
    /// each test sets its value before it adds the widget.
    /// </summary>
    private static readonly ReactiveValue<bool> Sound = new();
    private static readonly ReactiveValue<float> Volume = new();

    [Fact]
    public void A_button_acts_when_the_player_may_click_it_and_always_when_code_does()
    {
        var group = Picture("group", 0, 0, 400, 400).AddComponent<CanvasGroup>();
        var button = Picture("bell", 100, 100, 200, 100, group.Object);
        button.AddComponent<Button>();
        var bell = button.AddComponent<DoorBell>();

        Click(200, 150);
        Assert.Equal(1, bell.Rings);

        bell.Disable();
        Click(200, 150);
        Assert.Equal((1, true), (bell.Rings, bell.IsDisabled));

        // A call from code passes the disabled state by: the bell is still disabled, and its count
        // goes from 1 to 2.
        bell.TriggerAction();
        Assert.Equal(2, bell.Rings);

        bell.Enable();
        // Being disabled and being interactable are separate. The bell itself is enabled again,
        // yet the group above it keeps the click away and the count stays at 2.
        group.Interactable = false;
        Click(200, 150);
        Assert.Equal((2, false, false), (bell.Rings, bell.IsDisabled, bell.IsInteractable()));
    }

    [Fact]
    public void A_toggle_and_its_value_follow_each_other()
    {
        Sound.Value = true;
        var box = Picture("sound", 100, 100, 200, 100);
        var toggle = box.AddComponent<Toggle>();
        var sound = box.AddComponent<SoundToggle>();
        // The toggle takes over the value when it is added, without writing it back; a write here
        // would mean that merely showing the widget changes the setting.
        Assert.Equal((true, 0), (toggle.IsOn, sound.Writes));

        Click(200, 150);
        Assert.Equal((false, false), (toggle.IsOn, Sound.Value));

        Sound.Value = true;
        Assert.True(toggle.IsOn);

        sound.TriggerAction();
        Assert.Equal((false, false), (toggle.IsOn, Sound.Value));
    }

    [Fact]
    public void A_slider_and_its_value_follow_each_other()
    {
        Volume.Value = 0.25f;
        var box = Picture("volume", 100, 100, 200, 100);
        var slider = box.AddComponent<Slider>();
        box.AddComponent<VolumeSlider>();
        Assert.Equal(0.25f, slider.Value);

        // Quarters and halves are exact as floats, so both directions can be compared without a
        // tolerance.
        slider.Value = 0.5f;
        Assert.Equal(0.5f, Volume.Value);

        Volume.Value = 0.75f;
        Assert.Equal(0.75f, slider.Value);
    }

    [Fact]
    public void A_widget_without_content_names_itself()
    {
        var widget = Box("Badge", 0, 0, 10, 10).AddComponent<WidgetWithContent>();

        // The message gives the path from the root down, so that the faulty widget can be found in
        // its scene.
        var fault = Assert.Throws<NullReferenceException>(() => widget.Show(true));
        Assert.Equal("Content missing from widget: Canvas > Badge", fault.Message);
    }

    [Fact]
    public void Navigation_reaches_only_what_a_click_would_reach()
    {
        var button = Picture("button", 100, 100, 200, 100).AddComponent<Button>();
        Frames();
        Assert.True(button.IsClickableAndInteractable());

        // The button itself isn't touched. A page of the full 1280 x 720 on a canvas with a higher
        // sorting order covers it, and that alone must make it unreachable.
        var popup = new SceneObject("Popup", isInterface: true);
        popup.AddComponent<Canvas>().SortingOrder = 5;
        Scenes.Add(popup);
        Picture("page", 0, 0, 1280, 720, popup);
        Frames();
        Assert.False(button.IsClickableAndInteractable());
    }

    [Fact]
    public void Thick_lines_close_their_corners()
    {
        var mesh = new Mesh();
        // Two segments have four corners each, which makes 8 vertices. Each takes 6 indices, and
        // the filled gap takes 6 more from the vertices that are already there, hence 18. With a
        // width of 2 the edges lie 1 beside the line: (0, -1) at the start and (9, 10) at the end.
        mesh.DrawSegments(Color.White, [new(0, 0), new(10, 0), new(10, 10)], 2, fillGaps: true);

        Assert.Equal((8, 6 * 3), (mesh.VertexCount, mesh.Indices.Length));
        Assert.Equal(new Vector2(0, -1), mesh.Vertices[0].Position);
        Assert.Equal(new Vector2(9, 10), mesh.Vertices[7].Position);
    }

    [Fact]
    public void Graphics_take_colours_of_the_interface_and_return_to_them()
    {
        Write("Colors/Leaf.json", """{ "type": "GameColor", "color": "Leaf" }""");
        var applier = OpenScreen("""
            { "name": "Leaf", "rect": { "size": [10, 10] }, "Image": {}, "GameColorApplier": { "color": "Colors/Leaf" } }
            """).Child("Leaf")!.Get<GameColorApplier>()!;
        var image = applier.Get<Image>()!;
        Assert.Equal(DB16ColorPalette.Leaf, image.Color);

        applier.OverrideColor(Color.Red);
        Assert.Equal(Color.Red, image.Color);

        // The default colour replaces the red again, and the alpha of 0.5 becomes 128, since 0.5 x
        // 255 = 127.5 is rounded up.
        applier.ApplyDefaultColor(0.5f);
        Assert.Equal((DB16ColorPalette.Leaf.G, 128), (image.Color.G, image.Color.A));
    }

    [Fact]
    public void A_click_sounds_even_on_a_disabled_button()
    {
        Write("Sounds/Click.json", """{ "type": "GameSound", "value": "Sounds/tick" }""");
        // The sound must exist as a real file beside the written content, because the player is
        // asked whether it is playing.
        File.Copy(Path.Combine(ContentFolder.Find(), "Sounds/ui_click.ogg"), PathOf("Sounds/tick.ogg"));
        var screen = OpenScreen("""
            {
                "name": "Buy", "rect": { "anchor": "bottomLeft", "size": [100, 40] }, "Image": {}, "Button": { "interactable": false },
                "ButtonSoundHandler": { "sound": "Sounds/Click" }, "AudioSource": {}, "UIButtonSoundPlayer": {}
            }
            """);
        Click(50, 20);

        Assert.True(screen.Child("Buy")!.Get<AudioSource>()!.IsPlaying);
    }

    private sealed class DoorBell : BasicButton
    {
        public int Rings { get; private set; }

        public override void ClickAction() => Rings++;
    }

    /// <summary>
    /// Reads from and writes to the same value, which closes the circle between the toggle and the
    /// game; the counter shows whether a write came from the widget.
    /// </summary>
    private sealed class SoundToggle : ReactiveToggle
    {
        public int Writes { get; private set; }

        protected override ReadOnlyReactiveValue<bool> EnableProperty => Sound;

        protected override void SetEnabled(bool isEnabled)
        {
            Writes++;
            Sound.Value = isEnabled;
        }
    }

    private sealed class VolumeSlider : ReactiveSlider
    {
        protected override ReadOnlyReactiveValue<float> ReactiveProperty => Volume;

        protected override void SetValue(float value) => Volume.Value = value;
    }
}
