/*
 * Checks in real scenes where the player stands: at the start of a scene, at a saved place or at a
 * spawn point, on both sides of a door, and while a screen is open. The tests hold keys and let
 * frames pass instead of moving anybody directly. The spawn point has to be set before a scene is
 * loaded, since it decides where the player appears.
 */
using RPG2D;
using Tools2D;

namespace Tests.RPG2DTests;

/// <summary>The real scenes of Takamatsu.</summary>
public sealed class PlacesOfThePlayer : GameTest
{
    private static PlayerPositionSavedDataHolder Saved => Assets.Load<PlayerPositionSavedDataHolder>("Saves/PlayerPosition");

    private static SceneObject Player => Scenes.FindTagged("Player")!;

    private static string Slot => Path.Combine(Files.DataFolder, "slot");

    private static void Open(int spawnPoint = -1)
    {
        Assets.Load<Tools.SpawnPointVariable>("Travel/SpawnPoint").Set(spawnPoint);
        Scenes.Load("Scenes/takamatsu_square");
        // The player may not be there right after Load, so this waits for them, and two more
        // frames let them settle before a test reads the position.
        while (Scenes.FindTagged("Player") == null)
            Frames();
        Frames(2);
    }

    [Fact]
    public void A_new_player_begins_where_the_scene_begins_and_comes_back_to_where_they_went()
    {
        Saved.Load(Slot);
        Open();
        // Map values are sixteenths of a unit, with y counted downwards from 25: 376 / 16 = 23.5
        // and 25 - 12.25 = 12.75.
        Assert.Equal(new Vector2(376 / 16f, 25 - 196 / 16f), Player.Transform.Position);
        Assert.Equal(Direction2D.Right, Player.Get<DirectionDataContainer>()!.CurrentDirection);

        Hold(Key.D);
        Seconds(2);
        Release(Key.D);
        // Time to come to rest, so that the place read next is the final one and can be compared
        // exactly after the restart.
        Seconds(2);
        var left = Player.Transform.Position;
        Assert.True(left.X > 376 / 16f + 3);
        Scenes.OpenEmpty();
        Restart();

        Saved.Load(Slot);
        Open();
        Assert.Equal(left, Player.Transform.Position);
        // A given spawn point wins over the saved place.
        Open(spawnPoint: 2);
        Assert.Equal(new Vector2(196 / 16f, 25 - 194 / 16f), Player.Transform.Position);
    }

    [Fact]
    public void Who_turns_round_in_a_doorway_goes_back()
    {
        Assets.Load<Tools.SpawnPointVariable>("Travel/SpawnPoint").Set(Tools.SpawnPointVariable.NoValue);
        Scenes.Load("Scenes/noodleHouse_kitchen");
        Seconds(1);
        Hold(Key.S);
        WaitFor("noodleHouse_shop");
        Release(Key.S);
        // Pressed as soon as the shop is there, while the player still stands in the doorway they
        // came through.
        Hold(Key.W);
        WaitFor("noodleHouse_kitchen");

        static void WaitFor(string scene)
        {
            // The name alone is not enough, as the scene can be active before its player exists.
            // After 300 frames the test fails instead of waiting on.
            for (var frames = 0; Scenes.Active.Name != scene || Scenes.FindTagged("Player") == null; frames++)
            {
                Assert.True(frames < 300, $"The player never gets to {scene}.");
                Frames();
            }
        }
    }

    [Fact]
    public void An_open_screen_keeps_everybody_in_their_place()
    {
        Open();
        Hold(Key.D);
        Frames(30);
        Assert.True(Player.Get<DirectionDataContainer>()!.IsMoving.Value);
        // D stays held from here to the end, so it is the screen that stops the player and not a
        // released key.
        Assets.Load<UIFlow.UIScreenStack>("Screens/Stack").Open(Assets.Load<UIFlow.UIScreen>("Screens/DevConsole"));
        Frames(3);
        var people = Scenes.FindAll<WalkManager>();
        var places = people.ConvertAll(walker => walker.GetPosition());
        Seconds(1);
        Assert.Equal(places, people.ConvertAll(walker => walker.GetPosition()));
        Assert.DoesNotContain(people, walker => walker.Get<DirectionDataContainer>()!.IsMoving.Value);
    }
}
