/*
 * Checks what the confirm key takes after other devices, reopened questions and text fields. Most
 * tests open the question of the Escape key, whose first choice is "Stay", and compare the open
 * screens with the label of the highlighted widget.
 */
using Tests.MinigameTests;
using Tools;

namespace Tests.UIFlowTests;

/// <summary>The confirm key takes what is highlighted, or else the main button, whatever device was used before.</summary>
public sealed class ConfirmingWithKeys : GardenTest
{
    /// <summary>
    /// Null if nothing is highlighted, or if the widget has no label below it.
    /// </summary>
    private static string? Highlighted => Focus.Highlighted?.GetBelow<Label>()?.Text;

    [Theory, InlineData("mouse"), InlineData("keyboard"), InlineData("gamepad")]
    public void Nothing_is_lost_by_the_first_choice_of_a_question(string device)
    {
        var confirm = device == "gamepad" ? PlugInGamepad().South : Input.Keyboard[Key.Enter];
        for (var asked = 0; asked < 3; asked++)
        {
            if (device == "mouse")
                Click(8 + asked, 8);
            Tap(Key.Escape);
            Seconds(0.6);
            Assert.Equal(("ConfirmPopup", "Stay"), (OpenScreens, Highlighted));
            Tap(confirm);
            Seconds(0.6);
            Assert.Equal(("", false), (OpenScreens, App.IsQuitting));
        }
    }

    [Fact]
    public void A_question_that_is_asked_again_begins_anew()
    {
        // Escape asks, Right leaves "Stay", Escape closes and the last Escape asks again. The
        // highlight must not remember the move.
        foreach (var key in (Key[])[Key.Escape, Key.Right, Key.Escape, Key.Escape])
        {
            Tap(key);
            Seconds(0.6);
        }

        Assert.Equal(("ConfirmPopup", "Stay"), (OpenScreens, Highlighted));
    }

    [Fact]
    public void The_main_button_is_taken_after_the_mouse_was_used()
    {
        Open("Options");
        Click(8, 8);
        // The click in the corner has cleared the highlight, so Enter falls back to the main
        // button, which closes the options.
        Assert.Null(Highlighted);
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.Equal("", OpenScreens);
    }

    [Fact]
    public void The_focus_comes_back_from_a_screen_with_a_field()
    {
        Tap(Key.Escape);
        Seconds(0.6);
        Tap(Key.F1);
        Type("help");
        Tap(Key.Escape);
        Seconds(0.6);
        Assert.Equal(("ConfirmPopup", "Stay"), (OpenScreens, Highlighted));
    }

    [Fact]
    public void A_pointer_chooses_only_once_it_moves()
    {
        MovePointer(1, 1);
        Tap(Key.Escape);
        Seconds(0.6);
        // The question is opened once just to learn where "Leave" lies, then closed, so that the
        // pointer can rest there before it opens again.
        var (x, y) = Widget("Leave").Rect.GetRealCenterWorldPosition();
        Tap(Key.Escape);
        Seconds(0.6);

        MovePointer(x, y);
        Tap(Key.Escape);
        Seconds(0.6);
        Assert.Equal("Stay", Highlighted);
        MovePointer(x + 2, y);
        Assert.Equal("Leave", Highlighted);
    }
}
