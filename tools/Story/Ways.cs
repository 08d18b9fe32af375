/*
 * Turns the spots that maps mark as "door" or "lift" into templates below "Places", which the
 * story book collects. A door is checked first, then built as a closed half with a notice, an open
 * half that leads on, or a switch between both that follows an objective. A lift gathers its
 * floors from the dialogue nodes of its map. The helpers return fresh JSON for the caller to
 * extend, while assets they need on the way, such as arrivals, sounds and floors, are added to the
 * book as a side effect.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>
/// Makes the doors and lifts that the maps mark. A door to another location is unlocked with that location; until then, or if its
/// destination doesn't exist, it shows a notice.
/// </summary>
public sealed class Ways : IStoryKind
{
    /// <summary>The default spawn point of every scene.</summary>
    public const string FirstPlace = "Travel/FirstPlace";

    /// <summary>The components that take the player to a scene or a cut-scene; null if it doesn't exist.</summary>
    public static JsonObject? GoTo(string destination, StoryBook book, ScriptRecord record)
    {
        // Anything that is no cut-scene counts as a scene, whose file has an underscore for the
        // dot: "nara.2" is looked up as "Travel/nara_2".
        if (!book.Script.Has("cutscene", destination))
            return book.FindScene(destination.Replace('.', '_')) is { } scene ? Teleporter(scene, "1", "loadingScreen", book) : null;

        if (Openings.Find(destination, book, record) is not { } cutScene)
            return null;

        // A cut-scene gets no spawn point, so the teleporter leaves that property out.
        var effect = Teleporter(cutScene, null, "fading", book);
        // If an objective is fulfilled by seeing this cut-scene, the same trigger completes it.
        // The completer is cloned because a JSON node can have only one parent, and it stands
        // before the teleporter.
        if (book.Script.All("objective").FirstOrDefault(objective => objective.One("by") is ["cutscene", var seen] && seen == destination) is { } done)
            effect.Insert(0, "ObjectiveCompleter", Quests.Completer(done.Key)["ObjectiveCompleter"]!.DeepClone());
        return effect;
    }

    /// <summary>The components that show a notice of the script.</summary>
    public static JsonObject? Tell(string notice, StoryBook book, ScriptRecord record)
    {
        // Asking first turns a missing notice into null, which lets a caller build a trigger
        // without an effect.
        if (!book.Script.Has("notice", notice))
            return null;

        var told = book.Script.Find("notice", notice, record);
        // Text keys count from 1 in the order of the script, such as "notice/closed/1".
        return new()
        {
            ["TextInfoDialogueStarter"] = new JsonObject { ["texts"] = new JsonArray([.. told.Texts.Select((text, i) => book.AddText(text, $"notice/{notice}/{i + 1}", told))]) },
        };
    }

    public void Write(StoryBook book)
    {
        foreach (var door in book.Spots.All("door"))
            WriteDoor(door, book);
        foreach (var lift in book.Spots.All("lift"))
            WriteLift(lift, book);
    }

    /// <summary>
    /// Three outcomes are possible: without a scene behind it the door is only closed, without a
    /// key it is only open, and otherwise it holds both halves and a switcher.
    /// </summary>
    private static void WriteDoor(MapSpot door, StoryBook book)
    {
        var (to, way) = (door["to"], new JsonArray());
        var destination = book.FindScene(to);
        var behind = MapSpot.LocationOf(to);
        // This has to come before the parts are built, because they rely on the place, cut-scene
        // and names it verifies.
        Check(door, book);
        // The door's own notice wins. Otherwise an existing scene gives "closed", and a missing
        // one gives the notice named like the location, or "unbuilt" if the script has none.
        var notice = door.Properties.GetValueOrDefault("notice") ?? (destination != null ? "closed" : book.Script.Has("notice", behind) ? behind : "unbuilt");
        var closed = Describe("Closed", door, Tell(notice, book, book.Script.All("place").First()), book);
        // A door whose destination is its own map moves the player within the scene and needs no
        // teleporter between scenes.
        var open = destination == null ? null : to == door.Map ? DescribeShortCut(door) : Describe("Open", door, Lead(door, destination, book), book);
        // The switcher finds its halves by "#Closed" and "#Open", so these must match the names
        // given to the two children.
        if (open == null)
            way.Add(closed);
        else if (FindKey(door, book) is not { } key)
            way.Add(open);
        else
            way.Add(new JsonObject
            {
                ["ObjectSwitcherAccordingToObjectiveCompletion"] = new JsonObject
                {
                    ["questSavedData"] = "Saves/Quests",
                    ["objective"] = "Story/" + Quests.PathOf(key),
                    ["notCompletedObject"] = "#Closed",
                    ["completedObject"] = "#Open",
                },
                ["children"] = new JsonArray(closed, open),
            });
        book.AddTemplate($"Places/{door.Map}/door/{door.Name}", new() { ["children"] = way });
    }

    /// <summary>A door to another place of its own map. The scene moves "Arrival" to the door's spawn point.</summary>
    private static JsonObject DescribeShortCut(MapSpot door) => new()
    {
        ["name"] = "Open",
        ["use"] = "World/ShortCut",
        ["DirectionalObjectTeleporterOnTriggerEnter2D"] = new JsonObject { ["direction"] = door["facing"] },
    };

    /// <summary>
    /// Stops at the first mistake. The place is looked up first because the later checks use it.
    /// </summary>
    private static void Check(MapSpot door, StoryBook book)
    {
        var (to, places) = (door["to"], book.Script.All("place").ToArray());
        if (Array.Find(places, place => place.Key == MapSpot.LocationOf(to)) is not { } place)
            throw door.Error($"There is no place \"{MapSpot.LocationOf(to)}\"{Spelling.Suggest(MapSpot.LocationOf(to), places.Select(static other => other.Key))}");
        // Scene names are only compared once the first scene of the place exists, so doors to
        // places still to be built pass. With scenes 1 and 2, "nara" allows "nara_1" and "nara_2",
        // and "nara_3" is refused.
        if (place.One("scenes")?.Select(scene => $"{place.Key}_{scene}").ToArray() is { } scenes && book.FindScene(scenes[0]) != null && !scenes.Contains(to))
            throw door.Error($"There is no scene \"{to}\"{Spelling.Suggest(to, scenes)}");
        // Spawns can only be compared for maps that the spots know.
        if (book.Spots.HasMap(to) && !book.Spots.Has(to, "spawn", door["spawn"]))
            throw door.Error($"{to} has no spawn {door["spawn"]}.");
        // A door with a cut-scene leads to the cut-scene and ignores its own scene and spawn, so
        // these must agree with where the cut-scene ends: spawn 1 of the first scene.
        if (FindCrossing(door, book) is { } crossing && (crossing.Values[0] != place.Key || to != $"{place.Key}_{place.One("scenes")![0]}" || door["spawn"] != "1"))
            throw door.Error($"The cut-scene \"{crossing.Key}\" leads to spawn 1 of the first scene of \"{crossing.Values[0]}\".");
        // FindKey drops names that are no objectives, so a misspelled one would go unnoticed
        // without this check.
        if (door.Properties.TryGetValue("from", out var from) && !book.Script.Has("objective", from))
            throw door.Error($"There is no objective \"{from}\"{Spelling.Suggest(from, book.Script.All("objective").Select(static objective => objective.Key))}");
        if (door.Properties.TryGetValue("notice", out var notice) && !book.Script.Has("notice", notice))
            throw door.Error($"There is no notice \"{notice}\"{Spelling.Suggest(notice, book.Script.All("notice").Select(static other => other.Key))}");
    }

    /// <summary>The cut-scene that tells of the way behind a door; null without one.</summary>
    private static ScriptRecord? FindCrossing(MapSpot door, StoryBook book)
    {
        // Null means only that the door names no cut-scene; a name that the script lacks is an
        // error.
        if (!door.Properties.TryGetValue("by", out var crossing))
            return null;

        var cutScenes = book.Script.All("cutscene").ToArray();
        return Array.Find(cutScenes, cutScene => cutScene.Key == crossing)
            ?? throw door.Error($"There is no cut-scene \"{crossing}\"{Spelling.Suggest(crossing, cutScenes.Select(static other => other.Key))}");
    }

    private static JsonObject Describe(string name, MapSpot door, JsonObject? effect, StoryBook book)
    {
        var described = new JsonObject
        {
            ["name"] = name,
            ["use"] = "World/Door",
            ["TriggerOnWalkerWithTagEnter2D"] = new JsonObject { ["directionConstrain"] = door["facing"] },
        };
        // The values still belong to the effect, and a node with a parent can't be added to
        // another, hence the clones. Without an effect, only the trigger remains.
        foreach (var (type, values) in effect ?? [])
            described[type] = values?.DeepClone();
        // Only the open half plays the door's sound.
        if (name == "Open" && door.Properties.TryGetValue("sound", out var sound))
            described["GameSoundPlayer"] = PlaySound(sound, book);
        return described;
    }

    /// <summary>The objective that opens a door: the one that opens the location behind it, or a later one that the map names.</summary>
    public static string? FindKey(MapSpot door, StoryBook book)
    {
        var behind = MapSpot.LocationOf(door["to"]);
        // Within one location the place's own objective doesn't count, so only "from" can lock
        // such a door.
        var opens = behind == MapSpot.LocationOf(door.Map) ? null : book.Script.All("place").FirstOrDefault(place => place.Key == behind)?.One("opens")?[0];
        var order = book.Script.All("objective").Select(static objective => objective.Key).ToList();
        string?[] keys = [opens, door.Properties.GetValueOrDefault("from")];
        // The key that stands later among the script's objectives wins: if "opens" is at index 2
        // and "from" at index 5, the door waits for "from". With neither, the result is null and
        // the door is open from the start.
        return keys.Where(key => key != null && order.Contains(key)).MaxBy(key => order.IndexOf(key!));
    }

    /// <summary>The floors of a house are scenes of their own. A dialogue in the lift's scene chooses one.</summary>
    private static void WriteLift(MapSpot lift, StoryBook book)
    {
        var (floors, landings) = (new JsonArray(), new JsonArray());
        // Each "do floor" in a node of this map gives one floor and one landing. "do floor 3"
        // takes its scene from the lift's property "floor3", and all landings share the lift's one
        // spawn.
        foreach (var choice in book.Script.All("node").Where(node => book.Script.FindMapsOf(node).Contains(lift.Map)))
            foreach (var floor in choice.All("do").Where(static action => action[0] == "floor").Select(static action => action[1]))
            {
                var described = new JsonObject { ["floor"] = int.Parse(floor, CultureInfo.InvariantCulture), ["dialogueTrigger"] = Conversations.ReferTo(choice.Key, book, choice) };
                var scene = book.FindScene(lift["floor" + floor]) ?? throw lift.Error($"There is no scene \"{lift["floor" + floor]}\".");
                landings.Add(new JsonObject { ["floor"] = described["floor"]!.DeepClone(), ["scene"] = scene, ["spawnPoint"] = int.Parse(lift["spawn"], CultureInfo.InvariantCulture) });
                if (lift.Name == "lift")
                    described["floorReachedSound"] = "Sounds/lift_floor";
                floors.Add(book.AddAsset("Floors/" + choice.Key.Replace('.', '/'), "FloorData", described));
            }

        // This also guarantees the first landing, which the exit below takes as its destination.
        if (floors.Count == 0)
            throw lift.Error("No dialogue of this scene has \"do floor\".");

        var switcher = new JsonObject { ["floors"] = book.AddAsset("Floors/" + lift.Map, "FloorDataList", new() { ["value"] = floors }) };
        // A spot named "lift" needs the notice "floor" in the script, of which only the first text
        // is used; other names count as stairs and get neither this nor the sound.
        if (lift.Name == "lift")
            switcher["nothingHappenedText"] = Tell("floor", book, book.Script.All("place").First())!["TextInfoDialogueStarter"]!["texts"]![0]!.DeepClone();
        // "Here" holds the floor that this scene is on. The exit starts with the first landing's
        // scene, cloned because the landing keeps its own, and carries the whole list for the
        // overrider.
        book.AddTemplate($"Places/{lift.Map}/lift/{lift.Name}", new()
        {
            ["use"] = lift.Name == "lift" ? "World/Floors/Lift" : "World/Floors/Stairs",
            ["FloorSwitcher"] = switcher,
            ["parts"] = new JsonObject
            {
                ["Here"] = new JsonObject { ["IntReactiveVariableSetter"] = new JsonObject { ["value"] = int.Parse(lift["floor"], CultureInfo.InvariantCulture) } },
                ["Exit"] = new JsonObject
                {
                    ["SceneTeleporter"] = new JsonObject { ["destinationScene"] = landings[0]!["scene"]!.DeepClone() },
                    ["TeleporterDestinationOverriderAccordingToCurrentFloor"] = new JsonObject { ["destinations"] = landings },
                },
            },
        });
    }

    /// <summary>
    /// Writes the exit of the last scene: it leads to the prefecture of the latest completed main quest, or else to the door's own
    /// destination. The last quest ends in the scene itself, so its prefecture counts from the objective that the door names.
    /// </summary>
    private static string WriteWayBack(MapSpot door, StoryBook book)
    {
        // The first value of a place is its prefecture.
        var own = book.Script.All("place").First(place => place.Key == MapSpot.LocationOf(door["to"])).Values[0];
        // Runs from the last prefecture back to the door's own, which is left out: with A, B, C, D
        // and a door to B, it gives D, then C. Each leads to the first scene of its last place
        // with scenes, and is skipped if that scene or a quest of its name is missing.
        var later = (
            from prefecture in book.Script.All("prefecture").Reverse().TakeWhile(prefecture => prefecture.Values[0] != own)
            let last = book.Script.All("place").LastOrDefault(place => place.Values[0] == prefecture.Values[0] && place.One("scenes") != null)
            let scene = last == null ? null : book.FindScene($"{last.Key}_{last.One("scenes")![0]}")
            where scene != null && book.Script.Has("quest", prefecture.Key)
            select new JsonObject { ["quest"] = "Story/" + Quests.PathOf(prefecture.Key), ["scene"] = scene, ["spawn"] = FirstPlace }).ToArray();
        // Only the latest entry gets the objective, so at least one must have been found. The
        // array above matters here, because the object changed must be the one written.
        later[0].Insert(1, "objective", "Story/" + Quests.PathOf(door["back"]));
        return book.AddAsset("WayBack", "QuestAndSceneData", new()
        {
            ["value"] = new JsonArray(later),
            ["default"] = new JsonObject { ["scene"] = book.FindScene(door["to"]), ["spawn"] = Arrival(door["spawn"], book) },
        });
    }

    /// <summary>Between scenes of one location, a short fade replaces the loading screen.</summary>
    private static JsonObject Lead(MapSpot door, string destination, StoryBook book)
    {
        // The cut-scene replaces the whole way, so neither the transitions nor "back" below apply
        // to such a door.
        if (FindCrossing(door, book) is { } crossing)
            return GoTo(crossing.Key, book, crossing)!;

        var way = Teleporter(destination, door["spawn"], "fading", book);
        if (MapSpot.LocationOf(door["to"]) == MapSpot.LocationOf(door.Map))
            (way["SceneTeleporter"]!["transitionIn"], way["SceneTeleporter"]!["transitionOut"]) = (false, false);
        if (door.Properties.ContainsKey("back"))
            way["GoBackToLastLevelFromFinalSceneSetter"] = new JsonObject { ["questAndScenes"] = WriteWayBack(door, book), ["questSavedData"] = "Saves/Quests" };
        return way;
    }

    private static JsonObject PlaySound(string sound, StoryBook book) => new() { ["clip"] = book.AddSound(sound) };

    /// <summary>
    /// Each call makes a new object, so callers can add components or change properties without
    /// touching another door.
    /// </summary>
    private static JsonObject Teleporter(string destination, string? spawn, string covering, StoryBook book)
    {
        var teleporter = new JsonObject
        {
            ["destinationScene"] = destination,
            ["spawnPoint"] = "Travel/SpawnPoint",
            ["saveData"] = "Travel/CurrentScene",
            ["loadingType"] = covering,
        };
        if (spawn != null)
            teleporter["destinationSpawnPoint"] = Arrival(spawn, book);
        return new() { ["SceneTeleporter"] = teleporter };
    }

    /// <summary>
    /// Spawn 1 shares the default asset. Others get one asset per number, so all doors to spawn 3
    /// refer to "Story/Arrivals/3", and writing it again gives the same content.
    /// </summary>
    private static string Arrival(string spawn, StoryBook book) =>
        spawn == "1" ? FirstPlace : book.AddAsset("Arrivals/" + spawn, "SpawnPoint", new() { ["spawnPoint"] = int.Parse(spawn, CultureInfo.InvariantCulture) });
}
