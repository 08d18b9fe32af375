/*
 * Checks how views fill interface objects from whatever model their container holds. OpenItem
 * builds an object with a ModelContainer around the given views, and Give puts a model in it,
 * which the views below react to. A view looks for the interface it needs, such as ITitle, and
 * falls back to an empty or plain state if the model lacks it. Slot and Look are small models that
 * each offer a different set of these interfaces.
 */
using MVVM;
using Tests.EngineTests;
using Tests.ToolsTests;
using Tools;

namespace Tests.MVVMTests;

/// <summary>
/// Offers no description, and its picture and action can be null, so one type covers both missing
/// interfaces and empty values.
/// </summary>
public sealed record Slot(string? Title, Sprite? Image = null, Action? ClickAction = null) : ITitle, IImage, IClickAction;

public sealed record Look(Color BackgroundColor, float Opacity, bool DisplayLock) : IBackgroundColor, IOpacity, IDisplayLock;

public sealed class ModelViews : InterfaceTest
{
    /// <summary>
    /// The parts become children of the container's object, where the views find the model; names
    /// given to Child are relative to this item.
    /// </summary>
    private SceneObject OpenItem(string parts) =>
        OpenScreen($$"""{ "name": "Item", "rect": {}, "ModelContainer": {}, "children": [ {{parts}} ] }""").Child("Item")!;

    private static void Give(SceneObject item, object? model) => item.Get<ModelContainer>()!.SetValue(model);

    [Fact]
    public void Each_view_shows_what_the_model_offers()
    {
        var item = OpenItem("""
            { "name": "Title", "rect": {}, "Label": { "text": "old" }, "MVVM.TitleTextView": {} },
            { "name": "Description", "rect": {}, "Label": { "text": "old" }, "MVVM.DescriptionTextView": { "disableIfEmpty": true } },
            { "name": "Any", "rect": {}, "DisplayView": {} }
            """);
        // Even before a first model the views have run: the authored "old" is gone and the
        // DisplayView has hidden its object.
        Assert.Equal(("", false), (item.Child("Title")!.Get<Label>()!.Text, item.Child("Any")!.ActiveSelf));

        Give(item, new Slot("Sakura"));
        Assert.Equal("Sakura", item.Child("Title")!.Get<Label>()!.Text);
        // Slot has no description, and disableIfEmpty turns that into a hidden object, while the
        // DisplayView needs no more than a model.
        Assert.Equal((false, true), (item.Child("Description")!.ActiveSelf, item.Child("Any")!.ActiveSelf));

        // Changing to a model without a title must clear the label, or "Sakura" would remain from
        // the one before.
        Give(item, new Caption("no title"));
        Assert.Equal("", item.Child("Title")!.Get<Label>()!.Text);
    }

    [Fact]
    public void A_picture_without_sprite_hides_and_comes_back_if_it_listens_while_hidden()
    {
        var item = OpenItem("""
            { "name": "Patient", "rect": {}, "Image": {}, "MVVM.ImageView": { "disableIfEmpty": true } },
            { "name": "Asleep", "rect": {}, "Image": {}, "MVVM.ImageView": { "disableIfEmpty": true, "listenOnEnable": true } }
            """);
        var (patient, asleep) = (item.Child("Patient")!, item.Child("Asleep")!);
        Give(item, new Slot("A"));
        Assert.Equal((false, false), (patient.ActiveSelf, asleep.ActiveSelf));

        // Both objects are inactive by now. The patient view still hears of the new model and
        // shows itself; the one with listenOnEnable hears nothing until something else activates
        // it.
        Give(item, new Slot("A", Assets.Load<Sprite>("faces/on")));
        Assert.Equal((true, "on", false), (patient.ActiveSelf, Face(patient), asleep.ActiveSelf));
        // On activation the view catches up with the current model, so the sprite that was given
        // while it was hidden appears.
        asleep.SetActive(true);
        Assert.Equal((true, "on"), (asleep.ActiveSelf, Face(asleep)));
    }

    [Fact]
    public void Looks_follow_the_model_and_are_plain_without_one()
    {
        var item = OpenItem("""
            { "name": "Back", "rect": {}, "Image": { "color": "Leaf" }, "CanvasGroup": { "alpha": 0.1 }, "BackgroundColorView": {}, "OpacityView": {} },
            { "name": "Switch", "rect": {}, "LockRelatedSwitcherView": { "displayAtTrueObject": "#Locked", "displayAtFalseObject": "#Free" },
              "children": [ { "name": "Locked", "rect": {} }, { "name": "Free", "rect": {} } ] }
            """);
        var back = item.Child("Back")!;
        // Without a model the views overwrite the authored values: Leaf becomes white and an alpha
        // of 0.1 becomes 1.
        Assert.Equal((Color.White, 1f, false), (back.Get<Image>()!.Color, back.Get<CanvasGroup>()!.Alpha, item.Child("Switch/Locked")!.ActiveSelf));

        Give(item, new Look(DB16ColorPalette.FadedRed, 0.5f, DisplayLock: true));
        Assert.Equal((DB16ColorPalette.FadedRed, 0.5f, true), (back.Get<Image>()!.Color, back.Get<CanvasGroup>()!.Alpha, item.Child("Switch/Locked")!.ActiveSelf));
        Assert.False(item.Child("Switch/Free")!.ActiveSelf);
    }

    [Fact]
    public void A_click_does_what_the_model_wants()
    {
        var item = OpenItem("""{ "name": "Button", "rect": {}, "Button": {}, "ClickActionButton": {} }""");
        var button = item.Child("Button")!.Get<ClickActionButton>()!;
        var clicks = 0;

        // Clicking without a model, and then with one that has no action, must neither throw nor
        // count; only the third click raises the number to 1.
        button.TriggerAction();
        Give(item, new Slot("A"));
        button.TriggerAction();
        Give(item, new Slot("A", ClickAction: () => clicks++));
        button.TriggerAction();
        Assert.Equal(1, clicks);
    }
}
