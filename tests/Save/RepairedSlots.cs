/*
 * Writes a slot's records by hand, runs the integrity checker on its directory and compares the
 * files left on disk with the expected records. Write and SetVersion of the base class set the
 * slot up, Repair runs the checker, and AssertRecords reads the files back. The two tests of word
 * reviews fill the slot through the reviews holder instead and load it again after the repair to
 * see the result. The last test starts the game on a slot with broken records and checks that the
 * intact ones keep their content.
 */
using SaveSystem;

namespace Tests.SaveTests;

public sealed class RepairedSlots : SlotFilesTest
{
    /// <summary>
    /// Five entries without a top. A skin of only these is expected to become null, and so is one
    /// with a top that the slot has not unlocked.
    /// </summary>
    private const string Clothes = "{'Key':'body'},{'Key':'shoes'},{'Key':'eyes'},{'Key':'hair_short'},{'Key':'bottom_trousers'}";
    /// <summary>
    /// The coordinates of a position that was reset. They are strings because JSON has no number
    /// for infinity.
    /// </summary>
    private const string Nowhere = "'X':'-Infinity','Y':'-Infinity'";

    /// <summary>
    /// The position cases depend on the place: in kourakuen_garden -6, -5 is reset here, while -5,
    /// -2 in the next theory stays.
    /// </summary>
    [Theory]
    [InlineData("Lessons {'C':['gone','dakuten'],'R':[{'K':'gone'}]}", "Lessons {'C':['dakuten'],'R':[]}")]
    [InlineData("Minigames {'M':[{'Key':'gone'},{'Key':'zephrin','Score':7}]}", "Minigames {'M':[{'Key':'zephrin','Score':7}]}")]
    [InlineData("Items {'I':[{'K':'gone','C':1},{'K':'peach','C':2}]}", "Items {'I':[{'K':'peach','C':2}]}")]
    [InlineData("Scene {'Scene':'kurashiki_canal'} | Carrier {'C':'boat'} | PlayerPosition {'X':1,'Y':2}", "Carrier {'C':''} | PlayerPosition {" + Nowhere + ",'S':'kurashiki_canal'}")]
    [InlineData("Scene {'Scene':'kourakuen_garden'} | PlayerPosition {'X':-6,'Y':-5}", "PlayerPosition {" + Nowhere + ",'S':'kourakuen_garden'}")]
    [InlineData("Scene {'Scene':'kourakuen_garden'} | PlayerPosition {'X':-78,'Y':14}", "PlayerPosition {" + Nowhere + ",'S':'kourakuen_garden'}")]
    public void Lose_what_the_game_no_longer_has_only_after_an_update(string before, string after)
    {
        // The test has written no version file at this point, and the repair must then leave these
        // records untouched.
        Write(before);
        Repair();
        AssertRecords(before);

        // One below the 1.00.0015 that the base class gives the app, so the slot now counts as one
        // from before an update.
        SetVersion("1.00.0014");
        Repair();
        AssertRecords(after);
    }

    /// <summary>
    /// No version is set here, so these repairs must not depend on an update. With the scene gone,
    /// the completed quests decide: with kurashiki among them the player lands in kurashiki_canal,
    /// with no quests in the introduction.
    /// </summary>
    [Theory]
    [InlineData("UnlockedSkins {'S':['gone','hat_bus_cap']}", "UnlockedSkins {'S':['hat_bus_cap']}")]
    [InlineData("Skin {'Skins':[" + Clothes + "]}", "Skin null")]
    [InlineData("Skin {'Skins':[" + Clothes + ",{'Key':'top_tea_robe'}]}", "Skin null")]
    [InlineData("Skin {'Skins':[" + Clothes + ",{'Key':'top_tea_robe'}]} | UnlockedSkins {'S':['top_tea_robe']}", null)]
    [InlineData("Scene {'Scene':'gone'} | Quests {'C':['torbekLuggage','kurashiki','bizen']}", "Scene {'Scene':'kurashiki_canal'}")]
    [InlineData("Scene {'Scene':'gone'}", "Scene {'Scene':'introduction'}")]
    [InlineData("Scene {'Scene':'kourakuen_garden'} | PlayerPosition {'X':-5,'Y':-2}", null)]
    [InlineData("Scene {'Scene':'ritsurin_day'} | PlayerPosition {'X':-8,'Y':-2}", null)]
    [InlineData("Quests {'R':[{'K':'bizen'},{'K':'hinase','O':[]}],'C':['bizen']}", "Quests {'R':[{'K':'hinase','O':[]}],'C':['bizen']}")]
    [InlineData("CharacterName {'N':'Aki'} | DisplayName {'N':'Haru','D':false,'R':9}", "DisplayName {'N':'Aki','D':true,'R':0}")]
    [InlineData("CharacterName {'N':'Aki'} | DisplayName {'N':'Aki','D':false,'R':9}", null)]
    public void Are_made_to_fit_at_every_load(string before, string? after)
    {
        Write(before);

        Repair();

        // A null for the expected records means that the repair must change nothing.
        AssertRecords(after ?? before);
        Assert.Empty(Failures);
    }

    /// <summary>The key of each leaderboard ends with "#", which stands for the ending that development builds add.</summary>
    [Theory]
    [InlineData("Battles {'B':[{'K':'a','S':100},{'K':'b','S':250}]}", "{'K':'battles#','S':300,'D':false},{'K':''}", "{'K':'battles#','S':350,'D':true}")]
    [InlineData("Battles {'B':[{'K':'a','S':300}]}", "{'K':'battles#','S':300},{'K':''}", "{'K':'battles#','S':300},{'K':''}")]
    [InlineData("", "{'K':'battles#'},{'K':'zephrin#'},{'K':'other','S':1,'D':false}", "{'K':'other','S':1,'D':false}")]
    [InlineData(
        "Minigames {'M':[{'Key':'zephrin','Score':7},{'Key':'velmiraKanji','Score':9},{'Key':'gone'}]}",
        "{'K':'zephrin#','S':5,'D':false}",
        "{'K':'zephrin#','S':7,'D':false},{'K':'velmiraKanji#','S':9,'D':true}")]
    [InlineData("Minigames {'M':[{'Key':'zephrin','Score':-1},{'Key':'velmiraKanji','Score':-1}]}", "{'K':'zephrin#','S':-1,'D':true}", "")]
    public void Have_the_leaderboard_scores_of_their_own_progress(string progress, string before, string after)
    {
        // Puts the build's own ending in place of "#", so that the same cases hold in both kinds
        // of build: "battles#" becomes "battlesDev" or "battles".
        static string Boards(string entries) => "Leaderboards {'E':[" + entries.Replace("#", Tools.Utils.IsDev() ? "Dev" : "") + "]}";
        // With empty progress the text begins with the separator, and Split drops the empty part.
        // In the first case the battles add up to 100 + 250 = 350, which replaces 300; in the
        // second the sum equals the board, and even the entry with the empty key stays.
        Write($"{progress} | {Boards(before)}");

        Repair();

        AssertRecords(Boards(after));
    }

    [Fact]
    public void Review_exactly_the_words_of_their_completed_lessons()
    {
        var reviews = Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");
        var taught = Assets.Load<JapaneseWordDictionary>("Text/Words").GetWordsKeysFromLessons(["p0g1"]);
        reviews.Load(Slot);
        // Gives the slot a review of one word of the lesson and one of K00300, which the
        // comparison below admits only if the lesson teaches it.
        foreach (var key in (string[])[taught.First(), "K00300"])
            reviews.NotifySuccess(key, isSuccess: true, save: true);

        Write("Lessons {'C':['p0g1']}");
        Repair();
        // Loads again so that the asserts see what the repair left in the slot, not what the
        // holder had in memory.
        reviews.Load(Slot);
        Assert.Equal(taught.Order(), reviews.GetWordLearnedKeys().Order());
        // The word reviewed before the repair must keep its progress instead of being added
        // afresh.
        Assert.False(reviews.Get(taught.First())!.IsNew());
    }

    [Fact]
    public void Keep_the_reviews_of_words_that_only_a_later_version_has()
    {
        var reviews = Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");
        reviews.Load(Slot);
        foreach (var key in (string[])["K99998", "K99999"])
            reviews.NotifySuccess(key, isSuccess: true, save: true);

        Write("Lessons {'C':['p0g1','later']}");
        // Higher than the app's version, so the slot comes from a later one, as do its lesson
        // "later" and the two words above.
        SetVersion("9.00.0000");
        Repair();
        reviews.Load(Slot);
        Assert.False(reviews.IsUnlocked("K99999"));
        // Saves once more after the load, since a save from memory alone would drop the words that
        // the holder does not show as unlocked.
        reviews.NotifySuccess("K99997", isSuccess: true, save: true);

        var kept = reviews.ReadData(Slot)!.Values.SelectMany(static file => file!.W!);
        // The prefix leaves out the words that the repair adds for lesson p0g1.
        Assert.Equal(["K99997", "K99998", "K99999"], kept.Select(static word => word!.K).Where(static key => key.StartsWith("K999", StringComparison.Ordinal)).Order());
    }

    [Fact]
    public void Keep_the_look_when_the_list_of_earned_clothes_is_unreadable()
    {
        const string look = "Skin {'Skins':[" + Clothes + ",{'Key':'top_tea_robe'}]}";
        // The record of the clothes breaks off in the middle of a string, and the quests hold a
        // null entry. If the clothes were taken as an empty list, the look would become null, as
        // in the theory above.
        Write(look + " | UnlockedSkins {'S':['top_tea | Quests {'R':[null],'C':['bizen']} | Scene {'Scene':'airport_ground'}");

        Continue();

        AssertRecords(look);
        // Distinct, because a holder may be reported more than once on the way from the repair to
        // the load.
        Assert.Equal(["Quests", "UnlockedSkins"], Failures.Distinct().Order());
        Assert.Equal("airport_ground", Scenes.Active.Name);
    }

    private static void Repair() => Assets.Load<BaseSaveIntegrityChecker>("Saves/IntegrityChecker").CheckIntegrity(Slot);

    /// <summary>
    /// Compares the text exactly, including the order of the properties, and only for the holders
    /// that the argument names.
    /// </summary>
    private static void AssertRecords(string records) => Assert.All(Split(records), static record => Assert.Equal(record.Json, Read(record.Holder)));
}
