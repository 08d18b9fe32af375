/*
 * Covers battle scores from their calculation over their storage to the scene components that
 * depend on them. The constructor writes two battles and a score holder as content and loads the
 * holder from the save slot; the tests reach it through Scores. In the scene test, Finish plays
 * the end of a battle and Describe turns the state of the scene into one comparable line.
 */
using Tests.SaveSystemTests;

namespace Tests.BattleTests;

/// <summary>Battle scores, how they are saved, and how scenes react to them.</summary>
public sealed class BattleResults : SaveTest
{
    private const string OfRival = """ "battle": "rival", "battleSavedData": "Scores" """;

    public BattleResults()
    {
        Write("rival.json", """{ "type": "BattleData", "key": "rival", "groups": [2, 5, 3] }""");
        Write("master.json", """{ "type": "BattleData", "key": "master" }""");
        Write("Scores.json", """{ "type": "BattleSavedDataHolder", "saveFileName": "battles", "isCrypted": false }""");
        // The test with damaged scores writes its file straight into this folder, and
        // File.WriteAllText does not create folders.
        Directory.CreateDirectory(Slot);
        Scores.Load(Slot);
    }

    private static BattleSavedDataHolder Scores => Assets.Load<BattleSavedDataHolder>("Scores");

    /// <summary>
    /// Without mistakes, 100, 150 and 200 seconds give 2250, 1500 and 1125, which is 225000 divided
    /// by the seconds; at 300 seconds the score is 825 and not 750. One mistake at 100 seconds
    /// lowers 2250 to 1350, a second one to 975. With two mistakes five questions still earn 900
    /// but four earn nothing, and a battle without questions must give 0.
    /// </summary>
    [Theory]
    [InlineData(150, 30, 0, 1500)]
    [InlineData(200, 30, 0, 1125)]
    [InlineData(100, 30, 0, 2250)]
    [InlineData(300, 30, 0, 825)]
    [InlineData(100, 30, 1, 1350)]
    [InlineData(250, 30, 1, 870)]
    [InlineData(100, 30, 2, 975)]
    [InlineData(150, 5, 2, 900)]
    [InlineData(150, 4, 2, 0)]
    [InlineData(150, 0, 0, 0)]
    public void Speed_counts_and_mistakes_limit_the_score(float seconds, int questions, int mistakes, int score) =>
        Assert.Equal(score, BattleScoreUtils.GetScoreFromBattle(seconds, 300, questions, questions, mistakes));

    [Fact]
    public void Only_better_scores_are_kept()
    {
        var published = new List<int>();
        Scores.OnBattleScoreUpdated.Subscribe(best => published.Add(best.BestScore));
        // 900 is the first score and 1200 beats it; 1000 and the repeated 1200 are no improvement,
        // so they are neither published nor saved.
        foreach (var score in (int[])[900, 1200, 1000, 1200])
            Scores.SaveBattleScore("rival", score, save: true);
        Assert.Equal([900, 1200], published);
        Assert.Equal("""{"B":[{"K":"rival","S":1200}]}""", File.ReadAllText(FileInSlot("battles.data")));

        Scores.SaveBattleScore("master", 1500, save: true);
        Scores.SaveBattleScore("crow", 825, save: true);
        // The points are 1200 + 1500 + 825 = 3525, and three battles allow 3 × 3 = 9 stars.
        // ReadTotalScore answers with the stars, 6, and not with the points.
        Assert.Equal((3525, new BattleSavedDataHolder.BattleStarsRecap(6, 9), 6), (Scores.GetTotalScore(), Scores.GetBattleStarsRecap(), Scores.ReadTotalScore(Slot)));
        // GroupMax is the largest of the groups 2, 5 and 3, or 99 for a battle without groups.
        Assert.Equal((5, 99), (Assets.Load<BattleData>("rival").GroupMax, Assets.Load<BattleData>("master").GroupMax));
    }

    [Fact]
    public void Damaged_scores_count_as_none_and_the_battles_stay_won()
    {
        // Two scores of int.MaxValue would overflow a sum. They and the -7 count as 0, so only 900
        // with its one star remains, while all four battles still allow 4 × 3 = 12 stars.
        File.WriteAllText(FileInSlot("battles.data"), $$"""{"B":[{"K":"rival","S":{{int.MaxValue}}},{"K":"master","S":{{int.MaxValue}}},{"K":"crow","S":-7},{"K":"cat","S":900}]}""");
        Assert.True(Scores.Load(Slot));

        Assert.Equal((900, new BattleSavedDataHolder.BattleStarsRecap(1, 12), 1), (Scores.GetTotalScore(), Scores.GetBattleStarsRecap(), Scores.ReadTotalScore(Slot)));
        // The damaged entry is no best score to beat, so 1000 replaces it, whereas crow with its
        // -7 still counts as won.
        Scores.SaveBattleScore("rival", 1000, save: true);
        Assert.Equal((1000, true), (Scores.GetBestScore("rival"), Scores.HasWonBattle("crow")));
    }

    [Fact]
    public void The_world_reacts_to_the_end_of_battles()
    {
        Write("Star.json", """{ "BattleVisualIndicator": { "iconData": "Icons" }, "SpriteRenderer": {} }""");
        Write("Icons.json", """{ "type": "BattleStarIconData", "goldIcon": { "emojiName": "Star" } }""");
        Write("Fired.json", "{}");
        // A trigger beside a PrefabInstantier gains a child when it fires, which makes the firings
        // countable.
        var scene = OpenScene($$"""
            { "name": "Place", "ObjectSwitcherAccordingToBattleCompletion": { "notCompletedObject": "#Before", "completedObject": "#After", {{OfRival}} },
              "ObjectSpawnerRelativeToBattleCompletion": { "content": "#Prize", "isActiveAfterCompletion": true, {{OfRival}} } },
            { "name": "Before" }, { "name": "After" }, { "name": "Prize" },
            { "name": "Lost", "TriggerAfterBattleFailed": { {{OfRival}} }, "PrefabInstantier": { "prefab": "Fired" } },
            { "name": "Won", "TriggerAfterFirstBattleVictory": { {{OfRival}}, "delaySec": 0.1 }, "PrefabInstantier": { "prefab": "Fired" } },
            { "name": "Perfect", "TriggerAfterPerfectBattlesVictory": { "battles": ["rival", "master"], "savedData": "Scores" }, "PrefabInstantier": { "prefab": "Fired" } },
            { "name": "Master", "BattleStarter": { "battleData": "master" },
              "BattleVisualIndicatorSpawnerDependingToBattleVictory": { "battleData": "master", "battleSavedData": "Scores", "indicatorPrefab": "Star" } }
            """);
        Frames(2);
        Assert.Equal("Before, Master 1", Describe());

        // Each outcome is sent twice, and a single child on Lost and on Won shows that their
        // triggers fire once.
        Finish("rival", won: false);
        Finish("rival", won: false);
        Assert.Equal("Before, Lost 1, Master 1", Describe());
        Finish("rival", won: true);
        Finish("rival", won: true);
        Assert.Equal("After, Prize, Lost 1, Won 1, Master 1", Describe());

        // The victory removes the star from Master, which then has components but no children and
        // drops out of the description.
        Finish("master", won: true);
        Assert.Equal("After, Prize, Lost 1, Won 1", Describe());
        // Perfect needs 1500 points in both battles, so 1499 is not enough. Saving the score is
        // what fires it here, without a BattleFinished event.
        Scores.SaveBattleScore("rival", 1500, save: false);
        Scores.SaveBattleScore("master", 1499, save: false);
        Assert.DoesNotContain("Perfect", Describe());
        Scores.SaveBattleScore("master", 1500, save: false);
        Assert.Contains("Perfect 1", Describe());

        // Leaves out active roots that have components but no children, such as Place and triggers
        // that have not fired.
        string Describe() => string.Join(", ", scene.Roots
            .Where(static root => root.ActiveSelf && (root.Components.Count == 0 || root.Children.Count > 0))
            .Select(static root => root.Children.Count > 0 ? $"{root.Name} {root.Children.Count}" : root.Name));
    }

    private static void Finish(string battle, bool won)
    {
        // The score is saved before the event, so that whoever hears of the victory already finds
        // it in the holder.
        if (won)
            Scores.SaveBattleScore(battle, 900, save: false);
        BattleEvents.Instance.BattleFinished(won, Assets.Load<BattleData>(battle));
        // Longer than the 0.1 seconds by which Won delays its trigger.
        Seconds(0.2);
    }
}
