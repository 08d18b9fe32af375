/*
 * Gives minigame tests, which begin in the garden, access to the state, clock, score and saved
 * data that the minigames share.
 */
using Minigames;

namespace Tests.MinigameTests;

/// <summary>A player who opens minigames from the garden.</summary>
public abstract class MinigameTest : GardenTest
{
    protected static MinigameEvents Events => Assets.Load<MinigameEvents>("Minigames/Events");

    protected static GameState State => Events.CurrentState;

    protected static GameClock Clock => Assets.Load<GameClock>("Minigames/Clock");

    protected static int Score => Assets.Load<GameScoreVariable>("Minigames/Score").Value;

    protected static MinigameSavedDataHolder Scores => Assets.Load<MinigameSavedDataHolder>("Saves/Minigames");

    protected static bool HasSecret(string key) => Assets.Load<Secrets.SecretsSavedDataHolder>("Saves/Secrets").IsSecretFound(key);

    protected static void OpenGame(string key)
    {
        Assets.Load<MinigameData>("Story/Minigames/" + key).Open();
        WaitForScene();
    }

    protected static void WaitForScene()
    {
        // Half a second passes before the loader is asked, so a change that has not begun yet is
        // not taken for finished. The last half second lets the new scene settle.
        do
            Seconds(0.5);
        while (SceneTools.SceneLoader.Instance.IsBusy);
        Seconds(0.5);
    }
}
