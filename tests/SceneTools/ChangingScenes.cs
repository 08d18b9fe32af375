/*
 * Follows a change of scene over time: the loading screen, the fade, a failed load, and doors the
 * player clicks. Each test starts in Street, asks the loader for a scene, and checks after
 * measured stretches of time where the player is and how dark the picture is. The waits are tuned
 * to the lengths of the effects, so changing a duration in the game means changing them here.
 */
using SceneTools;
using UITools;
using LoadingType = SceneTools.SceneLoader.LoadingType;

namespace Tests.SceneToolsTests;

/// <summary>What the player sees on the way from one scene to another.</summary>
public sealed class ChangingScenes : GameTest
{
    private const string Street = "Scenes/Samples/Street", Shop = "Scenes/Samples/Shop";

    public ChangingScenes() => Scenes.OpenOnTopNow(Street);

    private static SceneLoader Loader => SceneLoader.Instance;

    /// <summary>
    /// Single throws when two scenes besides "Empty" are loaded, so each use also checks that the
    /// old one is gone.
    /// </summary>
    private static string Here => Scenes.Loaded.Single(scene => scene.Path != "Empty").Path;

    private static float Darkness => ScreenFader.Instance.Get<CanvasGroup>()!.Alpha;

    [Fact]
    public void The_loading_screen_shows_the_progress_for_long_enough()
    {
        var progress = new List<float>();
        using var listening = Loader.LoadingProgress.Subscribe(progress.Add);
        Leave(LoadingType.LoadingScreen);

        Seconds(0.7);
        Assert.True(LoadingScreen.Instance.IsVisible());
        Seconds(2.7);
        // After 3.4 seconds the old scene is still there behind the loading screen; 1.2 seconds
        // later the new one is open and the screen is gone.
        Assert.Equal(Street, Here);
        Assert.True(LoadingScreen.Instance.IsVisible());

        Seconds(1.2);
        Assert.Equal(Shop, Here);
        Assert.False(LoadingScreen.Instance.IsVisible());
        // The whole sequence is compared, so an additional report would fail too. It ends with a
        // reset to 0.
        Assert.Equal([0, 0.81f, 1, 0], progress.Select(value => MathF.Round(value, 2)));
    }

    [Fact]
    public void A_fade_hides_the_change_and_waits_while_the_game_is_paused()
    {
        Leave(LoadingType.Fading);
        Seconds(0.15);
        // Half dark after 0.15 seconds, so a full fade takes about 0.3.
        Assert.InRange(Darkness, 0.4, 0.6);

        Time.Scale = 0;
        Seconds(2);
        // The fade itself ignores the time scale and gets fully dark, but the change of scene
        // waits until time runs again.
        Assert.Equal((Street, 1), (Here, Darkness));

        Time.Scale = 1;
        Seconds(0.6);
        Assert.Equal(Shop, Here);
        Seconds(0.3);
        Assert.Equal(0, Darkness);
    }

    [Fact]
    public void A_scene_that_does_not_exist_leaves_the_player_where_they_were()
    {
        var loaded = new List<string>();
        using var listening = Loader.OnSceneLoaded.Subscribe(loaded.Add);
        // An empty path throws out of the call itself, whereas the missing scene below fails
        // later, while loading.
        Assert.Throws<NullReferenceException>(() => Leave(LoadingType.Fading, ""));

        Leave(LoadingType.LoadingScreen, "Scenes/Gone");
        Assert.True(Loader.IsBusy);
        // Shop exists, but the loader is busy, so this request is dropped and not queued.
        Leave(LoadingType.None);
        Seconds(5);

        // After the failure the loader must be free and the picture clear, or the player would be
        // stuck.
        Assert.Equal((Street, 0, false), (Here, Darkness, Loader.IsBusy));
        Assert.False(LoadingScreen.Instance.IsVisible());
        Assert.Empty(loaded);
    }

    [Fact]
    public void A_door_leads_there_and_back()
    {
        Click(640, 56);
        Seconds(1.5);
        Assert.Equal(Shop, Here);

        // The same point is clicked again, as both scenes have a door there.
        Click(640, 56);
        Seconds(1.5);
        Assert.Equal(Street, Here);
    }

    [PictureFact]
    public void Pictures_of_the_way()
    {
        Frames();
        Loader.LoadScene(Shop, LoadingType.LoadingScreen, LoadSceneMode.Single, transitionIn: true, transitionOut: true, preventBeginFadeEffect: false);
        // The first picture is taken before time moves, the others 0.45 seconds apart.
        foreach (var moment in (string[])["street", "doors", "doors in the dark", "road", "road, further on"])
        {
            SavePicture($"travel, {moment}");
            Seconds(0.45);
        }
    }

    private static void Leave(LoadingType loadingType, string to = Shop) =>
        Loader.LoadScene(to, loadingType, LoadSceneMode.Single, transitionIn: false, transitionOut: false, preventBeginFadeEffect: false);
}
