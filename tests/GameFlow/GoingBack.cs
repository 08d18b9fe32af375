/*
 * Sends back presses to the game in different situations and reads the names of the open screens
 * to see what each press did. Open and PressBack wait a little after acting, so the checks see the
 * settled state. The cases range from stacked screens and an open list to a loading screen and a
 * running tutorial, where the press is held back.
 */
using SceneTools;
using Tutorial;
using UIFlow;

namespace Tests.GameFlowTests;

public sealed class GoingBack : TitleTest
{
    private static void Open(params string[] screens)
    {
        foreach (var screen in screens)
            Assets.Load<UIScreen>("Screens/" + screen).Open();
        Seconds(0.3);
    }

    private static void PressBack()
    {
        Tap(Key.Escape);
        Seconds(0.3);
    }

    [Fact]
    public void The_back_key_closes_screen_after_screen_and_then_asks_whether_to_leave()
    {
        StartGame();
        Open("Options", "LoadGame");

        PressBack();
        Assert.Equal("Options", OpenScreens);
        PressBack();
        Assert.Equal("", OpenScreens);
        // With no screen left, the key asks whether to leave, and one more press takes the
        // question away.
        PressBack();
        Assert.Equal("ConfirmPopup", OpenScreens);
        PressBack();
        Assert.Equal("", OpenScreens);
    }

    [Fact]
    public void A_gamepad_goes_back_but_does_not_leave()
    {
        var gamepad = PlugInGamepad();
        StartGame();
        Open("Options");

        Tap(gamepad.East);
        Assert.Equal("", OpenScreens);
        // With nothing open the button does nothing, whereas the escape key would bring up the
        // question.
        Tap(gamepad.East);
        Assert.Equal("", OpenScreens);
    }

    [Fact]
    public void An_open_list_takes_the_back_key()
    {
        StartGame();
        Open("Options");
        ClickOn("Display");
        // Single also makes sure that the display page shows exactly one running dropdown.
        var resolutions = Scenes.FindAll<Dropdown>().Single(static dropdown => dropdown.IsRunning);
        resolutions.Open();
        Frames(2);

        // The first press closes only the list, and the second one the screen around it.
        PressBack();
        Assert.Equal((false, "Options"), (resolutions.IsOpen, OpenScreens));
        PressBack();
        Assert.Equal("", OpenScreens);
    }

    [Fact]
    public void In_the_world_a_key_opens_the_menu_and_the_back_key_closes_it()
    {
        TutorialOptions.Instance.Enable.Value = false;
        Scenes.OpenOnTopNow("Scenes/plane_cabin");
        Seconds(1);

        Tap(Key.Tab);
        Seconds(0.3);
        Assert.Equal("Options", OpenScreens);
        // The first press closes the menu, the second one finds nothing open and asks about
        // leaving.
        PressBack();
        PressBack();
        Assert.Equal("ConfirmPopup", OpenScreens);
    }

    [Fact]
    public void Leaving_is_a_choice()
    {
        StartGame();
        PressBack();
        ClickOn("Stay");
        Assert.False(App.IsQuitting);

        // "Stay" has closed the question, so it has to be called up again.
        PressBack();
        ClickOn("Leave");
        Assert.True(App.IsQuitting);
    }

    [Fact]
    public void Nothing_is_asked_behind_the_doors_of_a_transition()
    {
        StartGame();
        SceneLoader.Instance.LoadScene("Scenes/plane_cabin", SceneLoader.LoadingType.LoadingScreen, LoadSceneMode.Single, true, true, false);
        // Presses while the loading screen is still at work; after the transition the key would
        // count again.
        Frames(2);
        PressBack();
        Assert.Equal("", OpenScreens);
    }

    [Fact]
    public void A_tutorial_keeps_the_player_where_it_explains_something()
    {
        StartGame();
        Open("Options");
        TutorialManager.Instance.StartTutorial(Tutorial());
        PressBack();
        Assert.Equal("Options", OpenScreens);

        // The tutorial has a single step, so this ends it and the back key is free again.
        TutorialManager.Instance.GoToNextStep();
        PressBack();
        Assert.Equal("", OpenScreens);
    }

    /// <summary>One step without a text.</summary>
    private static TutorialData Tutorial()
    {
        var tutorial = new TutorialData();
        // The steps are a private field, so they are set by reflection. Renaming the field makes
        // GetField return null and this line throw.
        typeof(TutorialData).GetField("_steps", System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Instance)!.SetValue(tutorial, new TutorialStep[] { new() });
        return tutorial;
    }
}
