namespace Quest;

/// <summary>The saved state of one quest.</summary>
public abstract class QuestSaved(string key)
{
    public string Key { get; } = key;

    public bool Equals(Quest quest) => Key == quest.Key;
}

public sealed class CompletedQuestData(string key) : QuestSaved(key);

/// <summary>A running quest. Stored instances are never modified: progress replaces them with a changed copy.</summary>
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

/// <summary>Running quests in the order of their start, and completed ones in the order of completion.</summary>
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
