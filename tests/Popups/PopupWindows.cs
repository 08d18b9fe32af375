/*
 * Checks the confirm popup from the builder to the click: what it shows, which action a button
 * runs, when it closes and what lies behind it. The tests chain settings on a builder from
 * Confirm, call Show and wait for the popup to appear before they click. Whether it is open is
 * read mostly from the count of the shared screen stack. Show hands back the same scene object
 * when the popup is already open, so settings must not leak from one showing to the next.
 */
using Popups;
using UIFlow;

namespace Tests.PopupsTests;

public sealed class PopupWindows : GameTest
{
    /// <summary>
    /// Asks the manager for a builder at every use, so settings chained onto one use do not carry
    /// over to the next.
    /// </summary>
    private static PopupBuilder Confirm => PopupManager.Instance.Create(Assets.Load<PopupBlueprint>("Popups/Confirm"));

    private static UIScreenStack Stack => Assets.Load<UIScreenStack>("Screens/Stack");

    private static SceneObject Window(SceneObject popup) => popup.Child("Content/Panel/Popup")!;

    /// <summary>
    /// Looks among inactive objects too, so that the text of a hidden part can be read as well.
    /// </summary>
    private static string TextOf(SceneObject popup, string part) => Window(popup).Child(part)!.GetBelow<Label>(includeInactive: true)!.Text;

    private static void ClickOn(SceneObject popup, string part)
    {
        // The centre is in the part's own coordinates and must be converted before the click. The
        // half second afterwards gives the popup time to close.
        var rect = Window(popup).Child(part)!.Rect;
        var (x, y) = rect.ToWorld(rect.Area.Center);
        Click(x, y);
        Seconds(0.5);
    }

    [Fact]
    public void A_popup_shows_what_it_was_given()
    {
        // The confirmation text is set twice to show that the last call counts.
        var popup = Confirm.SetTitle("Wait").SetDescription("Leave?").SetHasCancelButton(false).SetConfirmationButtonText("No").SetConfirmationButtonText("Yes").Show();
        Frames(2);

        Assert.Equal(("Wait", "Leave?", "Yes"), (TextOf(popup, "Title"), TextOf(popup, "Description"), TextOf(popup, "Buttons/Confirm")));
        Assert.False(Window(popup).Child("Buttons/Cancel")!.ActiveSelf);
        Assert.False(Window(popup).Child("Image")!.ActiveSelf);

        // Shown again while open: the popup is reused and not stacked twice. What is not set this
        // time falls back, so the title is empty and the cancel button returns.
        var again = Confirm.SetDescription("Stay?").SetImage(Assets.Load<Sprite>("icons/gear")).Show();
        Assert.Same(popup, again);
        Assert.Equal(("", "Stay?", 1), (TextOf(popup, "Title"), TextOf(popup, "Description"), Stack.Count));
        Assert.True(Window(popup).Child("Image")!.ActiveSelf);
        Assert.True(Window(popup).Child("Buttons/Cancel")!.ActiveSelf);
    }

    [Theory]
    [InlineData("Buttons/Confirm", true, "confirmed", 0)]
    [InlineData("Buttons/Confirm", false, "confirmed", 1)]
    [InlineData("Buttons/Cancel", true, "cancelled", 0)]
    [InlineData("Buttons/Cancel", false, "cancelled", 1)]
    public void Its_buttons_act_and_close_it(string button, bool closes, string heard, int open)
    {
        // The actions append to the text, so an action that ran twice, or both running, would show
        // up in the comparison.
        var done = "";
        var popup = Confirm
            .SetConfirmAction(() => done += "confirmed")
            .SetCancelAction(() => done += "cancelled")
            .SetClosePopupOnConfirmation(closes)
            .SetClosePopupOnCancel(closes)
            .Show();
        Seconds(0.5);

        ClickOn(popup, button);
        Assert.Equal((heard, open), (done, Stack.Count));
        Assert.Equal(open > 0, popup.Child("Content")!.ActiveSelf);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_click_beside_it_closes_it_if_it_may(bool closes, int open)
    {
        Confirm.SetClosePopupOnBackground(closes).Show();
        Seconds(0.5);
        // This point near the corner lies outside the window, on the background.
        Click(20, 20);
        Assert.Equal(open, Stack.Count);
    }

    [Fact]
    public void A_click_beside_it_does_not_reach_a_dialogue_behind()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Dialogue");
        Seconds(0.5);
        var typer = Scenes.Find<TextTools.TextTyper>()!;
        Assert.True(typer.IsTyping);
        Confirm.Show();
        Seconds(0.3);
        Click(700, 100);
        // The check follows the click closely, because the typing ends by itself within the five
        // seconds waited next.
        Frames();
        Assert.True(typer.IsTyping);

        Seconds(5);
        Confirm.Show();
        Seconds(0.3);
        Click(1000, 400);
        Seconds(0.5);
        // The text is complete by now, so a click that got through could only move the dialogue
        // on; it must still stand fully typed.
        Assert.True(typer.IsFullyTyped);
        // Popups are counted by name, so other screens on the stack do not disturb the check.
        Assert.Equal(0, Stack.Stack.Count(static screen => screen.Name == "ConfirmPopup"));
    }

    [Fact]
    public void A_popup_that_its_own_button_shows_again_stays()
    {
        // The action shows the popup again while the click that would close it is still being
        // handled; the new showing must win. The second builder has no action, so the next click
        // closes it for good.
        var popup = Confirm.SetConfirmAction(() => Confirm.SetDescription("Really?").Show()).Show();
        Seconds(0.5);

        ClickOn(popup, "Buttons/Confirm");
        Assert.Equal(("Really?", 1), (TextOf(popup, "Description"), Stack.Count));
        ClickOn(popup, "Buttons/Confirm");
        Assert.Equal(0, Stack.Count);
    }

    /// <summary>
    /// Saves pictures for a person to look at and asserts nothing.
    /// </summary>
    [PictureFact]
    public void It_can_be_looked_at()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Interface");
        Frames(2);
        SavePicture("interface");
        Confirm.SetTitle("Leave the game").SetDescription("Do you want to stop here? Everything is saved.")
            .SetCancelButtonText("Stay").SetConfirmationButtonText("Leave").SetImage(Assets.Load<Sprite>("game_pictures/picture_goodbye")).Show();
        Seconds(0.5);
        SavePicture("popup");
    }
}
