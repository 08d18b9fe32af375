/*
 * Loads busy scenes and checks how the things in them react, by moving the player directly and
 * comparing positions before and after a stretch of game time. A bird must flee and return, and a
 * bag on a belt must wait for the player before it goes round. The last test reads the pixels of a
 * rendered room instead.
 */
using Quest;
using RPG2D;

namespace Tests.GeographyTests;

public sealed class LivelyPlaces : GameTest
{
    [Fact]
    public void Pigeons_make_way_for_the_player_and_come_back()
    {
        Scenes.Load("Scenes/takamatsu_square");
        Seconds(1);
        var pigeon = Scenes.Find<ShyBird>()!.Transform;
        var (player, home) = (Scenes.FindTagged("Player")!.Transform, pigeon.Position);
        // One unit away is close enough to scare the bird; six units, further down, let it come
        // home.
        player.Position = home - new Vector2(1, 0);
        Seconds(2);
        Assert.True(Vector2.Distance(pigeon.Position, home) > 8);

        player.Position = home - new Vector2(6, 0);
        Seconds(5);
        Assert.Equal(home, pigeon.Position);
    }

    [Fact]
    public void Bags_go_round_but_wait_for_who_has_to_take_one()
    {
        var quest = Assets.Load<Quest.Quest>("Story/Quests/torbekLuggage");
        // Completed before the scene loads, so that the belt starts with a bag that waits for the
        // player.
        Assets.Load<QuestSaveDataHolder>("Saves/Quests").CompleteObjective(quest, quest.GetObjective("torbekLuggage.learnThis")!, autoSwitchToQuest: false);
        Scenes.Load("Scenes/airport_upper");
        Seconds(1);
        var map = Scenes.Find<SceneMap>()!;
        var bag = map.ObjectOf(map.Map.Find("belt")!)!.Transform;
        var (player, place) = (Scenes.Find<Interactor>()!, bag.Position);
        Seconds(3);
        Assert.Equal(place, bag.Position);

        var start = player.Transform.Position;
        player.Transform.Position = place + new Vector2(0.5f, -1.5f);
        Seconds(0.5);
        player.Interact();
        Seconds(0.5);
        Dialogue.DialogueManager.Instance.CancelDialogue();
        player.Transform.Position = start;
        Seconds(5);
        Assert.True(Vector2.Distance(bag.Position, place) > 2);
        // The bag has gone round once. The comparison is exact, so passing near its old place is
        // not enough.
        Seconds(20);
        Assert.Equal(place, bag.Position);
    }

    [PictureFact]
    public void A_window_with_room_to_spare_shows_darkness_round_a_room()
    {
        Screen.Resize(1590, 1050);
        Scenes.Load("Scenes/noodleHouse_kitchen");
        Seconds(1);
        var picture = Picture.Take();
        // Takes one row of pixels, 65 rows above the picture's end, and skips its first 400
        // columns. The remainder must have a single colour.
        var below = Enumerable.Range(0, picture.Width).Select(x => picture.Pixels[(picture.Height - 65) * picture.Width + x]);
        Assert.Single(below.Skip(400).Distinct());
    }
}
