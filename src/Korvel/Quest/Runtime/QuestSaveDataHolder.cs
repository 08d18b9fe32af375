using SaveSystem;

namespace Quest;

/// <summary>
/// The player's progress in all quests, and the currently tracked quest and objective. All changes go through this holder; other
/// code subscribes to it.
/// </summary>
public sealed class QuestSaveDataHolder : JsonBasedSaveData<SerializableQuestSaveData>
{
    [Authored] private QuestArrayDataHolder _gameQuestList = null!;

    private readonly ReactiveList<CompletedQuestData> _completedQuests = [];
    private readonly ReactiveList<NotCompletedQuestData> _runningQuests = [];
    private readonly ReactiveValue<NotCompletedQuestData?> _currentQuest = new();
    private readonly ReactiveValue<QuestObjective?> _currentObjective = new();
    private readonly Subject<Quest> _onQuestStarted = new(), _onQuestCompleted = new();
    private readonly Subject<(Quest Quest, QuestObjective Objective)> _onObjectiveCompleted = new();

    /// <summary>In the order of completion.</summary>
    public ReadOnlyReactiveList<CompletedQuestData> CompletedQuests => _completedQuests;

    /// <summary>In the order in which they were started.</summary>
    public ReadOnlyReactiveList<NotCompletedQuestData> NotCompletedQuests => _runningQuests;

    public ReadOnlyReactiveValue<NotCompletedQuestData?> CurrentQuest => _currentQuest;

    public ReadOnlyReactiveValue<QuestObjective?> CurrentObjective => _currentObjective;

    public Observable<Quest> OnQuestStarted => _onQuestStarted;

    /// <summary>For the last objective of a quest, emits after <see cref="OnQuestCompleted"/>.</summary>
    public Observable<(Quest Quest, QuestObjective Objective)> OnObjectiveCompleted => _onObjectiveCompleted;

    public Observable<Quest> OnQuestCompleted => _onQuestCompleted;

    public void StartQuest(Quest quest, bool autoSwitchToQuest)
    {
        if (IsQuestCompleted(quest))
            return;

        if (!IsStarted(quest))
        {
            AddNotCompletedQuest(new NotCompletedQuestData(quest.Key));
            _onQuestStarted.OnNext(quest);
            Save();
        }

        if (autoSwitchToQuest)
            FollowQuest(quest);
    }

    /// <summary>Starts the quest if necessary, and completes it if this was its last objective.</summary>
    public void CompleteObjective(Quest quest, QuestObjective objective, bool autoSwitchToQuest)
    {
        if (IsObjectiveCompleted(objective, quest))
            return;

        if (!IsStarted(quest))
            StartQuest(quest, autoSwitchToQuest);
        // A subscriber to the quest's start may have completed the objective already.
        if (IsObjectiveCompleted(objective, quest) || GetNotCompletedQuest(quest) is not { } running)
            return;

        var progress = running.Clone();
        progress.CompleteObjective(objective.Key);
        if (progress.AreAllObjectivesCompleted(quest))
            MarkQuestAsCompleted(quest);
        else
            Replace(running, progress, autoSwitchToQuest);

        _onObjectiveCompleted.OnNext((quest, objective));
        Save();
    }

    /// <summary>Completes all objectives that are still open, one after the other.</summary>
    public void CompleteQuest(Quest quest, bool save)
    {
        if (IsQuestCompleted(quest))
            return;

        foreach (var objective in quest.GetObjectives())
            CompleteObjective(quest, objective, autoSwitchToQuest: false);
        if (save)
            Save();
    }

    /// <summary>Marks the quest as completed regardless of its open objectives, and tracks another one.</summary>
    public void MarkQuestAsCompleted(Quest quest)
    {
        if (IsQuestCompleted(quest))
            return;

        if (GetNotCompletedQuest(quest) is { } running)
            _runningQuests.Remove(running);
        AddCompletedQuest(new CompletedQuestData(quest.Key));
        _onQuestCompleted.OnNext(quest);
        SetCurrentQuestAuto();
    }

    public bool IsStarted(Quest quest) => GetNotCompletedQuest(quest) != null;

    public bool IsQuestCompleted(Quest quest) => IsQuestCompleted(quest.Key);

    public bool IsQuestCompleted(string questKey)
    {
        foreach (var completed in _completedQuests)
            if (completed.Key == questKey)
                return true;

        return false;
    }

    public bool IsObjectiveCompleted(QuestObjective objective, Quest quest) =>
        IsQuestCompleted(quest) || GetNotCompletedQuest(quest) is { } running && running.IsObjectiveCompleted(objective.Key);

    /// <summary>Checks the first quest that contains the objective; false if no quest does.</summary>
    public bool IsObjectiveCompleted(QuestObjective objective) =>
        Array.Find(_gameQuestList.Value, quest => quest.GetObjectives().Contains(objective)) is { } quest && IsObjectiveCompleted(objective, quest);

    public void FollowQuest(Quest quest) => FollowQuest(GetNotCompletedQuest(quest));

    public void FollowQuest(NotCompletedQuestData? quest)
    {
        _currentQuest.Value = quest;
        FollowObjective(GetCurrentObjectiveFromQuest(quest));
    }

    public void FollowObjective(QuestObjective? objective) => _currentObjective.Value = objective;

    /// <summary>Tracks the most recently started quest, preferring main quests.</summary>
    public void SetCurrentQuestAuto() => FollowQuest(_runningQuests.OrderBy(Rank).LastOrDefault());

    public Quest? GetCurrentQuest() => GetQuestData(_currentQuest.Value);

    public Quest? GetQuestData(QuestSaved? quest) => quest == null ? null : _gameQuestList.GetQuest(quest.Key);

    public NotCompletedQuestData? GetNotCompletedQuest(Quest quest)
    {
        foreach (var running in _runningQuests)
            if (running.Equals(quest))
                return running;

        return null;
    }

    public QuestObjective? GetCurrentObjectiveFromQuest(NotCompletedQuestData? quest) => GetCurrentObjectiveFromQuest(GetQuestData(quest));

    /// <summary>The next objective to do in the quest.</summary>
    public QuestObjective? GetCurrentObjectiveFromQuest(Quest? quest)
    {
        var areAllBeforeCompleted = true;
        foreach (var objective in quest?.GetObjectives() ?? [])
        {
            var isCompleted = IsObjectiveCompleted(objective, quest!);
            if (!isCompleted && !objective.IsHidden
                && (areAllBeforeCompleted || !objective.DependsOnPreviousObjectives)
                && (objective.DependantObjective is not { } other || IsObjectiveCompleted(other)))
                return objective;

            areAllBeforeCompleted &= isCompleted;
        }

        return null;
    }

    /// <summary>The latest first; null for a quest that no longer exists in the game.</summary>
    public List<Quest?> GetCompletedQuests() => [.. _completedQuests.Reverse<QuestSaved>().Select(GetQuestData)];

    /// <summary>The latest first; null for a quest that no longer exists in the game.</summary>
    public List<Quest?> GetCurrentQuests() => [.. _runningQuests.Reverse<QuestSaved>().Select(GetQuestData)];

    public int GetCompletedQuestsCount(bool includeMain, bool includeOptional) =>
        _completedQuests.Count(completed => GetQuestData(completed) is { } quest && (quest.IsOptional ? includeOptional : includeMain));

    public void AddCompletedQuest(CompletedQuestData quest) => _completedQuests.Add(quest);

    public void AddNotCompletedQuest(NotCompletedQuestData quest) => _runningQuests.Add(quest);

    protected override void ClearContent()
    {
        _completedQuests.Clear();
        _runningQuests.Clear();
        _currentQuest.Value = null;
    }

    protected override void Load(SerializableQuestSaveData data)
    {
        foreach (var key in data.C ?? [])
            AddCompletedQuest(new CompletedQuestData(key));
        foreach (var running in data.R ?? [])
            AddNotCompletedQuest(NotCompletedQuestData.FromSerializable(running));
        SetCurrentQuestAuto();
    }

    protected override SerializableQuestSaveData ToSerializableData() => new()
    {
        R = [.. _runningQuests.Select(static quest => quest.ToSerializable())],
        C = [.. _completedQuests.Select(static quest => quest.Key).Distinct()],
    };

    private int Rank(NotCompletedQuestData running) => GetQuestData(running) switch
    {
        null => -1,
        { IsOptional: true } => 0,
        _ => 1,
    };

    private void Replace(NotCompletedQuestData running, NotCompletedQuestData progress, bool autoSwitchToQuest)
    {
        _runningQuests[_runningQuests.IndexOf(running)] = progress;
        if (_currentQuest.Value == running)
            _currentQuest.Value = progress;
        if (autoSwitchToQuest)
            FollowQuest(progress);
        else
            FollowObjective(GetCurrentObjectiveFromQuest(progress));
    }
}
