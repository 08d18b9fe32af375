/*
 * Checks the game's own location data against its scenes, words, quests and saved progress. The
 * small properties at the top load the shared lists and one location by key, and the tests change
 * the loaded save data and then ask the locations again. The last test goes further and walks the
 * player into a door before and after the quest objective that opens it.
 */
using Quest;
using RPG2D;
using SceneTools;
using Tools2D;

namespace Tests.GeographyTests;

/// <summary>The real places of the game, which depend on one another.</summary>
public sealed class PlacesOfTheJourney : GameTest
{
    private static LocationDataList Locations => Assets.Load<LocationDataList>("Story/Locations");

    private static LocationSaveDataHolder Found => Assets.Load<LocationSaveDataHolder>("Saves/Locations");

    private static LocationData Get(string key) => Assets.Load<LocationData>("Story/Locations/" + key);

    [Fact]
    public void Places_are_known_by_their_scenes_and_in_the_order_of_the_journey()
    {
        Assert.Same(Get("takamatsu"), Locations.GetLocationFromSceneTag("takamatsu_arcade"));
        // A scene tag that belongs to no location gives null and does not throw.
        Assert.Null(Locations.GetLocationFromSceneTag("landing"));
        Assert.Equal(["plane", "airport", "takamatsu", "noodleHouse", "ritsurin"], Locations.GetOrderedLocation().Take(5).Select(static place => place.Key));
        // The index has a part in hundreds and a part below: okayamaStation gets 100 * 2 + 1 =
        // 201, and so comes after noodleHouse with 103.
        Assert.Equal((103, 100 * 2 + 1), (Get("noodleHouse").GetIndexOrderInGame(), Get("okayamaStation").GetIndexOrderInGame()));
        // The corner is (16.5, 22.5) and the size 3 by 3, which puts the centre at (18, 24).
        Assert.Equal(new Area(new Vector2(18 - 1.5f, 32 - 8 - 1.5f), new Vector2(3)), Get("takamatsu").GetMapIndicatorPixelRect());
        Assert.Equal(7, Get("takamatsu").Prefecture.Locations!.Length);
    }

    [Fact]
    public void Names_grow_with_the_words_that_the_player_knows()
    {
        var (town, kagawa, words) = (Get("takamatsu"), Get("takamatsu").Prefecture, Assets.Load<WordsSavedDataHolder>("Saves/Words"));
        Assert.Equal(("Takamatsu", "1 - Kagawa"), (town.GetLocationName(allowSuffix: true), kagawa.GetPrefectureNameText(withIndex: true, withoutStyle: true)));
        words.UnlockWord(DictionaryEntryKeys.City, save: false);
        words.UnlockWord(DictionaryEntryKeys.Prefecture, save: false);
        Assert.Contains("市", town.GetLocationName(allowSuffix: true));
        // The suffix stays away on request even though the word for it is known by now.
        Assert.Equal("Takamatsu", town.GetLocationName(allowSuffix: false));
        Assert.StartsWith("1 - Kagawa<link", kagawa.GetPrefectureNameText(withIndex: true, withoutStyle: true));
        // A prefecture outside the numbering shows its bare name, although the index is asked for
        // and the word is unlocked.
        Assert.Equal("Sky", Get("plane").Prefecture.GetPrefectureNameText(withIndex: true, withoutStyle: true));
    }

    [Fact]
    public void Whoever_comes_to_a_place_has_discovered_it()
    {
        var discovered = new List<string>();
        // Subscribed before the first tag changes, or the discovery would be missed.
        Found.OnLocationDiscovered.Subscribe(discovered.Add);
        var here = Assets.Load<SceneTagSaveData>("Travel/CurrentScene");
        here.UpdateSceneTag("noodleHouse_shop", save: false);
        Scenes.OpenOnTopNow("Scenes/noodleHouse_shop");
        Frames(2);
        here.UpdateSceneTag("noodleHouse_kitchen", save: false);
        here.UpdateSceneTag("landing", save: false);
        // Three tags lead to one discovery: the kitchen belongs to the location already found with
        // the shop, and "landing" belongs to none. That last tag also leaves the current location
        // as it was.
        Assert.Equal(["noodleHouse"], discovered);
        Assert.Same(Get("noodleHouse"), Assets.Load<LocationDataReactiveDataHolder>("Travel/CurrentLocation").Value);

        var kagawa = Get("noodleHouse").Prefecture;
        Assert.Same(Get("noodleHouse"), kagawa.GetDefaultLocation(Found));
        // With only noodleHouse found, it is the default of its prefecture. Once takamatsu is
        // found too, that one takes over.
        Found.Unlock("takamatsu", save: false);
        Assert.Same(Get("takamatsu"), kagawa.GetDefaultLocation(Found));
        Assert.False(Found.IsPrefectureFound(Get("okayamaStation").Prefecture));
    }

    [Fact]
    public void A_door_opens_with_the_place_behind_it()
    {
        Scenes.Load("Scenes/noodleHouse_street");
        Seconds(1);
        WalkIntoGarden();
        Assert.Equal("Scenes/noodleHouse_street", Scenes.Active.Path);
        Assert.NotNull(Assets.Load<Dialogue.ReactiveDialogueNodeDataHolder>("Dialogue/CurrentNode").Value);

        // Ends the conversation that the closed door began, before the player walks up to it
        // again.
        Dialogue.DialogueManager.Instance.CancelDialogue();
        Seconds(1);
        var quest = Assets.Load<Quest.Quest>("Story/Quests/noodleDebt");
        Assets.Load<QuestSaveDataHolder>("Saves/Quests").CompleteObjective(quest, quest.GetObjective("noodleDebt.learnDots")!, autoSwitchToQuest: false);
        WalkIntoGarden();
        Assert.Equal("Scenes/ritsurin_day", Scenes.Active.Path);
    }

    /// <summary>
    /// Puts the player 1.5 units left of the door and walks right into it. The four seconds cover
    /// the walk and a change of scene, so callers can read the active scene directly afterwards.
    /// Player and door are looked up on each call.
    /// </summary>
    private static void WalkIntoGarden()
    {
        var player = Scenes.Find<Interactor>()!;
        var door = Scenes.Find<SceneMap>()!.Map.Find("garden")!;
        player.Transform.Position = door.Position - new Vector2(1.5f, 0);
        player.Get<WalkManager>()!.WalkTo(Direction2D.Right, 1);
        Seconds(4);
    }
}
