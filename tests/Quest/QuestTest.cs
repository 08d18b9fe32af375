using Quest;
using Tests.SaveSystemTests;

namespace Tests.QuestTests;

/// <summary>
/// A game with three quests. The lantern, a main one: ask, then buy, then a hidden step; the cat, also a main one: feed, which waits
/// for ask, and stroke, which waits for nothing; and the stone, an optional one with one step.
/// </summary>
public abstract class QuestTest : SaveTest
{
    protected QuestTest()
    {
        WriteQuest("lantern", "ask", "buy", "light: \"hiddenObjective\": true");
        WriteQuest("cat", "feed: \"dependsOnObjective\": \"ask\"", "stroke: \"dependsOnPreviousObjectives\": false");
        WriteQuest("stone: \"isOptional\": true", "lift");
        Write("Quests.json", """{ "type": "QuestArrayDataHolder", "value": ["lantern", "cat", "stone"] }""");
        Write("Progress.json", """{ "type": "QuestSaveDataHolder", "saveFileName": "quests", "isCrypted": false, "gameQuestList": "Quests" }""");
        Progress.Load(Slot);
        Directory.CreateDirectory(Slot);
        Progress.OnQuestStarted.Subscribe(static quest => Journal.Add($"start {quest.Key}"));
        Progress.OnObjectiveCompleted.Subscribe(static completed => Journal.Add($"did {completed.Objective}"));
        Progress.OnQuestCompleted.Subscribe(static quest => Journal.Add($"end {quest.Key}"));
        Progress.IsSaving.Where(static isSaving => isSaving).Subscribe(static _ => Journal.Add("save"));
    }

    protected static QuestSaveDataHolder Progress => Assets.Load<QuestSaveDataHolder>("Progress");

    /// <summary>The followed quest and what is to be done in it.</summary>
    protected static string Followed => $"{Progress.GetCurrentQuest()?.Key}: {Progress.CurrentObjective.Value}";

    protected static string File => System.IO.File.ReadAllText(FileInSlot("quests.data"));

    protected static global::Quest.Quest Quest(string key) => Assets.Load<global::Quest.Quest>(key);

    protected static void Start(string quest, bool follow = true) => Progress.StartQuest(Quest(quest), follow);

    protected static void Do(string quest, string objective, bool follow = true) =>
        Progress.CompleteObjective(Quest(quest), Quest(quest).GetObjective(objective)!, follow);

    protected static string TakeJournal()
    {
        var journal = string.Join(", ", Journal);
        Journal.Clear();
        return journal;
    }

    /// <summary>Writes a quest of objectives; more fields may follow the keys after a colon.</summary>
    private void WriteQuest(string quest, params string[] objectives)
    {
        foreach (var objective in objectives)
        {
            var (key, fields) = Split(objective);
            Write($"{key}.json", $$"""{ "type": "QuestObjective", {{fields}} "key": "{{key}}", "description": { "key": "Please {{key}}" } }""");
        }

        var (questKey, questFields) = Split(quest);
        Write($"{questKey}.json", $$"""
            {
              "type": "Quest", "key": "{{questKey}}", "title": { "key": "<color=red>The {{questKey}}</color>" }, "description": { "key": "About it." }, {{questFields}}
              "objectives": [{{string.Join(", ", objectives.Select(static objective => $"\"{Split(objective).Key}\""))}}]
            }
            """);
    }

    private static (string Key, string Fields) Split(string text) => text.Split(": ", 2) is [var key, var fields] ? (key, fields + ",") : (text, "");
}
