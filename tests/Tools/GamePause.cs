/*
 * Drives the pause manager by hand and through changes of focus, then reads back the clock, the
 * audio and the manager's own state. The manager is one shared instance, so listeners subscribe
 * before the first pause.
 */
using Tests.EngineTests.Content;
using Tools;

namespace Tests.ToolsTests;

public sealed class GamePause : ContentTest
{
    [Fact]
    public void One_resume_ends_any_number_of_pauses_at_the_speed_of_before()
    {
        var (pause, events) = (GamePauseManager.Instance, new List<string>());
        pause.OnGamePaused.Subscribe(_ => events.Add($"paused {Time.Scale}"));
        pause.OnGameResumed.Subscribe(_ => events.Add($"resumed {Time.Scale}"));
        // Half speed rather than full, so that a resume which merely set the scale to 1 would be
        // noticed.
        Time.Scale = 0.5f;

        pause.PauseGame();
        pause.PauseGame();
        Assert.True(AudioMixer.IsPaused);
        pause.ResumeGame();
        pause.ResumeGame();

        Assert.Equal(["paused 0", "resumed 0.5"], events);
        Assert.False(AudioMixer.IsPaused);
    }

    [Theory]
    [InlineData(Platform.Linux, true, true)]
    [InlineData(Platform.Linux, false, false)]
    [InlineData(Platform.Android, true, false)]
    public void The_game_waits_while_the_player_looks_elsewhere(Platform platform, bool isWanted, bool isPaused)
    {
        App.Platform = platform;
        AccessibilityOptions.Instance.PauseOnUnFocus.Value = isWanted;
        OpenScene("""{ "name": "Pauser", "GamePauserOnUnfocus": {} }""");

        App.SetFocus(false);
        Assert.Equal(isPaused, GamePauseManager.Instance.IsPaused.Value);

        // This pause is made by hand, yet on Linux the returning focus ends it, even with the
        // option off; on Android it stays.
        GamePauseManager.Instance.PauseGame();
        App.SetFocus(true);
        Assert.Equal(platform == Platform.Android, GamePauseManager.Instance.IsPaused.Value);
    }
}
