/*
 * Tests that the options screen changes the values behind it, with the mouse and with the keyboard
 * or gamepad alone. The mouse tests reach a page through OpenPage. The device test walks over
 * several pages in one run through local functions that turn each Key into the matching gamepad
 * input, so its steps depend on where the focus was left by those before.
 */
using Tests.GameFlowTests;
using Tools;

namespace Tests.GameOptionsTests;

public sealed class OptionsScreen : TitleTest
{
    private static void OpenPage(string tab)
    {
        StartGame();
        ClickOn("Options");
        ClickOn(tab);
    }

    /// <summary>
    /// The cast throws if the widget with this text is not a Toggle.
    /// </summary>
    private static bool IsOn(string choice) => ((Toggle)Widget(choice)).IsOn;

    [Fact]
    public void Of_several_numbers_the_chosen_one_is_on()
    {
        OpenPage("Study");
        Assert.False(IsOn("5"));

        ClickOn("5");
        // The reviews per day must stay at 20: a choice changes its own setting and not the other
        // number.
        Assert.Equal((5, true, 20), (GameOptions.Instance.TestQuestionNumber.Value, IsOn("5"), GameOptions.Instance.NumberOfReviewPerDay.Value));
        // A second click on the chosen number must not switch it off, or no number would be
        // chosen.
        ClickOn("5");
        Assert.Equal((5, true), (GameOptions.Instance.TestQuestionNumber.Value, IsOn("5")));
    }

    [Theory]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    public void Every_kind_of_setting_changes_by_one_device_alone(string device)
    {
        var gamepad = device == "gamepad" ? PlugInGamepad() : null;
        StartGame();
        Go(Key.Down);
        Confirm();
        Assert.Equal("Options", OpenScreens);

        Go(Key.Right);
        var slider = Assert.IsType<Slider>(Focus.Highlighted);
        var volume = slider.Value;
        // On a slider, Right raises the value instead of moving the focus on.
        Go(Key.Right);
        Assert.True(slider.Value > volume);

        NextTab();
        // Right goes from the tabs into the page and the four steps up lead towards its top. The
        // loop then goes down at most 12 rows, so a missing row fails the assertion below instead
        // of looping forever.
        Go(Key.Right, Key.Up, Key.Up, Key.Up, Key.Up);
        for (var rows = 0; rows < 12 && Focus.Highlighted?.GetBelow<Label>()?.Text != "Lighting effects"; rows++)
            Go(Key.Down);
        Confirm();
        Assert.False(RenderingTools.LightOptions.Instance.LightsEnabled.Value);

        NextTab();
        Go(Key.Right, Key.Up, Key.Up, Key.Up);
        Confirm();
        Go(Key.Down);
        Confirm();
        Assert.Equal("fr", LanguageOptions.Instance.Language.Value);

        Back();
        Assert.Equal("", OpenScreens);

        void Go(params Key[] directions)
        {
            foreach (var direction in directions)
            {
                if (gamepad == null)
                    Tap(direction);
                else
                {
                    // Right gives (1, 0), Up (0, 1) and Down (0, -1); these are the directions
                    // that Go knows for a gamepad.
                    Push(gamepad.Cross, direction == Key.Right ? 1 : 0, direction == Key.Up ? 1 : direction == Key.Down ? -1 : 0);
                    // Back to zero, so that the next push in the same direction counts as a new
                    // step.
                    Push(gamepad.Cross, 0, 0);
                }

                Seconds(0.1);
            }
        }

        void Press(Key key, string button)
        {
            // Without a gamepad the left side is null and the key is tapped instead.
            Tap(gamepad?.Find(button) ?? Input.Keyboard[key]);
            Seconds(0.5);
        }

        void Confirm() => Press(Key.Enter, "south");
        void NextTab() => Press(Key.PageDown, "leftShoulder");
        void Back() => Press(Key.Escape, "east");
    }

    [PictureFact]
    public void It_can_be_looked_at()
    {
        OpenPage("Sound");
        foreach (var tab in (string[])["Sound", "Display", "Text", "Study", "Controls", "Comfort", "Online"])
        {
            ClickOn(tab);
            SavePicture("options, " + tab);
        }
    }
}
