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
}
