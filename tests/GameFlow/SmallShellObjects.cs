/*
 * Tests two small objects of the interface in scenes written as inline JSON: the popup that tells
 * of a muted phone, and the button that leads home from the book. The first test moves the
 * TestMuteSwitch of its scene and reads what is shown; the second opens screens in order and looks
 * whether the button is active.
 */
using Tests.UIFlowTests;

namespace Tests.GameFlowTests;

/// <summary>A switch that the test moves.</summary>
public sealed class TestMuteSwitch : Component, IMuteSwitch
{
    public ReactiveValue<bool> State { get; } = new();

    public ReadOnlyReactiveValue<bool> IsMuted => State;
}

public sealed class SmallShellObjects : ScreenTest
{
    [Theory]
    [InlineData(Platform.Ios, true, "T")]
    [InlineData(Platform.Ios, false, "")]
    [InlineData(Platform.Linux, true, "")]
    public void A_silent_phone_is_told_of_once(Platform platform, bool wantsToKnow, string expected)
    {
        // Platform and preference are set before the scene opens, so they already hold when the
        // opener first runs.
        App.Platform = platform;
        if (!wantsToKnow)
            iOSMutePreference.SetCheckPreference(false);
        Write("Popup.json", """
            { "type": "PopupBlueprint", "popupPrefab": { "rect": {}, "PopupModelContainer": {}, "UIScreenDisplayer": { "screen": "T", "content": "#Content" }, "children": [ { "name": "Content", "rect": {} } ] } }
            """);
        var opener = OpenScene("""{ "name": "Silence", "TestMuteSwitch": {}, "iOSMutePopupOpener": { "popup": "Popup" } }""").Roots[0];
        Frames();
        Assert.Equal("", Shown);

        var muted = opener.Get<TestMuteSwitch>()!.State;
        muted.Value = true;
        Assert.Equal(expected, Shown);
        // With the popup closed, the switch goes off and on again. Nothing may show even where "T"
        // was expected before, so one scene tells of it once, not at each muting.
        Stack.CloseAll();
        muted.Value = false;
        muted.Value = true;
        Assert.Equal("", Shown);
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("A", false)]
    [InlineData("A B", true)]
    [InlineData("A B C", false)]
    [InlineData("B", false)]
    public void The_way_home_is_offered_where_the_book_is_open_at_another_page(string open, bool expected)
    {
        var button = OpenScene("""
            { "name": "Home", "BookHomeButtonDisplayer": { "content": "#Button", "homeScreen": "A", "lessonScreen": "C" }, "children": [ { "name": "Button" } ] }
            """).Roots[0].Child("Button")!;

        // RemoveEmptyEntries lets "" open no screen instead of one with an empty name. "A B" ends
        // on a page above the home screen, so the button shows; "A B C" ends on the lessonScreen,
        // and it stays hidden.
        foreach (var screen in open.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Screen(screen).Open();
        Assert.Equal(expected, button.ActiveSelf);
    }
}
