/*
 * Lets holders fail to load and to save, and compares what analytics receives with what the player
 * is shown. The scene's error handler links the two: each failure sends an event with the holder's
 * name, while only the full device opens a popup, and only one. The handler must be running and
 * the platform set before the first failure.
 */
using Analytics;
using Popups;
using Tests.UIFlowTests;

namespace Tests.SaveSystemTests;

public sealed class FailureReports : SaveTest
{
    [Fact]
    public void Name_each_holder_while_the_player_hears_once_of_a_full_device()
    {
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        Write("Layer.json", """{ "type": "UIScreenLayer" }""");
        Write("Screen.json", """{ "type": "UIScreen", "layer": "Layer", "stack": "Stack" }""");
        Write("Popup.json", """
            { "type": "PopupBlueprint", "popupPrefab": { "name": "Popup", "rect": "stretch",
                "PopupModelContainer": {}, "UIScreenDisplayer": { "screen": "Screen", "content": "#Content" },
                "children": [{ "name": "Content", "rect": "stretch" }] } }
            """);
        OpenScene("""
            { "name": "Reports", "SaveErrorHandler": {
                "errorPopup": "Popup", "diskFullErrorMessage": { "key": "No space." }, "ok": { "key": "Fine" } } }
            """);
        Frames();
        var platform = new NotingPlatform();
        AnalyticsManager.Instance.Init(platform);

        WriteInSlot("Broken.data", "{");
        // A failed load is reported to analytics only, without a popup.
        Notes("Broken").Load(Slot);
        Assert.StartsWith("[Broken] - ", Assert.Single(platform.Events));
        Assert.Null(Scenes.Find<PopupModelContainer>());

        foreach (var name in (string[])["One", "Two"])
        {
            Notes(name).Load(Slot);
            // This text makes the save fail as if the disk were full. Notes must return the same
            // holder for the same name in all three lines.
            Notes(name).Notes.N = "too long";
            Assert.False(Notes(name).Save());
        }

        // Skips the first event, which belongs to the broken load above.
        Assert.Equal(["[One] - Disk full.", "[Two] - Disk full."], platform.Events[1..]);
        var popup = Scenes.Find<PopupModelContainer>()!;
        Assert.Equal((1, "No space.", "Fine"), (popup.TimesShown, popup.Value!.Description, popup.Value.ConfirmationButtonText));
    }
}
