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
        player.Position = home - new Vector2(1, 0);
        Seconds(2);
        Assert.True(Vector2.Distance(pigeon.Position, home) > 8);

        player.Position = home - new Vector2(6, 0);
        Seconds(5);
        Assert.Equal(home, pigeon.Position);
    }

    [Fact]
    public void The_belt_brings_the_bags_to_the_player_and_waits()
    {
        var quest = Assets.Load<Quest.Quest>("Story/Quests/torbekLuggage");
        Assets.Load<QuestSaveDataHolder>("Saves/Quests").CompleteObjective(quest, quest.GetObjective("torbekLuggage.learnThis")!, autoSwitchToQuest: false);
        Scenes.Load("Scenes/airport_upper");
        Seconds(1);
        var player = Scenes.Find<Interactor>()!;
        player.Transform.Position = Scenes.Find<SceneMap>()!.Map.Find("belt")!.Position + new Vector2(3, -1.5f);
        Seconds(25);
        var bag = player.Target.Value!.Transform;
        var place = bag.Position;
        Seconds(5);
        Assert.Equal(place, bag.Position);
        Assert.Same(bag, player.Target.Value!.Transform);
    }
}
