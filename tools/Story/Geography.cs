/*
 * Writes one asset for each prefecture and each place of the script, then the two lists that name
 * them all. Write goes through the prefectures first and then the places, handing each place the
 * lessons that the course table locates there. A place finds its prefecture by number, while
 * references between assets are "Story/" paths made with PathOf. What a place holds is turned into
 * fields by the Contents table, and kinds that the table lacks are reported as waiting.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes the locations with all that can be found there, and their prefectures.</summary>
public sealed class Geography : IStoryKind
{
    /// <summary>
    /// The height from which a pin's vertical position is subtracted: a pin at 12 from the top is
    /// written as 38 from the bottom.
    /// </summary>
    private const int CountrySide = 50;

    /// <summary>The script names the middle of a location's square, the game its upper left corner.</summary>
    private const double HalfSquare = 1.5;

    /// <summary>Fields of a location, by the kinds of things that it can hold.</summary>
    private static readonly Dictionary<string, (string Field, Func<string, string> PathOf)> Contents = new()
    {
        ["quest"] = ("quests", static key => Quests.PathOf(key)),
        ["feature"] = ("features", static key => Collection.PathOf("feature", key)),
        ["battle"] = ("battles", static key => "Battles/" + key),
        ["game"] = ("minigames", static key => Finds.PathOf("game", key)),
        ["hanko"] = ("hankos", static key => Finds.PathOf("hanko", key)),
        ["tutorial"] = ("tutorials", static key => "Tutorials/" + key),
        ["achievement"] = ("notOptionalAchievements", static key => Collection.PathOf("achievement", key)),
    };

    public void Write(StoryBook book)
    {
        // The lists collect the paths that AddAsset returns, in the script's order.
        var (lessons, locations, prefectures) = (new CourseTable(book.Content, "lessons"), new JsonArray(), new JsonArray());
        foreach (var prefecture in book.Script.All("prefecture"))
            prefectures.Add(WritePrefecture(prefecture, book));
        // Lessons are matched by the table's "Location" column, which must equal the place's key
        // exactly. Those for which FindLesson gives null are dropped.
        foreach (var place in book.Script.All("place"))
            locations.Add(WriteLocation(place, [.. lessons.Rows.Values.Where(lesson => lesson["Location"] == place.Key).Select(lesson => book.FindLesson(lesson["Key"])).OfType<string>()], book));
        // Without prefectures there are no locations either, since WriteLocation throws for a
        // place whose prefecture is missing. No empty lists are written then.
        if (prefectures.Count == 0)
            return;

        // Each prefecture already refers to this list as "Story/Locations", so the name must
        // change in both places.
        book.AddAsset("Locations", "LocationDataList", new() { ["value"] = locations });
        book.AddAsset("Prefectures", "PrefectureDataList", new() { ["value"] = prefectures });
    }

    /// <summary>
    /// Every type but "place" counts as a prefecture. The result lacks the "Story/" that references
    /// need and that AddAsset is not given.
    /// </summary>
    private static string PathOf(ScriptRecord record) => (record.Type == "place" ? "Locations/" : "Prefectures/") + record.Key;

    private static string WritePrefecture(ScriptRecord prefecture, StoryBook book)
    {
        var described = new JsonObject { ["index"] = int.Parse(prefecture.Values[0], CultureInfo.InvariantCulture), ["prefectureName"] = book.AddText(prefecture.Texts.First(), "prefecture/" + prefecture.Key, prefecture) };
        if (prefecture.One("main") is [var main])
        {
            described["mainLocation"] = "Story/" + PathOf(book.Script.Find("place", main, prefecture));
            described["mainLocationSpawnPoint"] = Ways.FirstPlace;
        }

        // A prefecture without a pin is left off the map list and marked as fake, in the else
        // branch.
        if (prefecture.One("pin") is [var x, var y])
        {
            // The script counts from the top of the map, the game from its bottom.
            described["minimapPosition"] = new JsonArray(int.Parse(x, CultureInfo.InvariantCulture), CountrySide - int.Parse(y, CultureInfo.InvariantCulture));
            described["mapHighlight"] = "country/mark_" + prefecture.Key;
            described["prefectureMap"] = "prefectures/" + prefecture.Key;
        }
        else
            (described["visibleInMapList"], described["isFakePrefecture"]) = (false, true);

        (described["wordSaveData"], described["gameLocations"], described["dictionary"]) = ("Saves/Words", "Story/Locations", "Text/Words");
        return book.AddAsset(PathOf(prefecture), "PrefectureData", described);
    }

    private static string WriteLocation(ScriptRecord place, string[] lessons, StoryBook book)
    {
        // The numbers are compared as text, so a place in "07" doesn't belong to prefecture "7".
        var prefecture = book.Script.All("prefecture").FirstOrDefault(prefecture => prefecture.Values[0] == place.Values[0])
            ?? throw place.Error($"There is no prefecture {place.Values[0]}.");
        var described = new JsonObject
        {
            ["key"] = place.Key,
            ["prefecture"] = "Story/" + PathOf(prefecture),
            ["name"] = book.AddText(place.Texts.First(), "place/" + place.Key, place),
            ["indexInPrefecture"] = int.Parse(place.Values[1], CultureInfo.InvariantCulture),
        };
        if (place.One("town") != null)
            described["isTown"] = true;

        // A scene is looked up as the place's key, an underscore and the word. Scenes that aren't
        // found are skipped, so if only the second of two exists, it becomes the main one.
        var scenes = (place.One("scenes") ?? []).Select(scene => book.FindScene($"{place.Key}_{scene}")).OfType<string>().ToArray();
        if (scenes.Length > 0)
            (described["scene"], described["defaultSpawnPoint"]) = (scenes[0], Ways.FirstPlace);
        // Only a place with a scene can be opened by an objective, and "start" means that nothing
        // has to open it. The dot between quest and objective becomes a folder: "arrival.meet"
        // gives "Story/Quests/arrival/meet".
        if (scenes.Length > 0 && place.One("opens") is [not "start" and var opens])
            described["openedBy"] = "Story/Quests/" + opens.Replace('.', '/');
        if (scenes.Length > 1)
            described["otherRelatedScenes"] = new JsonArray([.. scenes[1..]]);
        // A middle at 10 gives a corner at 8.5. A place without a position gets the size 0
        // instead.
        if (place.One("map") is [var x, var y])
            described["mapPosition"] = new JsonArray(int.Parse(x, CultureInfo.InvariantCulture) - HalfSquare, int.Parse(y, CultureInfo.InvariantCulture) - HalfSquare);
        else
            described["sizeOnMap"] = 0;

        if (lessons.Length > 0)
            described["lessons"] = new JsonArray([.. lessons]);
        // The first word chooses the field and the rest are keys. The field is assigned, not
        // extended, so all keys of one kind belong on one line.
        foreach (var held in place.All("holds"))
            if (Contents.TryGetValue(held[0], out var contents))
                described[contents.Field] = new JsonArray([.. held[1..].Select(key => "Story/" + contents.PathOf(book.Script.Find(held[0], key, place).Key))]);
            else
                book.Waiting.For("holds " + held[0], place);
        (described["wordSaveData"], described["dictionary"]) = ("Saves/Words", "Text/Words");
        return book.AddAsset(PathOf(place), "LocationData", described);
    }
}
