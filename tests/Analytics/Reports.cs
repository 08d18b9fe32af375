/*
 * Checks that analytics events reach the first platform given to the manager, and that logger
 * components in a screen report clicks and triggers to it. NotingPlatform keeps each event as
 * text, so one list shows what was sent and in which order.
 */
using Analytics;
using Tests.EngineTests;
using Tests.UIFlowTests;
using Tools;

namespace Tests.AnalyticsTests;

public sealed class Reports : InterfaceTest
{
    [Fact]
    public void Go_to_the_first_service_and_nowhere_before_there_is_one()
    {
        // Before a platform is set, each read gives a new object, so nothing can collect there.
        Assert.NotSame(AnalyticsManager.CurrentPlatform, AnalyticsManager.CurrentPlatform);
        var first = new NotingPlatform();
        AnalyticsManager.Instance.Init(first);
        AnalyticsManager.Instance.Init(new NotingPlatform());
        Assert.Same(first, AnalyticsManager.CurrentPlatform);
    }

    [Fact]
    public void Tell_of_clicks_and_of_what_happens_in_scenes()
    {
        var service = new NotingPlatform();
        AnalyticsManager.Instance.Init(service);
        var screen = OpenScreen("""
            { "name": "Button", "rect": {}, "Button": {}, "ButtonClickLogger": { "key": "shop" } },
            { "name": "Unnamed", "rect": {}, "Button": {}, "ButtonClickLogger": {} },
            { "name": "Toggle", "rect": {}, "Toggle": {}, "ToggleClickLogger": { "key": "sound" } },
            { "name": "Place", "rect": {}, "AnalyticsEventLogger": { "key": "bridge" } },
            { "name": "Choice", "rect": {}, "Toggle": {}, "AnalyticsEnablerToogle": {} }
            """);
        screen.Child("Button")!.Get<Button>()!.Click();
        // Without a key, a click is not reported.
        screen.Child("Unnamed")!.Get<Button>()!.Click();
        var toggle = screen.Child("Toggle")!.Get<Toggle>()!;
        toggle.IsOn = !toggle.IsOn;
        toggle.IsOn = !toggle.IsOn;
        // The toggle changes three times but is reported twice, as the last change happens while
        // its object is inactive.
        screen.Child("Toggle")!.SetActive(false);
        toggle.IsOn = !toggle.IsOn;
        screen.Child("Place")!.Get<ITriggerable>()!.Trigger();
        Assert.Equal(["ButtonClick shop", "ButtonClick sound", "ButtonClick sound", "AnalyticEvent bridge"], service.Events);

        var choice = screen.Child("Choice")!.Get<Toggle>()!;
        Assert.True(choice.IsOn);
        // This toggle writes the option itself, so switching it off turns analytics off.
        choice.IsOn = false;
        Assert.False(AnalyticsOptions.Instance.AnalyticsEnabled.Value);
    }
}
