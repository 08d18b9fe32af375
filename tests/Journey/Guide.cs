using NPCGift;
using Quest;
using SaveSystem;
using Tools.Story;

namespace Tests.JourneyTests;

/// <summary>Somewhere to go: a spot such as "talk/belt" on a map, and the nodes at which the dialogue there should end.</summary>
public sealed record Lead(string Map, string? Spot, string[] Ends);

/// <summary>Knows from the script who offers what, and which doors, lifts and rides are open at this point of the story.</summary>
public sealed class Guide(string content)
{
    private readonly StoryBook _book = new(content);

    public Script Script => _book.Script;

    public static bool IsDone(string objective) =>
        Assets.Load<QuestSaveDataHolder>("Saves/Quests").IsObjectiveCompleted(Assets.Load<QuestObjective>("Story/" + Quests.PathOf(objective)));

    public IEnumerable<ScriptRecord> ObjectivesOf(string quest) => Script.All("objective").Where(objective => objective.Key.Split('.')[0] == quest);

    /// <summary>Where a story event ("deed") such as "lesson p1g1" or "node twin.bus" can be triggered now.</summary>
    public IEnumerable<Lead> FindLeads(params string[] deed)
    {
        var sequences = Script.All("sequence").Where(sequence => sequence.One("then")?.Take(2).SequenceEqual(deed) == true || Script.FindNodesOf(sequence).Any(Does)).ToArray();
        string[] ends = [.. Script.All("node").Where(node => Does(node) || sequences.Any(sequence => HasAction(node, "sequence", sequence.Key))).Select(static node => node.Key)];
        var speakers = Script.All("talk").Concat(Script.All("thing")).Where(speaker => IsPresent(speaker) && FindFirstNodes(speaker).Any(node => CountSteps(node, ends) != null));
        return
        [
            .. speakers.Select(speaker => LeadTo(speaker, ends)),
            .. from sequence in sequences
               where IsPresent(sequence) && (sequence.One("enter") ?? sequence.One("when")) != null
               select new Lead(sequence.Map, sequence.One("enter") == null ? null : "mark/" + sequence.Spot, ends),
        ];

        bool Does(ScriptRecord node) => deed[0] == "node" ? deed.Skip(1).Contains(node.Key) : HasAction(node, deed);
    }

    public IEnumerable<Lead> FindPerson(string person) => Script.All("talk").Where(talk => talk.Key == person && IsPresent(talk)).Select(static talk => LeadTo(talk, []));

    /// <summary>The number of answers between a node and one of the ends; null if no answers lead there.</summary>
    public int? CountSteps(string node, string[] ends)
    {
        HashSet<string> reached = [node];
        for (var steps = 0; ; steps++)
        {
            if (reached.Overlaps(ends))
                return steps;

            var before = reached.Count;
            var nodes = reached.Where(key => Script.Has("node", key)).Select(key => Script.Find("node", key, null!));
            reached.UnionWith([.. nodes.SelectMany(static known => known.All("next").Select(static next => next[0]).Concat(known.All("answer").Select(static answer => answer[1])))]);
            if (reached.Count == before)
                return null;
        }
    }

    /// <summary>The shortest sequence of doors, lifts and rides from one map to another; null if there is none now.</summary>
    public List<Lead>? FindRoute(string from, string to)
    {
        var (routes, open) = (new Dictionary<string, List<Lead>> { [from] = [] }, new Queue<string>([from]));
        while (!routes.ContainsKey(to) && open.TryDequeue(out var map))
            foreach (var (exit, destination) in FindExits(map))
                if (routes.TryAdd(destination, [.. routes[map], exit]))
                    open.Enqueue(destination);
        return routes.GetValueOrDefault(to);
    }

    public string FirstMapOf(string place) => $"{place}_{Script.Find("place", place, null!).One("scenes")![0]}";

    private static Lead LeadTo(ScriptRecord speaker, string[] ends) => new(speaker.Map, $"{speaker.Type}/{speaker.Spot ?? speaker.Key}", ends);

    private static bool HasAction(ScriptRecord node, params string[] action) => node.All("do").Any(own => own.Take(2).SequenceEqual(action));

    /// <summary>Objectives and gifts both have to allow it; the last of each that holds decides.</summary>
    private static bool IsPresent(ScriptRecord record) => record.Lines.Where(static line => line.Word is "from" or "until").GroupBy(static line => line.Values.Length)
        .All(static changes => changes.LastOrDefault(static change => Holds(change.Values)) is { } last ? last.Word == "from" : changes.First().Word == "until");

    private static bool Holds(string[] condition) => condition switch
    {
        ["given", var item, var person] =>
            Assets.Load<NPCGiftSaveData>("Saves/Gifts").IsGiftGivenTo(Assets.Load<RPG2D.NPCData>("Story/People/" + person), Assets.Load<Inventory.ItemData>("Story/Items/" + item)),
        ["said", var node] => Assets.Load<JsonStringDictionarySavedData>("Saves/KeyValues").Contains(Conversations.NoteOf(node)),
        _ => IsDone(condition[0]),
    };

    /// <summary>The first node selected by the objectives; for other selectors, all of their nodes.</summary>
    private static IEnumerable<string> FindFirstNodes(ScriptRecord speaker) =>
        speaker.All("when").FirstOrDefault(static choice => choice[0] == "done" && IsDone(choice[1])) is { } chosen ? [chosen[^1]]
        : speaker.All("when").Where(static choice => choice[0] != "done").Concat(speaker.All("else")).Select(static choice => choice[^1]);

    private IEnumerable<(Lead Exit, string Destination)> FindExits(string map)
    {
        foreach (var door in _book.Spots.Of(map).Where(spot => spot.Kind == "door" && _book.FindScene(spot["to"]) != null))
            if (Ways.FindKey(door, _book) is not { } key || IsDone(key))
                yield return (new Lead(map, "door/" + door.Name, []), door["to"]);

        var lift = _book.Spots.Of(map).FirstOrDefault(static spot => spot.Kind == "lift");
        foreach (var speaker in Script.All("talk").Concat(Script.All("thing")).Where(speaker => speaker.Map == map && IsPresent(speaker)))
            foreach (var node in Script.FindNodesOf(speaker).Where(node => FindFirstNodes(speaker).Any(first => CountSteps(first, [node.Key]) != null)))
                foreach (var action in node.All("do").SelectMany(action => action[0] == "sequence" ? Script.Find("sequence", action[1], node).All("then") : [action]))
                    if (action is ["floor", var floor] && lift != null)
                        yield return (LeadTo(speaker, [node.Key]), lift["floor" + floor]);
                    else if (action is ["scene", var scene])
                        yield return (LeadTo(speaker, [node.Key]), Script.Has("cutscene", scene) ? FirstMapOf(Script.Find("cutscene", scene, node).Values[0]) : scene.Replace('.', '_'));
    }
}
