using Tools;

namespace Quest;

/// <summary>Holds the quest shown by the views on its object and its children.</summary>
public sealed class QuestDataContainer : ReactivePropertyDataContainer<Quest?>;

/// <summary>Holds the objective shown by the views on its object and its children.</summary>
public sealed class QuestObjectiveDataContainer : ReactivePropertyDataContainer<QuestObjective?>;
