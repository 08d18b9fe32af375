/*
 * Checks random draws from Chance and the noise field of Noise. Chance draws from one shared
 * source, which Seed makes repeatable and Source replaces, so both tests that draw set it first.
 * The noise test walks a line of the field in small steps and judges it by its extremes and its
 * mean.
 */
namespace Tests.EngineTests;

public sealed class Draws : GameTest
{
    /// <summary>
    /// Overrides the float and the double draw alike, so both come out just below 1, the excluded
    /// end of Random's range.
    /// </summary>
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
        // The middle of -2 to 6 is 2. The mean of 100 even draws strays by about 0.23, so 1 to 3
        // leaves ample room.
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
        // A chance of 1 must hold even for the highest draw, while 0.99 already lies below it.
        Assert.True(Chance.Happens(1));
    }

    [Fact]
    public void Noise_is_smooth_repeatable_and_uses_its_range()
    {
        var values = new List<float>();
        for (var x = -50f; x < 50; x += 0.01f)
            values.Add(Noise.At(x, 0.4f));

        Assert.All(values.Zip(values.Skip(1)), pair => Assert.InRange(Math.Abs(pair.First - pair.Second), 0, 0.03f));
        Assert.InRange(values.Min(), 0, 0.25f);
        Assert.InRange(values.Max(), 0.75f, 1);
        Assert.InRange(values.Average(), 0.4f, 0.6f);
        Assert.Equal(Noise.At(3.3f, 1000), Noise.At(3.3f, 1000));
        Assert.NotEqual(Noise.At(3.3f, 0.5f), Noise.At(3.3f, 1000.5f));
    }
}
