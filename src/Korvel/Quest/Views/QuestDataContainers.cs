using Tools;

namespace Quest;

/// <summary>The quest that the views at and below its object show.</summary>
public sealed class QuestDataContainer : ReactivePropertyDataContainer<Quest?>;

/// <summary>The objective that the views at and below its object show.</summary>
public sealed class QuestObjectiveDataContainer : ReactivePropertyDataContainer<QuestObjective?>;
