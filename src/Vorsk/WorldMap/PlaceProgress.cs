/*
 * Adds up progress over an array of locations and formats it for the progress views. The factory
 * methods flatten one kind of goal out of the locations, compare it with the saved data and choose
 * the sprite, and ToString turns the result into text.
 */
using Quest;
using TextTools;

/// <summary>The done and total counts of one kind of goal in some locations.</summary>
public readonly record struct PlaceProgress(int Done, int Total, string Sprite)
{
    /// <summary>
    /// The total assumes this many stars for a battle: two battles with 3 and 1 stars give 4 / 6.
    /// </summary>
    private const int StarsOfABattle = 3;

    public static PlaceProgress OfBattles(LocationData[] locations, BattleSavedDataHolder saved)
    {
        var battles = locations.SelectMany(static location => location.Battles).ToArray();
        return new(battles.Sum(battle => saved.GetStars(battle.Key)), StarsOfABattle * battles.Length, "Star");
    }

    public static PlaceProgress OfLessons(LocationData[] locations, LessonsSavedDataHolder saved)
    {
        var lessons = locations.SelectMany(static location => location.Lessons).ToArray();
        return new(lessons.Count(saved.IsLessonFinished), lessons.Length, "Word_Page");
    }

    public static PlaceProgress OfQuests(LocationData[] locations, QuestSaveDataHolder saved, bool optional)
    {
        // The flag must match exactly, so a quest counts either as optional or as main, not as
        // both.
        var quests = locations.SelectMany(static location => location.Quests).Where(quest => quest.IsOptional == optional).ToArray();
        return new(quests.Count(saved.IsQuestCompleted), quests.Length, optional ? "optional_quest" : "main_quest");
    }

    public override string ToString()
    {
        var text = $"{Done} / {Total} {SpriteUtils.GetSprite(Sprite)}";
        // Equal counts get the finished style, which includes 0 / 0.
        return Done == Total ? text.Color(ColorConstants.CorrectColor).Bold() : text;
    }
}
