/*
 * Checks components and services that act for the whole application by changing the simulated
 * platform, focus, pause state and options. Each test starts with an empty object in the scene and
 * adds the components it needs. The platform is set before those components are added, and frames
 * then pass so that they can start. Results are read from App, Screen or the objects left in the
 * scene.
 */
using Tools;

namespace Tests.ToolsTests;

/// <summary>What every scene relies on: managers, going to the background and back, quitting, and the display.</summary>
public sealed class ApplicationFrame : GameTest
{
    private readonly SceneObject _object = new("Frame");

    /// <summary>
    /// The object has to be in a scene, because the components added to it later depend on the
    /// frames that run there.
    /// </summary>
    public ApplicationFrame() => Scenes.Add(_object);

    [Fact]
    public void Managers_exist_once_whichever_scenes_ask_for_them()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Street");
        var managers = ManagersHolder.Instance;
        Scenes.OpenOnTopNow("Scenes/Samples/Shop");

        // Both scenes were opened on top, yet the first instance is the only one, and it lives in
        // the surviving scene rather than in either of them.
        Assert.Equal([managers], Scenes.FindAll<ManagersHolder>());
        Assert.Equal(Scenes.Surviving, managers.Object.Scene);
    }

    [Fact]
    public void A_phone_asks_for_a_tap_each_time_the_player_comes_back()
    {
        App.Platform = Platform.Android;
        _object.AddComponent<GameResumerScreenTrigger>();
        Frames();

        App.SetFocus(false);
        App.SetPaused(true);
        // Leaving creates no screen; it is made when the player returns.
        Assert.Null(Scenes.Find<GameResumerScreen>());

        App.SetPaused(false);
        var screen = GameResumerScreen.Instance;
        Assert.True(screen.Object.ActiveSelf);
        Frames();
        Click(100, 100);
        Assert.False(screen.Object.ActiveSelf);
        // Focus comes back after the pause has ended, as part of the same return, so it must not
        // bring up the screen that was just tapped away.
        App.SetFocus(true);
        Assert.False(screen.Object.ActiveSelf);

        // With the option set, another loss and return of focus leaves the screen hidden.
        GameResumerScreenOptions.Instance.Disabled.Value = true;
        App.SetFocus(false);
        App.SetFocus(true);
        Assert.False(screen.Object.ActiveSelf);
    }

    [Fact]
    public void A_desktop_game_goes_on_without_a_tap()
    {
        App.Platform = Platform.Linux;
        _object.AddComponent<GameResumerScreenTrigger>();
        Frames();
        App.SetFocus(false);
        App.SetFocus(true);

        Assert.Null(Scenes.Find<GameResumerScreen>());
    }

    [Fact]
    public void An_announced_exit_waits_for_somebody_who_quits()
    {
        // With onlyNotify, the call announces the exit and does not quit by itself. Nothing is
        // listening yet, so the game goes on.
        Utils.ExitGame(onlyNotify: true);
        Frames();
        Assert.False(App.IsQuitting);

        _object.AddComponent<ExitGameAfterEvent>();
        Frames();
        Utils.ExitGame(onlyNotify: true);
        Frames();
        Assert.True(App.IsQuitting);
    }

    [Fact]
    public void The_display_follows_the_options()
    {
        App.Platform = Platform.Windows;
        _object.AddComponent<FrameLimiterFromOptions>();
        _object.AddComponent<WindowedModeSwitcher>();
        Frames();
        // These are the values of untouched options: 90 frames a second and full screen.
        Assert.Equal((90, true), (Screen.FrameRate, Screen.IsFullScreen));

        DisplayOptions.Instance.FPS.Value = 60;
        DisplayOptions.Instance.WindowedMode.Value = true;
        // No frame passes after the options change, so the components have to react to the change
        // itself rather than look at the options each frame.
        Assert.Equal((60, false), (Screen.FrameRate, Screen.IsFullScreen));
    }

    /// <summary>
    /// The names are expected in the order in which the objects are added below. The debug and
    /// editor objects must vanish on both platforms.
    /// </summary>
    [Theory]
    [InlineData(Platform.Linux, "DesktopOnly, NotPhones, Production")]
    [InlineData(Platform.Android, "PhonesOnly, Production")]
    public void Objects_stay_only_where_they_belong(Platform platform, string expected)
    {
        App.Platform = platform;
        Add<StandaloneOnlyObject>("DesktopOnly");
        Add<NotMobileObject>("NotPhones");
        Add<MobileOnlyObject>("PhonesOnly");
        Add<OnlyInProductionObject>("Production");
        Add<DebugObject>("Debug");
        Add<EditorOnlyObject>("Editor");
        Frames();

        Assert.Equal(expected, string.Join(", ", _object.Children.Select(child => child.Name)));
    }

    /// <summary>
    /// The component is attached before the object joins the scene, so it is already there when the
    /// object enters.
    /// </summary>
    private void Add<T>(string name) where T : Component, new()
    {
        var made = new SceneObject(name);
        made.AddComponent<T>();
        made.SetParent(_object);
    }
}
