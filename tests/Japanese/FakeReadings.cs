/*
 * Checks the wrong readings that are mixed with the right one in a question: how many there are,
 * where the right one stands and which kana they use. A test hands over the furigana, the plain
 * reading, the wanted count and the set of known kana, or null for no set. Two tests repeat their
 * calls fifty times, so that a rule broken only now and then has more chances to show.
 */
using Japanese;

namespace Tests.JapaneseTests;

/// <summary>Wrong answers to "How is this read?" look as if they could be right.</summary>
public sealed class FakeReadings : GameTest
{
    [Theory]
    [InlineData("日本[にほん]", "にほん", "", 4)]
    [InlineData("日本[にほん]", "にほん", "にほん", 8)]
    [InlineData("東[とう]京[きょう]", "とうきょう", "", 8)]
    [InlineData("人[ひと]々[びと]", "ひとびと", "ひとび", 4)]
    [InlineData("お茶[ちゃ]", "おちゃ", "", 4)]
    [InlineData("目[め]", "め", "めぬか", 4)]
    [InlineData("目[め]", "め", "め", 4)]
    [InlineData("亜[アー]", "アー", "アイウあい", 4)]
    [InlineData("亜[アー]", "アー", "あい", 4)]
    [InlineData("", "ねこ", "", 4)]
    [InlineData("猫[ねこ]/犬[いぬ]", "ねこ/いぬ", "", 4)]
    [InlineData("承[うけたまわりましたのです]", "うけたまわりましたのです", "", 4)]
    [InlineData("目[め]", "め", "", 1)]
    public void There_are_as_many_different_readings_as_asked_for(string furigana, string reading, string unlocked, int n)
    {
        for (var i = 0; i < 50; i++)
        {
            var readings = FakeReadingGenerator.GetSimilarFakeReadings(furigana, reading, n, [.. unlocked], includeWordReadingInResult: true);

            Assert.Equal(n, readings.Distinct().Count());
            Assert.Equal(reading, readings[^1]);
            // The right reading comes last and not earlier: for n = 4 its first index is 3. With n
            // = 1 it stands alone.
            Assert.Equal(n - 1, readings.IndexOf(reading));
            // The slash only parts the readings of two words, as in ねこ/いぬ, and is not kana itself.
            Assert.All(readings, one => Assert.True(one.Replace("/", "").IsKana(), one));
        }
    }

    [Fact]
    public void They_hold_only_kana_that_the_player_knows()
    {
        var unlocked = new HashSet<char>("にほんぼかきくけこカキ");
        for (var i = 0; i < 50; i++)
            Assert.All(
                FakeReadingGenerator.GetSimilarFakeReadings("日本[にほん]", "にほん", 5, unlocked, includeWordReadingInResult: false),
                reading => Assert.True(reading.All(unlocked.Contains) && reading.IsFullHiragana(), reading));
    }

    [Fact]
    public void Kanji_exchange_their_readings()
    {
        var readings = FakeReadingGenerator.GetSimilarFakeReadings("食[た]べ物[もの]", "たべもの", 3, null, includeWordReadingInResult: false);

        // た and もの trade places around べ, which belongs to no kanji and so stays in each reading.
        Assert.Contains("ものべた", readings);
        Assert.All(readings, reading => Assert.Contains('べ', reading));
    }

    [Fact]
    public void When_no_more_readings_exist_fewer_are_given()
    {
        var readings = FakeReadingGenerator.GetSimilarFakeReadings("目[め]", "め", 500, null, includeWordReadingInResult: false);

        // Far fewer than the 500 asked for: the list ends early rather than repeating a reading.
        Assert.InRange(readings.Count, 40, 72);
        Assert.Equal(readings.Count, readings.Distinct().Count());
    }
}
