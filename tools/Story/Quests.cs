using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes the quests with their objectives, and what starts and completes them.</summary>
public sealed class Quests : IStoryKind
{
    private const string Progress = "Saves/Quests";

    public static string PathOf(string key) => "Quests/" + key.Replace('.', '/');

    public void Write(StoryBook book)
    {
        var quests = new OrderedDictionary<string, (ScriptRecord Record, JsonArray Objectives)>();
        var (lessons, prefecture) = (new CourseTable(book.Content, "lessons"), 2);
        foreach (var record in book.Script.Records)
            switch (record.Type)
            {
                case "quest":
                    quests.Add(record.Key, (record, []));
                    break;
                case "objective":
                    quests[record.Key.Split('.')[0]].Objectives.Add(WriteObjective(record, book));
                    break;
                case "lessons":
                    prefecture++;
                    foreach (var lesson in lessons.Rows.Values.Where(row => row["Prefecture"] == $"{prefecture}"))
                        quests[record.Key].Objectives.Add(WriteLessonObjective($"{record.Key}.{lesson["Key"]}", lesson["Key"], record, book));
                    break;
            }

        foreach (var (quest, objectives) in quests.Values)
            WriteQuest(quest, objectives, book);
        book.AddAsset("Quests", "QuestArrayDataHolder", new() { ["value"] = new JsonArray([.. quests.Keys.Select(key => "Story/" + PathOf(key))]) });
    }

    private static void WriteQuest(ScriptRecord quest, JsonArray objectives, StoryBook book)
    {
        var texts = quest.Texts.ToArray();
        var described = new JsonObject { ["key"] = quest.Key };
        if (quest.Values is ["optional"])
            described["isOptional"] = true;
        described["title"] = book.AddText(texts[0], "quest/" + quest.Key, quest);
        described["description"] = book.AddText(texts[1], $"quest/{quest.Key}/description", quest);
        described["objectives"] = objectives;
        var path = book.AddAsset(PathOf(quest.Key), "Quest", described);

        // A new game begins with the quests that its save file begins with.
        if (quest.One("starts") is not (null or ["new", ..]) and var start)
            Deeds.Add(start[0] == "after" ? ["quest", start[1]] : start, quest, new() { ["QuestStarter"] = new JsonObject { ["questSaveData"] = Progress, ["quest"] = path } }, book);
    }

    private static string WriteObjective(ScriptRecord objective, StoryBook book)
    {
        var (by, texts) = (objective.One("by") ?? throw objective.Error("Nothing completes the objective."), objective.Texts.ToArray());
        var described = new JsonObject { ["key"] = objective.Key, ["description"] = book.AddText(texts[0], "quest/" + objective.Key, objective) };
        if (objective.One("hidden") != null)
            described["hiddenObjective"] = true;
        if (texts.Length > 1)
            described["objectiveHint"] = book.AddText(texts[1], $"quest/{objective.Key}/hint", objective);

        var type = TypeOf(by[0]);
        if (by is ["words", var prefecture, var groups])
        {
            var (first, last) = (int.Parse(groups.Split('-')[0], CultureInfo.InvariantCulture), int.Parse(groups.Split('-')[1], CultureInfo.InvariantCulture));
            described["prefecture"] = int.Parse(prefecture, CultureInfo.InvariantCulture);
            described["groups"] = new JsonArray([.. Enumerable.Range(first, last - first + 1).Select(static group => JsonValue.Create(group))]);
            described["wordSavedData"] = "Saves/Words";

            // Words are known once their lessons are passed.
            by = ["lesson", .. Enumerable.Range(first, last - first + 1).Select(group => $"p{prefecture}g{group}")];
        }

        var isGift = by is ["gift", _, var person, ..] && !person.Contains('|');
        if (isGift)
            Gifts.Count(described, by[1..], objective, book);

        var path = book.AddAsset(PathOf(objective.Key), isGift ? "NPCGiftRelatedQuestObjective" : type, described);
        if (by is ["reach", var place] && place.Split('.') is [_, _])
            WriteArrival(place.Replace('.', '_'), objective, book);
        else
            Deeds.Add(by, objective, Completer(objective.Key), book);
        return path;
    }

    private static string TypeOf(string deed) => deed switch
    {
        "lesson" => "CompleteLessonObjective",
        "battle" => "BeatNpcObjective",
        "words" => "LearnWordsFromPrefectureObjective",
        _ => "QuestObjective",
    };

    private static string WriteLessonObjective(string key, string lesson, ScriptRecord record, StoryBook book)
    {
        Deeds.Add(["lesson", lesson], record, Completer(key), book);
        var description = new JsonObject { ["key"] = lesson, ["dictionary"] = "Text/LessonTitles" };
        return book.AddAsset(PathOf(key), "CompleteLessonObjective", new() { ["key"] = key, ["description"] = description });
    }

    public static JsonObject Completer(string key) => new()
    {
        ["ObjectiveCompleter"] = new JsonObject { ["questSave"] = Progress, ["quest"] = "Story/" + PathOf(key.Split('.')[0]), ["objective"] = "Story/" + PathOf(key) },
    };

    /// <summary>Whoever comes to a scene has reached it, but only once the objective before is done.</summary>
    private static void WriteArrival(string map, ScriptRecord objective, StoryBook book)
    {
        var arrival = Completer(objective.Key);
        arrival.Insert(0, "name", "Arrival");
        arrival.Insert(1, "active", false);
        arrival.Insert(2, "TriggerOnStart", new JsonObject());
        var before = book.Script.All("objective").TakeWhile(other => other != objective).Last();
        book.AddEvent(map, new()
        {
            ["name"] = objective.Key,
            ["ObjectSpawnerRelativeToObjectiveCompletion"] = new JsonObject
            {
                ["questData"] = Progress,
                ["objectToSpawn"] = "#Arrival",
                ["objectives"] = new JsonArray(new JsonObject { ["objective"] = "Story/" + PathOf(before.Key), ["showOnCompleted"] = true }),
            },
            ["children"] = new JsonArray(arrival),
        });
    }
}
