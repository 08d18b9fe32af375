/*
 * Console commands that start a quest, complete a quest or complete one objective. Each command
 * supplies the lookup by key, the keys to list and the change to apply. Lookups go through the
 * authored quest list and give null for an unknown key, while changes go through the save data
 * holder, so its subscribers react as they do in play.
 */
using DevConsole;

namespace Quest;

// Console commands for quests.

public abstract class QuestCommand<T> : CatalogCommand<T> where T : class
{
    [Authored] protected QuestArrayDataHolder _gameQuestList = null!;
    [Authored] protected QuestSaveDataHolder _savedQuest = null!;

    protected const string CurrentArg = "current";
}

public sealed class StartQuestCommand : QuestCommand<Quest>
{
    public override string Help => $"""
        Start the quest with the corresponding key.
        Ex: {CommandWord} key.
        To check the list of quests do: {CommandWord} {ListArg}
        To start all the quests of the game: {CommandWord} {AllArg}
        """;

    protected override IEnumerable<Quest> All => _gameQuestList.Value;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("quests", All.Select(static quest => quest.Key));

    protected override Quest? Find(string key) => _gameQuestList.GetQuest(key);

    /// <summary>
    /// A quest that is already running is not started again but becomes the tracked one, and a
    /// completed quest is left alone.
    /// </summary>
    protected override void Apply(Quest element, string[] args) => _savedQuest.StartQuest(element, autoSwitchToQuest: true);
}

public sealed class CompleteQuestCommand : QuestCommand<Quest>
{
    public override string Help => $"""
        Complete the quest with the corresponding key.
        Ex: {CommandWord} key.
        Can also complete the current quest: {CommandWord} {CurrentArg}
        To check the list of quests do: {CommandWord} {ListArg}
        To complete all the quests of the game: {CommandWord} {AllArg}
        """;

    protected override IEnumerable<Quest> All => _gameQuestList.Value;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("quests", All.Select(static quest => quest.Key));

    /// <summary>
    /// The word "current" is replaced by the key of the tracked quest. With no quest tracked, it is
    /// looked up as an ordinary key.
    /// </summary>
    protected override Quest? Find(string key) =>
        _gameQuestList.GetQuest(key == CurrentArg ? _savedQuest.CurrentQuest.Value?.Key ?? key : key);

    /// <summary>
    /// Also works on a quest that has not been started, because completing its first objective
    /// starts it.
    /// </summary>
    protected override void Apply(Quest element, string[] args) => _savedQuest.CompleteQuest(element, save: true);
}

public sealed class CompleteObjectiveCommand : QuestCommand<QuestAndObjective>
{
    public override string Help => $"""
        Complete the objective with the corresponding key.
        Ex: {CommandWord} key.
        Can also complete the current objective: {CommandWord} {CurrentArg}
        To check the list of objectives do: {CommandWord} {ListArg}
        """;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("objectives", _gameQuestList.Value.SelectMany(static quest => quest.GetObjectives()).Select(static objective => objective.Key));

    /// <summary>
    /// The result carries the quest as well, because the holder needs both to complete an
    /// objective. If two quests contain the same key, the one earlier in the list is taken.
    /// </summary>
    protected override QuestAndObjective? Find(string key)
    {
        if (key == CurrentArg)
            key = _savedQuest.CurrentObjective.Value?.Key ?? key;
        foreach (var quest in _gameQuestList.Value)
            if (quest.GetObjective(key) is { } objective)
                return new QuestAndObjective(quest, objective);

        return null;
    }

    /// <summary>
    /// If this was the quest's last objective, the holder picks another running quest to track;
    /// otherwise this quest becomes the tracked one.
    /// </summary>
    protected override void Apply(QuestAndObjective element, string[] args) =>
        _savedQuest.CompleteObjective(element.Quest, element.Objective, autoSwitchToQuest: true);
}
