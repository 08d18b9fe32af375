/*
 * Follows stamps and secrets from their unlocking to what the player reads on the screen. Progress
 * is made through the save data or a command, time passes so that notices and medals can follow,
 * and then the visible texts are compared with the stamp data. The book is tried by mouse and by
 * keys.
 */
using Achievements;
using Secrets;
using Tests.MinigameTests;

namespace Tests.HankoTests;

public sealed class StampsAndSecrets : GardenTest
{
    private static HankoData[] Stamps => Assets.Load<HankoDataList>("Story/Hankos").Value;

    private static bool HasMedal(string key) =>
        Assets.Load<AchievementSaveDataHolder>("Saves/Achievements").IsUnlocked(Assets.Load<AchievementData>("Story/Achievements/" + key));

    [Fact]
    public void The_book_opens_on_the_newest_page_and_tells_its_meaning_only_when_asked()
    {
        // With the first two stamps unlocked, Stamps[1] is the newest page and Stamps[2] is still
        // missing.
        foreach (var stamp in Stamps[..2])
            Assets.Load<HankoSavedDataHolder>("Saves/Hankos").Unlock(stamp, save: true);
        Seconds(0.5);
        Assert.Contains("A new stamp!", Texts);
        Assert.True(HasMedal("kagawaHanko"));

        Open("StampBook");
        // Opening the book also takes the notice away.
        Assert.DoesNotContain("A new stamp!", Texts);
        Assert.Contains(Stamps[1].Page.Line.ToString(), Texts);
        Assert.DoesNotContain(Stamps[1].Page.Meaning.ToString(), Texts);
        ClickOn("HaveRead");
        Assert.Contains("On top of the castle I listened to the wind.", Texts);

        ClickOn("Hiroshima");
        // A page without its stamp describes the look of the stamp but holds back its line.
        Assert.Contains(Stamps[2].Page.Look.ToString(), Texts);
        Assert.DoesNotContain(Stamps[2].Page.Line.ToString(), Texts);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void With_keys_the_newest_page_is_read_and_left_without_steering(bool hasClicked)
    {
        foreach (var stamp in Stamps[..2])
            Assets.Load<HankoSavedDataHolder>("Saves/Hankos").Unlock(stamp, save: true);
        // A key is used before the book opens. In the second case a click follows, and Enter must
        // still work without choosing anything first.
        Tap(Key.Down);

        Open("StampBook");
        if (hasClicked)
            Click(8, 8);
        // A confirm counts only after the reading time. The first Enter reveals the meaning, which
        // is new text and needs its own wait before the second Enter closes the book.
        Read();
        Tap(Key.Enter);
        Assert.Contains("On top of the castle I listened to the wind.", Texts);

        Read();
        Tap(Key.Enter);
        Seconds(1);
        Assert.Null(Scenes.Find<StampBookView>());
    }

    [Fact]
    public void A_secret_is_told_once_and_counts_for_its_medals()
    {
        var command = Assets.Load<UnlockSecretCommand>("Commands/UnlockSecret");
        command.Process(["velmiraLove"]);
        Seconds(0.5);
        // One secret earns its own medal and the general one, but not the one for five.
        Assert.True(HasMedal("velmiraLove") && HasMedal("secret") && !HasMedal("fiveSecrets"));

        var told = new HashSet<string>();
        // Gathers the texts over 30 * 0.5 = 15 seconds, since the messages need not be on the
        // screen together.
        for (var i = 0; i < 30; i++, Seconds(0.5))
        {
            told.UnionWith(Texts);
        }
        Assert.Contains("You found a secret!", told);
        Assert.Contains(told, static text => text.Contains("Velmira drops a card", StringComparison.Ordinal));

        // The first notice is gone by now, so if it shows here, the repeated secret was announced
        // again.
        command.Process(["velmiraLove"]);
        Seconds(0.5);
        Assert.DoesNotContain("You found a secret!", Texts);
    }
}
