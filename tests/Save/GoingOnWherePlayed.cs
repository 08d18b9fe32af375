using SaveSystem;
using SceneTools;

namespace Tests.SaveTests;

/// <summary>The game as the player starts it.</summary>
public sealed class GoingOnWherePlayed : GameTest
{
    private static void StartGame()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Seconds(0.5);
        Tap(Key.Enter);
        Seconds(8);
    }

    [Fact]
    public void The_second_start_opens_the_scene_that_was_left()
    {
        StartGame();
        Assert.Equal("Introduction", Scenes.Active.Name);
        var slot = Assert.Single(SaveManager.Instance.GetSaveFilesPaths());
        Scenes.Find<SceneTeleporter>()!.Trigger();
        Seconds(8);
        Assert.Equal("plane_cabin", Scenes.Active.Name);

        Restart();
        StartGame();

        Assert.Equal("plane_cabin", Scenes.Active.Name);
        Assert.Equal([slot], SaveManager.Instance.GetSaveFilesPaths());
        Assert.InRange(Assets.Load<GameDurationSavedDataHolder>("Saves/GameDuration").Duration.TotalSeconds, 8, 24);
    }
}
