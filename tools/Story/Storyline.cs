namespace Tools.Story;

/// <summary>Puts the quests into the order in which they are played, in whichever files they stand.</summary>
public static class Storyline
{
    /// <summary>Each quest followed by its objectives, main quests first. A record "lessons" becomes one objective for each of its lessons.</summary>
    public static IEnumerable<ScriptRecord> Arrange(IReadOnlyList<ScriptRecord> written, CourseTable lessons)
    {
        var quests = written.Where(static record => record.Type == "quest").DistinctBy(static quest => quest.Key).ToDictionary(static quest => quest.Key);
        var tasks = written.Where(static record => record.Type is "objective" or "lessons").ToLookup(static task => task.Key.Split('.')[0]);
        foreach (var task in tasks.Where(task => !quests.ContainsKey(task.Key)))
            throw task.First().Error($"There is no quest \"{task.Key}\"{Spelling.Suggest(task.Key, quests.Keys)}");

        return quests.Values
            .OrderBy(quest => quest.Values is ["main"] ? CountQuestsBefore(quest) : int.MaxValue)
            .SelectMany(quest => tasks[quest.Key].SelectMany(task => task.Type == "lessons" ? ListLessons(task, written, lessons) : [task]).Prepend(quest));

        int CountQuestsBefore(ScriptRecord quest)
        {
            var count = 0;
            for (var later = quest; later.One("starts") is ["after", var before] && quests.TryGetValue(before, out later);)
                if (++count > quests.Count)
                    throw quest.Error("The quest starts after itself.");
            return count;
        }
    }

    /// <summary>The lessons that the record names by their keys or places; without any, all of the prefecture that is named like the quest.</summary>
    private static IEnumerable<ScriptRecord> ListLessons(ScriptRecord task, IReadOnlyList<ScriptRecord> written, CourseTable lessons)
    {
        var prefecture = written.FirstOrDefault(record => record.Type == "prefecture" && record.Key == task.Key)?.Values.FirstOrDefault();
        if (task.Values.Length == 0 && prefecture == null)
            throw task.Error($"No prefecture is called \"{task.Key}\", so the places or lessons must be named.");

        foreach (var (key, lesson) in lessons.Rows)
            if (task.Values.Length == 0 ? lesson["Prefecture"] == prefecture : task.Values.Contains(key) || task.Values.Contains(lesson["Location"]))
            {
                var objective = new ScriptRecord(task.File, task.Line, "objective", $"{task.Key}.{key}", []);
                objective.Lines.AddRange([new(task.Line, "by", ["lesson", key]), new(task.Line, "titled", [key]), .. task.Lines]);
                yield return objective;
            }
    }
}
