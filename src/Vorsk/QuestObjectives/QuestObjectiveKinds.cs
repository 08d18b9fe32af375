using Quest;
using TextTools;

// Objectives whose descriptions end with a sign of what is to be done, or with how much of it is done.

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
