/*
 * Translates the sequence records of the script into templates that hold a list of timed actions,
 * and into events that start them. Write skips sequences whose map doesn't exist, then has
 * Describe turn the lines into actions and DescribeBegin make the trigger for "when" or "enter". A
 * sequence without such a trigger has to be named by a "do" or "then" line somewhere in the
 * script, or it is refused. In the actions, "@" precedes the names of objects in the scene, and
 * "#" those of objects within the template itself.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>
/// Makes the story's action sequences. Each is a template that starts when it is copied into its scene, and finds its actors there by name.
/// </summary>
public sealed class Sequences : IStoryKind
{
    /// <summary>
    /// Keeps "0.5" the same number on every machine, whatever its regional settings.
    /// </summary>
    private static readonly CultureInfo Numbers = CultureInfo.InvariantCulture;

    /// <summary>The component that plays the sequence when triggered; null while its location has no map.</summary>
    public static JsonObject? Start(string key, StoryBook book, ScriptRecord record)
    {
        // A name that no sequence has throws an error that points to the calling record, while a
        // known sequence without a map quietly gives null, which callers have to handle.
        var sequence = book.Script.Find("sequence", key, record);
        return HasMap(sequence, book) ? new() { ["PrefabInstantier"] = new JsonObject { ["prefab"] = "Story/" + PathOf(sequence.Key) } } : null;
    }

    public void Write(StoryBook book)
    {
        foreach (var sequence in book.Script.All("sequence").Where(sequence => HasMap(sequence, book)))
        {
            book.AddTemplate(PathOf(sequence.Key), Describe(sequence, book));
            // With "enter" the event is placed at the sequence's spot, the third part of
            // LOCATION.SCENE.SPOT, so that part is required then. With "when" it needs no spot.
            // "from" and "until" limit the trigger made here, so they are refused where there is
            // none.
            if (DescribeBegin(sequence, book) is { } begin)
                book.AddEvent(sequence.Map, begin, sequence.One("enter") == null ? null : sequence.Spot ?? throw sequence.Error("The player can only enter a spot."));
            else if (sequence.One("from") != null || sequence.One("until") != null || !IsStartedByOthers(sequence, book))
                throw sequence.Error("Nothing starts the sequence: it needs \"when\" or \"enter\", or \"do sequence\" and no \"from\" or \"until\".");
        }
    }

    /// <summary>Writes a text or a row of pictures as a speech bubble, and returns its content path.</summary>
    public static string AddBubble(ScriptLine line, string kind, int number, ScriptRecord record, StoryBook book)
    {
        // The number sets a record's bubbles apart, in the asset path as well as in the text key,
        // so a caller must not use one twice for the same record.
        var path = $"Bubbles/{record.Key}/{number}";
        return line.Text != null
            ? book.AddAsset(path, "GameTextBasedBubbleDialogue", new() { ["gameText"] = book.AddText(line.Text, $"{kind}/{record.Key}/{number}", record) })
            : book.AddAsset(path, "ImagesBubbleDialogue", new() { ["images"] = new JsonArray([.. line.Values.Select(image => new JsonObject { ["sprite"] = image })]) });
    }

    /// <summary>
    /// Looks through the records of all types, because a dialogue node's "do" can start a sequence
    /// as well as another sequence's "then".
    /// </summary>
    private static bool IsStartedByOthers(ScriptRecord sequence, StoryBook book) =>
        book.Script.Records.SelectMany(static record => record.All("do").Concat(record.All("then"))).Any(action => action is ["sequence", var key] && key == sequence.Key);

    /// <summary>
    /// The trigger that starts the sequence in its scene, once for each visit. Sequences that follow a dialogue are started by that.
    /// </summary>
    private static JsonObject? DescribeBegin(ScriptRecord sequence, StoryBook book)
    {
        // If the game was quit during a sequence that leaves its scene, the sequence plays again.
        var leaves = sequence.One("then") is ["scene", _];
        // Allows either "enter" alone or exactly one "when" of a known kind. Both together, two
        // "when" lines or an unknown condition end in the error. With neither, the result is null
        // and Write checks for another starter.
        var trigger = (sequence.One("enter"), sequence.All("when").ToArray()) switch
        {
            (null, []) => null,
            (_, []) => new JsonObject { ["TriggerOnWalkerWithTagEnter2D"] = new JsonObject { ["tag"] = "Player" } },
            (null, [["won", var battle]]) => Battles.NoticeVictory(battle, leaves, book, sequence),
            (null, [["done", var objective]]) => new JsonObject
            {
                ["TriggerAfterObjectiveCompletion"] = new JsonObject
                {
                    ["questSavedData"] = "Saves/Quests",
                    ["quest"] = "Story/" + Quests.PathOf(objective.Split('.')[0]),
                    ["objective"] = "Story/" + Quests.PathOf(objective),
                    ["triggerOnStartIfCompleted"] = leaves,
                },
            },
            _ => throw sequence.Error("A sequence has only one \"when\" or \"enter\"."),
        };
        if (trigger == null)
            return null;

        // The sequence is copied below the trigger's parent, so that it plays on when the trigger is switched off.
        trigger.GetAt(0).Value!["triggerableIsInParent"] = true;
        // Must come after the line above, which reaches the trigger component as the first
        // property. With the name inserted first, GetAt(0) would return a string instead. The name
        // is also what "#Begin" refers to below.
        trigger.Insert(0, "name", "Begin");
        // Can't be null here, because Write has already left out sequences without a map.
        var begin = Start(sequence.Key, book, sequence)!;
        begin.Insert(0, "name", "sequence." + sequence.Key);
        begin["ObjectDisabler"] = new JsonObject { ["gameObject"] = "#Begin", ["delayFrame"] = true };
        // With limits on the story's progress, the trigger starts inactive and a spawner on its
        // parent decides when to show it. The spawner can't sit on the trigger itself, which is
        // switched off.
        if (Places.ShowBetweenObjectives("#Begin", sequence) is { } between)
        {
            trigger.Insert(1, "active", false);
            begin["ObjectSpawnerRelativeToObjectiveCompletion"] = between;
        }

        begin["children"] = new JsonArray(trigger);
        return begin;
    }

    private static string PathOf(string sequence) => "Sequences/" + sequence;

    /// <summary>Some later places have words, but no map yet.</summary>
    private static bool HasMap(ScriptRecord sequence, StoryBook book) => book.Spots.HasMap(sequence.Map);

    private static JsonObject Describe(ScriptRecord sequence, StoryBook book)
    {
        // Until a "camera" line names another target, particles rise from the player.
        var (actions, children, scenery) = (new JsonArray(), new JsonArray(), "@Player");
        foreach (var line in sequence.Lines)
        {
            // These lines say when the sequence starts and what follows it, so they are no steps.
            // DescribeBegin and the end of this method deal with them.
            if (line.Word is "when" or "enter" or "then" or "from" or "until")
                continue;

            if (line.Text != null || line.Word == "images")
            {
                // A text or row of images fills the step directly before it, which must be a
                // bubble that is still empty. A second text for the same bubble, or one after
                // "bubble" and "wait", is therefore an error.
                var bubble = actions.LastOrDefault() is { } last && IsEmptyBubble(last) ? last : throw sequence.Error("This belongs to no bubble.", line.Number);
                // The bubble is numbered by its position among the actions, so one that is the
                // third action gets number 3. Adding a step before it changes its asset path and
                // text key.
                bubble["dialogue"] = AddBubble(line, "sequence", actions.Count, sequence, book);
                continue;
            }

            // "with" only wraps another step: "with face mia left" is read as "face" with the
            // values "mia" and "left", and the step is marked to run in parallel below.
            var (word, values) = line.Word == "with" ? (line.Values[0], line.Values[1..]) : (line.Word, line.Values);
            if (word == "camera")
                scenery = "@" + NameOf(values[0], sequence, book);
            if (word == "particles")
            {
                // The particles rise from the last target of the camera.
                children.Add(new JsonObject
                {
                    ["name"] = values[0],
                    ["ParticleSystem"] = new JsonObject { ["effect"] = $"Effects/{char.ToUpperInvariant(values[0][0])}{values[0][1..]}" },
                    ["ParticleSystemStarter"] = new JsonObject(),
                });
                // Comes before the step that plays the particles, so that they are in place by
                // then. After "with", only the playing step is marked as parallel, not this one.
                // The child keeps the name as written, while the effect's path has a capital:
                // "leaves" uses "Effects/Leaves".
                actions.Add(Step("TeleportAction", ("object", "#" + values[0]), ("destination", scenery)));
            }

            var step = DescribeStep(word, values, sequence, book) ?? throw sequence.Error($"\"{word}\" is no step.", line.Number);
            if (line.Word == "with")
                step["runInParallel"] = true;
            actions.Add(step);
        }

        // Can only be checked after the last line, since a bubble is filled by a line that follows
        // it.
        if (actions.Any(static step => IsEmptyBubble(step!)))
            throw sequence.Error("A bubble needs a text or images.");

        var described = new JsonObject
        {
            ["AudioSource"] = new JsonObject(),
            ["ActionSequenceStarter"] = new JsonObject
            {
                ["tag"] = sequence.Key,
                ["hideUI"] = true,
                ["allowSkip"] = !MovesStory(sequence, book.Script),
                ["onStart"] = true,
                ["actions"] = actions,
            },
        };
        if (sequence.One("then") is { } action && Deeds.Act(action, sequence, book) is { } effect)
        {
            // The tag has to equal the one given to the ActionSequenceStarter above, as it ties
            // this trigger to the end of this sequence.
            var end = new JsonObject { ["name"] = "Then", ["TriggerAfterActionSequence"] = new JsonObject { ["actionSequenceTag"] = sequence.Key } };
            // The values already belong to the effect object, and a JSON node can't have two
            // parents, so each is cloned before it goes into the new one.
            foreach (var (type, values) in effect)
                end[type] = values?.DeepClone();
            children.Add(end);
        }

        if (children.Count > 0)
            described["children"] = children;
        return described;
    }

    /// <summary>Skipping leaves out the end of a sequence and its dialogues, so it would lose what these trigger or complete.</summary>
    private static bool MovesStory(ScriptRecord sequence, Script script) => sequence.One("then") != null || script.FindNodesOf(sequence).Any(node =>
        node.All("do").Any() || script.Records.SelectMany(static record => record.All("by").Concat(record.All("starts"))).Any(deed => deed is ["node", .. var keys] && keys.Contains(node.Key)));

    private static bool IsEmptyBubble(JsonNode step) => (string?)step["type"] == "ShowSpeechBubbleAction" && step["dialogue"] == null;

    private static JsonObject? DescribeStep(string word, string[] values, ScriptRecord sequence, StoryBook book)
    {
        var who = values.Length > 0 ? "@" + NameOf(values[0], sequence, book) : "";
        var target = values.Length > 1 ? "@" + NameOf(values[1], sequence, book) : "";
        // The order matters for "music" and "bubble": their special cases, "back" and "player",
        // must stand before the general ones. An unknown word gives null, which Describe reports
        // with its line number.
        return word switch
        {
            "wait" => Step("WaitAction", ("waitSec", Number(values[0]))),
            "fade" => Step("ScreenFadeAction", ("fadeIn", values[0] == "in")),
            "particles" => Step("ParticlePlayAction", ("particleStarter", "#" + values[0])),
            "sound" => Step("PlaySoundAction", ("source", "#"), ("sound", book.AddSound(values[0]))),
            "music" when values[0] == "back" => Step("ResumeBackgroundMusicAction"),
            "music" => Step("PlayMusicAction", ("music", "Music/" + values[0])),
            "camera" => Step("SetCameraTargetAction", ("cameraFollower", "@Camera"), ("target", who), ("transitionDurationSec", Number(values[1]))),
            "goto" => Step("WalkToTransformAction", ("walkManager", who), ("transform", target), ("delta", BesidePeople(values[1], book)), ("disableWakerCollider", true)),
            "put" => Step("TeleportAction", ("object", who), ("destination", target)),
            "face" => Step("SetDirectionAction", ("directionData", who), ("direction", values[1])),
            "turn" => Step("SetDirectionTowardsAction", ("directionData", who), ("target", target)),
            "follow" => Step("StartFollowAction", ("follower", who), ("target", target)),
            "unfollow" => Step("StopFollowAction", ("follower", who)),
            "spin" => Step("StartSpinAction", ("direction", who)),
            "unspin" => Step("StopSpinAction", ("direction", who)),
            "bubble" when values[0] == "player" => throw sequence.Error("The player has no speech bubbles."),
            "bubble" => Step("ShowSpeechBubbleAction", ("speaker", who)),
            "say" => Step("StartNPCDialogueAction", ("dialogue", Conversations.ReferTo(values[1], book, sequence)), ("npc", People.ReferTo(values[0], book, sequence))),
            "enable" or "disable" => Step("ObjectEnableAction", ("object", who), ("enable", word == "enable")),
            _ => null,
        };
    }

    private static JsonObject Step(string type, params ReadOnlySpan<(string Name, JsonNode? Value)> values)
    {
        // A null value is left out instead of being written as null. "goto" relies on this:
        // walking to a person gives a "delta" of 1.1 and 0, and walking to a mark gives none.
        var step = new JsonObject { ["type"] = type };
        foreach (var (name, value) in values)
            if (value != null)
                step[name] = value;
        return step;
    }

    private static double Number(string text) => double.Parse(text, Numbers);

    /// <summary>The object name for a key of the script: the player, a character, a mark of the map, or another of its spots.</summary>
    private static string NameOf(string key, ScriptRecord sequence, StoryBook book) =>
        key == "player" ? "Player"
        : IsSomebody(key, book) ? key
        : Array.Exists(book.Spots.Of(sequence.Map), spot => spot.Kind == "mark" && spot.Name == key && !spot.Properties.ContainsKey("figure")) ? "mark/" + key
        : key;

    /// <summary>
    /// The player counts as somebody without needing a "person" record, so walking to the player
    /// keeps a distance too. NameOf tests for the player first, because the object's name has a
    /// capital.
    /// </summary>
    private static bool IsSomebody(string key, StoryBook book) => key == "player" || book.Script.Has("person", key);

    /// <summary>An offset for walking to a character, so that the two don't overlap.</summary>
    private static JsonArray? BesidePeople(string target, StoryBook book) => IsSomebody(target, book) ? new JsonArray(1.1, 0) : null;
}
