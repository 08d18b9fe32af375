/*
 * Unlocks an achievement from the developer console. The base class gets the keys to list, the
 * lookup and the action from here, and the unlock goes through the save data holder, so it is
 * announced and saved like one earned in play.
 */
using DevConsole;

namespace Achievements;

public sealed class UnlockAchievementCommand : CatalogCommand<AchievementData>
{
    [Authored] private AchievementSaveDataHolder _savedData = null!;
    [Authored] private AchievementDataList _achievements = null!;

    public override string Help => $"""
        Complete the achievement with the corresponding key.
        Ex: {CommandWord} key.
        To check the list of objectives do: {CommandWord} {ListArg}
        """;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("achievements", _achievements.Value.Select(static achievement => achievement.Key));

    protected override AchievementData? Find(string key) => _achievements.Get(key);

    /// <summary>
    /// A progress achievement is unlocked whatever its count, since CanBeUnlocked is not consulted.
    /// </summary>
    protected override void Apply(AchievementData element, string[] args) => _savedData.Unlock(element.Key, save: true);
}
