namespace Quest;

/// <summary>What a save slot knows of one quest.</summary>
public abstract class QuestSaved(string key)
{
    public string Key { get; } = key;

    public bool Equals(Quest quest) => Key == quest.Key;
}

public sealed class CompletedQuestData(string key) : QuestSaved(key);

/// <summary>A quest on its way. What is in the store never changes: progress puts a changed copy in its place.</summary>
public sealed class NotCompletedQuestData(string key) : QuestSaved(key)
{
    private readonly List<string> _completedObjectiveKeys = [];

    public static NotCompletedQuestData FromSerializable(SerializableRunningQuestData record)
    {
        var quest = new NotCompletedQuestData(record.K);
        quest._completedObjectiveKeys.AddRange(record.O ?? []);
        return quest;
    }

    public SerializableRunningQuestData ToSerializable() => new() { K = Key, O = [.. _completedObjectiveKeys] };

    public NotCompletedQuestData Clone() => FromSerializable(ToSerializable());

    public void CompleteObjective(string key)
    {
        if (!IsObjectiveCompleted(key))
            _completedObjectiveKeys.Add(key);
    }

    public bool IsObjectiveCompleted(string key) => _completedObjectiveKeys.Contains(key);

    public bool AreAllObjectivesCompleted(Quest quest) =>
        Array.TrueForAll(quest.GetObjectives(), objective => IsObjectiveCompleted(objective.Key));
}

/// <summary>Running and completed quests, each in the order in which they became so.</summary>
public sealed class SerializableQuestSaveData
{
    [Authored] public SerializableRunningQuestData[]? R;
    public string[]? C;
}

public sealed class SerializableRunningQuestData
{
    [Authored] public string K = "";
    /// <summary>The completed objectives.</summary>
    public string[]? O;
}
