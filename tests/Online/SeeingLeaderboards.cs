/*
 * These tests check how scores, names and looks travel between a device and the leaderboard, and
 * how players are merged with the game's own characters. They write scores through Scores or by
 * playing a minigame to its end, or add other players directly to the backend. Open then shows the
 * board and returns its model, and LookOf reads the look drawn in a row. Devices that start with
 * NewGame act as different players, so the laptop sees what home has sent.
 */
using CharacterSkins;
using Minigames;
using PlayFabHelper;
using SaveSystem;
using SocialMinigames;
using Tools;
using UIFlow;

namespace Tests.OnlineTests;

public sealed class SeeingLeaderboards : OnlineTest
{
    private static LeaderboardData Board => Assets.Load<LeaderboardData>("Leaderboards/Zephrin");

    private static PlayFabLeaderboardSaveDataHolder Scores => Assets.Load<PlayFabLeaderboardSaveDataHolder>("Saves/Leaderboards");

    private static SkinSavedDataHolder Skin => Assets.Load<SkinSavedDataHolder>("Saves/Skin");

    /// <summary>
    /// One point more than this puts the player ahead of the characters, so tests add 1 to it to
    /// reach first place.
    /// </summary>
    private static int BestCharacter => Board.GetNPCScores().Max(static row => row.Score);

    [Fact]
    public void A_score_and_a_look_made_offline_reach_other_players_later()
    {
        // With no connection, the score and the look stay on the device. The board still ranks the
        // player first, from local data.
        NewGame("home", isConnected: false);
        Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").ChangeName("Yuki");
        var skin = Skin.Skin.Clone();
        skin.SkinElements[0].SetColor(Color.Teal);
        Skin.SetSkin(skin, save: true);
        Assets.Load<Minigames.MinigameSavedDataHolder>("Saves/Minigames").SaveScoreIfBest("zephrin", BestCharacter + 1);
        Scores.UpdateScore(Board, BestCharacter + 1);
        Assert.Equal(("#1", "Yuki", true), Open().TopPlayers.Select(static row => (row.RankText, row.Name, row.IsPlayer)).First());

        Continue("home");
        // Starting again with a connection sends the waiting score, which clears its dirty mark.
        Assert.False(Scores.IsScoreDirty(Board));

        NewGame("laptop");
        var model = Open();
        // The same row is no longer the player's own on the laptop, whose player has no score and
        // is therefore "N/A".
        Assert.Equal(("#1", "Yuki", false), model.TopPlayers.Select(static row => (row.RankText, row.Name, row.IsPlayer)).First());
        Assert.Equal(Color.Teal, LookOf("Yuki").SkinElements[0].GetColor());
        Assert.Equal(Board.GetNPCScores().Count, model.TopPlayers.OfType<NPCLeaderboardEntryModel>().Count());
        Assert.Equal("N/A", model.Player!.RankText);
    }

    [Fact]
    public void The_account_that_follows_a_deleted_one_gets_the_look_again()
    {
        NewGame("home");
        var skin = Skin.Skin.Clone();
        skin.SkinElements[0].SetColor(Color.Teal);
        Skin.SetSkin(skin, save: true);
        // The look was saved under the account that is deleted here. The next start has to send it
        // again, or the laptop would not see teal.
        Await(PlayFabManager.Instance.DeleteMasterPlayerObservable());

        Continue("home");
        Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").ChangeName("Yuki");
        Await(PlayFabManager.Instance.SendLeaderboardScore(Board, BestCharacter + 1));

        NewGame("laptop");
        Open();
        Assert.Equal(Color.Teal, LookOf("Yuki").SkinElements[0].GetColor());
    }

    /// <summary>
    /// The rank is the number of better players, plus the five characters, plus one: 3 + 5 + 1 = 9.
    /// Other players score 10 or more, so they stay ahead of the player's 5.
    /// </summary>
    [Theory]
    [InlineData(3, "#9")]
    [InlineData(7, "#13")]
    [InlineData(12, "#18")]
    public void The_player_is_ranked_among_players_and_characters(int betterPlayers, string rank)
    {
        NewGame("home");
        for (var i = 0; i < betterPlayers; i++)
            Backend.AddPlayer($"player {i}", Board.Key, 10 + i);
        Scores.UpdateScore(Board, 5);

        var model = Open();
        // The player may stand among the top rows or in the separate Player row, but must appear
        // exactly once. A missing Player row is null, hence the null check.
        Assert.Equal(rank, Assert.Single(model.TopPlayers.Append(model.Player), static row => row?.IsPlayer == true)!.RankText);
        // The list stops at ten rows. With 3 better players there are 3 + 6 = 9 rows; with 7 or 12
        // it is cut to 10.
        Assert.Equal(Enumerable.Range(1, Math.Min(10, betterPlayers + 6)), model.TopPlayers.Select(static row => row.Rank));
    }

    [Theory]
    [InlineData("zephrin", false)]
    [InlineData("velmiraKanji", false)]
    [InlineData("velmiraKanji", true)]
    public void A_minigame_sends_its_best_score_unless_in_zen_mode_and_opens_its_own_leaderboard(string key, bool isZen)
    {
        NewGame("home");
        Assets.Load<MinigameData>($"Story/Minigames/{key}").Open();
        WaitForScene();
        ClickOn("Start");
        // Set after the start and before GameOver, which is the event that makes the score leave
        // the device or, in zen mode, stay there.
        Assets.Load<ZenModeReactiveVariable>("Minigames/ZenMode").SetValue(isZen);
        Assets.Load<GameScoreVariable>("Minigames/Score").Set(777);
        Assets.Load<MinigameEvents>("Minigames/Events").GameOver();
        Seconds(1.5);
        Assert.Equal(isZen ? 0 : 777, Backend.Server.Database.Value<long>("SELECT value FROM scores WHERE statistic = $1", key));

        ClickOn("Leaderboard");
        var model = Scenes.Find<LeaderboardPlayerListDisplayer>()!.GetModel<LeaderboardModel>()!;
        Assert.Equal((key, !isZen), (model.Key, model.TopPlayers.Any(static row => row is { IsPlayer: true, Score: 777 })));
        // Escape must close the leaderboard alone and leave the finished minigame as it was.
        Tap(Key.Escape);
        Assert.Equal(("", GameState.GameOver), (OpenScreens, Assets.Load<MinigameEvents>("Minigames/Events").CurrentState));
    }

    [Fact]
    public void A_player_whose_score_the_backend_lacks_is_unranked_not_first()
    {
        NewGame("home");
        Backend.AddPlayer("other", Board.Key, 10);
        Scores.UpdateScore(Board, BestCharacter + 1);
        // Clearing the mark makes the device believe the score was sent, though the backend has
        // none. The local score would be first, but the backend's answer decides.
        Scores.MarkLeaderboardScoreAsDirty(Board, isDirty: false);

        Assert.Equal("N/A", Open().Player!.RankText);
        Assert.Contains("GetLeaderboardAroundPlayer", Backend.Requests);
    }

    [Fact]
    public void A_server_that_is_down_is_told_and_a_name_that_it_lacks_is_sent_again()
    {
        NewGame("home");
        Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").ChangeName("Yuki");
        // Deleting the account takes the name off the server, while the device still holds it and
        // an unsent score.
        Await(PlayFabManager.Instance.DeleteMasterPlayerObservable());
        Scores.UpdateScore(Board, BestCharacter + 1);

        Backend.Disturbance = ("*", Faults.CutOff);
        Open();
        Assert.Contains("can't be reached", Shown, StringComparison.Ordinal);

        Stack.CloseAll();
        Seconds(1);
        Backend.Disturbance = null;
        Open();
        Assert.DoesNotContain("can't be reached", Shown, StringComparison.Ordinal);
        Continue("home");
        Assert.Equal("Yuki", Backend.Server.Database.Value<string>("SELECT display_name FROM players"));
    }

    [Fact]
    public void A_lower_score_that_arrives_leaves_the_best_one_unsent()
    {
        NewGame("home");
        // The best score of 500 is still waiting when 100 is sent. The request succeeds, but it
        // must not clear the mark, or 500 would never follow.
        Scores.UpdateScore(Board, 500);

        Assert.True(Await(Scores.Send(Board, 100)));
        Assert.True(Scores.IsScoreDirty(Board));
    }

    [Fact]
    public void Hostile_names_and_looks_harm_nothing()
    {
        // The looks are no JSON at all, a null skin, an unknown key with a colour far out of
        // range, and a list of 2000 empty skins.
        string[] looks = ["not json", """{"Skins":[null]}""", """{"Skins":[{"Key":"../nothing","Color":{"r":1e30}}]}""", $$"""{"Skins":[{{string.Join(',', Enumerable.Repeat("{}", 2000))}}]}"""];
        // The number keeps the names apart, since LookOf accepts just one match. The high score
        // brings these players into the visible rows.
        foreach (var (i, look) in looks.Index())
            Backend.Call("/Client/UpdateUserData", new { Data = new { Skin = look }, Permission = "Public" }, Backend.AddPlayer($"<size=900%>\n{i}", Board.Key, 1_000_000));
        NewGame("home");
        var faults = new List<Exception>();
        Log.ExceptionThrown += faults.Add;
        Open();
        Log.ExceptionThrown -= faults.Add;

        Assert.Empty(faults);
        // The name must be shown literally, with its line break turned into a space, and an
        // unusable look falls back to the default one.
        foreach (var (i, _) in looks.Index())
            Assert.Equivalent(Skin.GetDefaultSkin().ToSerializableData(), LookOf(RichText.Literal($"<size=900%> {i}")).ToSerializableData());
    }

    /// <summary>
    /// The screen has to be open before the board is selected; the second that follows gives the
    /// requests time to be answered and the rows time to be filled.
    /// </summary>
    private static LeaderboardModel Open()
    {
        Assets.Load<UIScreen>("Screens/Leaderboard").Open();
        Assets.Load<ReactiveLeaderboardVariable>("Leaderboards/Selected").SetValue(Board);
        Seconds(1);
        return Scenes.Find<LeaderboardPlayerListDisplayer>()!.GetModel<LeaderboardModel>()!;
    }

    /// <summary>
    /// Throws unless exactly one row carries the name as it is displayed, so the board must be open
    /// and names must differ.
    /// </summary>
    private static CharacterSkin LookOf(string name) => Scenes.FindAll<CharacterSkinSetterFromLeaderboardEntryModel>()
        .Single(row => row.GetModel<ILeaderboardEntry>()?.Name == name).Get<CharacterSkinDataContainer>()!.Property.Value!;
}
