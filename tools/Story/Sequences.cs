using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>
/// Makes the scenes of the story that play by themselves. Each is a template that begins as soon as it is copied into its place,
/// and finds there who takes part.
/// </summary>
public sealed class Sequences : IStoryKind
{
    private static readonly CultureInfo Numbers = CultureInfo.InvariantCulture;

    /// <summary>What plays the sequence when it is triggered; nothing while its place has no map.</summary>
    public static JsonObject? Start(string key, StoryBook book, ScriptRecord record)
    {
        var sequence = book.Script.Find("sequence", key, record);
        return HasMap(sequence, book) ? new() { ["PrefabInstantier"] = new JsonObject { ["prefab"] = "Story/" + PathOf(sequence.Key) } } : null;
    }

    public void Write(StoryBook book)
    {
        var begins = new SortedDictionary<string, JsonArray>(StringComparer.Ordinal);
        foreach (var sequence in book.Script.All("sequence").Where(sequence => HasMap(sequence, book)))
        {
            book.AddTemplate(PathOf(sequence.Key), Describe(sequence, book));
            if (DescribeBegin(sequence, book) is not { } begin)
                continue;

            var path = $"Places/{MapOf(sequence)}/{(sequence.One("enter") == null ? "sequences" : "mark/" + sequence.Values[0].Split('.')[2])}";
            if (!begins.TryGetValue(path, out var there))
                begins[path] = there = [];
            there.Add(begin);
        }

        foreach (var (path, there) in begins)
            book.AddTemplate(path, new() { ["children"] = there });
    }

    /// <summary>What waits in the scene for the moment of the sequence. Those that follow a dialogue are begun by it.</summary>
    private static JsonObject? DescribeBegin(ScriptRecord sequence, StoryBook book)
    {
        // Whoever left the game during a scene that leads on sees it again.
        var (begin, leadsOn) = (new JsonObject { ["name"] = sequence.Key }, sequence.One("then") != null);
        if (sequence.One("enter") != null)
        {
            begin["BoxCollider"] = new JsonObject { ["isTrigger"] = true, ["size"] = new JsonArray(3, 3) };
            begin["TriggerOnWalkerWithTagEnter2D"] = new JsonObject { ["tag"] = "Player" };
        }
        else if (sequence.One("when") is ["done", var objective])
            begin["TriggerAfterObjectiveCompletion"] = new JsonObject
            {
                ["questSavedData"] = "Saves/Quests",
                ["quest"] = "Story/" + Quests.PathOf(objective.Split('.')[0]),
                ["objective"] = "Story/" + Quests.PathOf(book.Script.Find("objective", objective, sequence).Key),
                ["triggerOnStartIfCompleted"] = leadsOn,
            };
        else if (sequence.One("when") is ["won", var battle])
            foreach (var (type, values) in Battles.NoticeVictory(battle, leadsOn, book, sequence))
                begin[type] = values?.DeepClone();
        else
            return null;

        foreach (var (type, values) in Start(sequence.Key, book, sequence)!)
            begin[type] = values?.DeepClone();
        return begin;
    }

    private static string PathOf(string sequence) => "Sequences/" + sequence;

    /// <summary>Some later places have words, but no map yet.</summary>
    private static bool HasMap(ScriptRecord sequence, StoryBook book) => File.Exists(MapFile(sequence, book));

    private static string MapFile(ScriptRecord sequence, StoryBook book) => Path.Combine(book.Content, "Maps", MapOf(sequence) + ".tmx");

    private static string MapOf(ScriptRecord sequence) => string.Join('_', sequence.Values[0].Split('.')[..2]);

    private static JsonObject Describe(ScriptRecord sequence, StoryBook book)
    {
        var (actions, children, scenery) = (new JsonArray(), new JsonArray(), "@Player");
        foreach (var line in sequence.Lines)
        {
            if (line.Word is "when" or "enter" or "then")
                continue;

            if (line.Text != null || line.Word == "images")
            {
                ((JsonObject)actions[^1]!)["dialogue"] = DescribeBubble(line, actions.Count, sequence, book);
                continue;
            }

            var (word, values) = line.Word == "with" ? (line.Values[0], line.Values[1..]) : (line.Word, line.Values);
            if (word == "camera")
                scenery = "@" + NameOf(values[0], sequence, book);
            if (word == "particles")
            {
                // They rise from what is being looked at.
                children.Add(new JsonObject
                {
                    ["name"] = values[0],
                    ["ParticleSystem"] = new JsonObject { ["effect"] = $"Effects/{char.ToUpperInvariant(values[0][0])}{values[0][1..]}" },
                    ["ParticleSystemStarter"] = new JsonObject(),
                });
                actions.Add(Step("TeleportAction", ("object", "#" + values[0]), ("destination", scenery)));
            }

            var step = DescribeStep(word, values, sequence, book) ?? throw sequence.Error($"\"{word}\" is no step.", line.Number);
            if (line.Word == "with")
                step["runInParallel"] = true;
            actions.Add(step);
        }

        var described = new JsonObject
        {
            ["AudioSource"] = new JsonObject(),
            ["ActionSequenceStarter"] = new JsonObject
            {
                ["tag"] = sequence.Key,
                ["hideUI"] = true,
                ["allowSkip"] = sequence.One("then") == null,
                ["onStart"] = true,
                ["actions"] = actions,
            },
        };
        if (sequence.One("then") is { } action && Deeds.Act(action, sequence, book) is { } effect)
        {
            var end = new JsonObject { ["name"] = "Then", ["TriggerAfterActionSequence"] = new JsonObject { ["actionSequenceTag"] = sequence.Key } };
            foreach (var (type, values) in effect)
                end[type] = values?.DeepClone();
            children.Add(end);
        }

        if (children.Count > 0)
            described["children"] = children;
        return described;
    }

    private static JsonObject? DescribeStep(string word, string[] values, ScriptRecord sequence, StoryBook book)
    {
        var who = values.Length > 0 ? "@" + NameOf(values[0], sequence, book) : "";
        var target = values.Length > 1 ? "@" + NameOf(values[1], sequence, book) : "";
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
            "face" => Step("SetDirectionAction", ("directionData", who), ("direction", values[1])),
            "turn" => Step("SetDirectionTowardsAction", ("directionData", who), ("target", target)),
            "follow" => Step("StartFollowAction", ("follower", who), ("target", target)),
            "unfollow" => Step("StopFollowAction", ("follower", who)),
            "spin" => Step("StartSpinAction", ("direction", who)),
            "unspin" => Step("StopSpinAction", ("direction", who)),
            "bubble" => Step("ShowSpeechBubbleAction", ("speaker", who)),
            "say" => Step("StartNPCDialogueAction", ("dialogue", Conversations.ReferTo(values[1], book, sequence)), ("npc", People.ReferTo(values[0], book, sequence))),
            "enable" or "disable" => Step("ObjectEnableAction", ("object", who), ("enable", word == "enable")),
            _ => null,
        };
    }

    private static JsonObject Step(string type, params ReadOnlySpan<(string Name, JsonNode? Value)> values)
    {
        var step = new JsonObject { ["type"] = type };
        foreach (var (name, value) in values)
            if (value != null)
                step[name] = value;
        return step;
    }

    private static double Number(string text) => double.Parse(text, Numbers);

    /// <summary>Who or what the script means: the player, somebody, a mark of the map, or another of its spots.</summary>
    private static string NameOf(string key, ScriptRecord sequence, StoryBook book) =>
        key == "player" ? "Player"
        : IsSomebody(key, book) ? key
        : File.ReadAllText(MapFile(sequence, book)).Contains($"name=\"{key}\" type=\"mark\"") ? "mark/" + key
        : key;

    private static bool IsSomebody(string key, StoryBook book) => key == "player" || book.Script.Has("person", key);

    /// <summary>Nobody walks into somebody else.</summary>
    private static JsonArray? BesidePeople(string target, StoryBook book) => IsSomebody(target, book) ? new JsonArray(1.1, 0) : null;

    private static string DescribeBubble(ScriptLine line, int step, ScriptRecord sequence, StoryBook book)
    {
        var path = $"Bubbles/{sequence.Key}/{step}";
        return line.Text != null
            ? book.AddAsset(path, "GameTextBasedBubbleDialogue", new() { ["gameText"] = book.AddText(line.Text, $"sequence/{sequence.Key}/{step}", sequence) })
            : book.AddAsset(path, "ImagesBubbleDialogue", new() { ["images"] = new JsonArray([.. line.Values.Select(image => new JsonObject { ["sprite"] = image })]) });
    }
}
