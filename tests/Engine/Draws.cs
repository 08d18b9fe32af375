namespace Tests.EngineTests;

public sealed class Draws : GameTest
{
    private sealed class Highest : Random
    {
        public override float NextSingle() => 0.999999f;
        public override double NextDouble() => 0.999999;
    }

    [Fact]
    public void A_seed_repeats_the_same_draws()
    {
        static float[] Draw() => [.. Enumerable.Range(0, 100).Select(_ => Chance.Between(-2, 6))];

        Chance.Seed(7);
        var first = Draw();
        Assert.All(first, value => Assert.InRange(value, -2, 6));
        Assert.InRange(first.Average(), 1, 3);
        Assert.NotEqual(first, Draw());
        Chance.Seed(7);
        Assert.Equal(first, Draw());
    }

    [Fact]
    public void Another_source_decides_everything()
    {
        Chance.Source = new Highest();
        Assert.Equal(10, Chance.Between(5, 10), 0.001);
        Assert.False(Chance.Happens(0.99));
        Assert.True(Chance.Happens(1));
    }
}
