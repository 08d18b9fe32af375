/*
 * Plays from the title up to Takamatsu, opens the map with a key and travels by pressing its
 * squares, once per input device. OpenMapInTakamatsu must run first, since the squares and labels
 * are looked up in the open scenes; arrival is judged by the scene tag in the saved data, not by
 * what is drawn. The waits let scene changes and openings finish before the next press.
 */
using FeatureUnlock;
using SceneTools;
using Tests.GameFlowTests;

namespace Tests.WorldMapTests;

public sealed class TravellingByMap : TitleTest
{
    private static string Scene => Assets.Load<SceneTagSaveData>("Travel/CurrentScene").SceneTag;

    private static string Texts => string.Join(" | ", Scenes.FindAll<Label>().Select(static label => label.Text));

    private static LocationData Location(string key) => Assets.Load<LocationData>("Story/Locations/" + key);

    /// <summary>
    /// Single throws unless exactly one pin has the key; pins without a location are passed over.
    /// </summary>
    private static Button Square(string key) => Scenes.FindAll<LocationDataContainer>().Single(pin => pin.Value?.Key == key).Get<Button>()!;

    private static void OpenMapInTakamatsu(params string[] discovered)
    {
        StartGame();
        ClickOn("New game");
        Seconds(4);
        // Of the two commands only the later one may move the player, so the map and the places
        // are unlocked before the arrival in Takamatsu.
        Assets.Load<UnlockUntilCommand>("Commands/UnlockUntil").Process(["noodleHouse", "-noTeleport"]);
        Assets.Load<FeaturesSavedDataHolder>("Saves/Features").UnlockFeature(Assets.Load<FeatureData>("Story/Features/map"), save: true);
        foreach (var key in discovered)
            Assets.Load<LocationSaveDataHolder>("Saves/Locations").Unlock(key, save: true);
        Assets.Load<UnlockUntilCommand>("Commands/UnlockUntil").Process(["takamatsu"]);
        Seconds(25);
        Stack.CloseAll();
        Seconds(2);
        // A step ends the tutorial on walking.
        Tap(Key.Left);
        Seconds(2);
        Tap(Key.M);
        Seconds(1);
    }

    private static void Press(Hands hands, Selectable button)
    {
        hands.Press((Button)button);
        Seconds(0.5);
    }

    [Theory]
    [InlineData("mouse")]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    public void A_discovered_place_is_reached_after_a_confirmation_and_a_locked_one_explains_itself(string device)
    {
        OpenMapInTakamatsu("ritsurin");
        var hands = HandsWith(device);
        Assert.Equal("PrefectureMap", OpenScreens);
        Assert.Null(Scenes.Find<TravelToLocationButton>());

        Press(hands, Square("ritsurin"));
        Assert.Contains("0 / 3 <sprite name=\"Star\">", Texts, StringComparison.Ordinal);
        SavePicture("map of a prefecture");
        // With keyboard and gamepad the focus must have moved from the square to Travel, ready for
        // the next press.
        if (device != "mouse")
            Assert.Same(Widget("Travel").Object, Focus.Selected);
        Press(hands, Widget("Travel"));
        Assert.Same(Widget("Let's go"), Focus.Highlighted);
        Press(hands, Widget("Let's go"));
        Seconds(6);
        Assert.Equal((Location("ritsurin").GetMainScene()!.Tag, ""), (Scene, OpenScreens));

        Tap(Key.M);
        Seconds(1);
        // This place was not discovered, so it shows its reason and offers no travel button.
        Press(hands, Square("oliveIsland"));
        Assert.Contains("No boat goes there yet.", Texts, StringComparison.Ordinal);
        SavePicture("a lock of the map");
        Assert.Null(Scenes.Find<TravelToLocationButton>());
    }

    [Theory]
    [InlineData("mouse")]
    [InlineData("keyboard")]
    public void A_prefecture_whose_main_place_is_unknown_is_entered_at_its_first_discovered_one(string device)
    {
        // Bizen is unlocked before Kurashiki, yet the arrival is in Kurashiki: the order of
        // unlocking does not decide which is first.
        OpenMapInTakamatsu("bizen", "kurashiki");
        var hands = HandsWith(device);
        Press(hands, Widget("WholeCountry"));
        Assert.Equal("CountryMap", OpenScreens);
        Assert.Contains("3 - <sprite name=\"lock\">", Texts, StringComparison.Ordinal);

        Press(hands, Widget("2 - Okayama"));
        SavePicture("map of the country");
        Press(hands, Widget("Travel"));
        Press(hands, Widget("Let's go"));
        Seconds(6);

        Assert.Equal(Location("kurashiki").GetMainScene()!.Tag, Scene);
    }
}
