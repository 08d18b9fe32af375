using Quest;
using TextTools;

// Objectives whose descriptions end with an icon for the task, or with a progress count.

/// <summary>Win a battle against somebody.</summary>
public sealed class BeatNpcObjective : QuestObjective
{
    protected override string GetDescriptionSuffix() => "".AppendSprite("Star");
}

/// <summary>Pass a lesson.</summary>
public sealed class CompleteLessonObjective : QuestObjective
{
    protected override string GetDescriptionSuffix() => "".AppendSprite("Word_Page");
}

/// <summary>Discover all words of some groups of a prefecture.</summary>
public sealed class LearnWordsFromPrefectureObjective : QuestObjectiveByStep
{
    [Authored] private int _prefecture;
    [Authored] private int[] _groups = [];
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    protected override (int Current, int Total) GetCurrentProgress() => _wordSavedData.GetWordDiscoveringProgress(_prefecture, _groups);
}
