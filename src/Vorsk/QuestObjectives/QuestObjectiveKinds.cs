using Quest;
using TextTools;

// Objectives that end with a sign of what is to be done.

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
