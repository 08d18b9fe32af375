/*
 * Checks which tips may be drawn for a given progress, and that the loading screen shows its tip
 * in the current language. The first test asks the dictionary directly, and the second goes
 * through a started game and the visible label.
 */
using System.Globalization;
using Localization;
using Tests.GameFlowTests;
using UITools;

namespace Tests.TipsTests;

/// <summary>The loading screen's tips depend on the player's progress.</summary>
public sealed class TipsOnTheWay : TitleTest
{
    /// <param name="keys">Every tip that may be told.</param>
    [Theory]
    [InlineData(-2, 3, 9, "1")]
    [InlineData(-1, -1, 0, "2")]
    [InlineData(0, -1, 0, "2")]
    [InlineData(0, 0, 1, "2 3")]
    [InlineData(0, 0, 2, "2 3 4 14")]
    [InlineData(1, 1, 3, "2 3 4 5 6 7 14 15")]
    [InlineData(0, 1, 2, "2 3 4 5 6 8 13 14 15 16 17")]
    public void They_are_about_what_was_reached(int currentPrefecture, int maxPrefecture, int maxGroup, string keys)
    {
        var tips = Assets.Load<TipsDictionary>("Tips/All");
        // The draw is random, so 500 of them are reduced to the set of keys that occurred. Parsing
        // the keys sorts them as numbers, with 14 after 4. A new tip must be added to every row
        // whose progress allows it.
        var told = Enumerable.Range(0, 500).Select(_ => int.Parse(tips.GetRandomTip(currentPrefecture, maxPrefecture, maxGroup).Key, CultureInfo.InvariantCulture)).Distinct().Order();
        Assert.Equal(keys, string.Join(' ', told));
    }

    [Fact]
    public void They_are_told_while_something_loads_in_the_language_of_the_game()
    {
        StartGame();
        Assert.Equal("Touch a word you have learnt, in any sentence, to see its meaning again.", ReadTip());
        LocalizationManager.Instance.SetLanguage("fr");
        Assert.Equal("Touche un mot déjà appris, dans une phrase, pour revoir son sens.", ReadTip());
    }

    /// <summary>
    /// Runs one whole loading phase per call, so a language set between two calls takes effect. The
    /// label is read before loading stops.
    /// </summary>
    private static string ReadTip()
    {
        LoadingScreen.Instance.StartLoading();
        Seconds(0.1);
        var tip = Scenes.Find<TipText>()!.Get<Label>()!.Text;
        LoadingScreen.Instance.StopLoading();
        return tip;
    }
}
