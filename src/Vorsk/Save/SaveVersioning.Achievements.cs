/*
 * Gives a slot the medals that its saved records already prove. UnlockEarlierAchievements reads
 * the records, pairs each medal key with a condition, and passes the keys whose condition holds to
 * UnlockAchievements, which writes only when a key is new. UnlockFiveSecretsAchievement does the
 * same for a single medal and runs for a wider range of versions. Both only read the quests,
 * secrets and other progress they judge by, and change nothing but the achievement record.
 */
using Achievements;
using Minigames;
using SaveSystem;
using Secrets;

// Awards the medals that slots from before medals existed have already earned.
public sealed partial class SaveVersioning
{
    [Authored] private HankoSavedDataHolder _hankoSavedData = null!;
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private Quest.Quest _planeToJapan = null!;
    [Authored] private Quest.Quest _torbekLuggage = null!;
    [Authored] private HankoData _kagawaHanko = null!;
    [Authored] private MinigameData _zephrinMinigame = null!;
    [Authored] private MinigameData _velmiraKanjiMinigame = null!;
    [Authored] private LessonData _pombelLesson = null!;
    [Authored] private LessonData _longVoyelLesson = null!;
    [Authored] private SecretData _realNinjaSecret = null!;
    [Authored] private SecretData _velmiraLoveSecret = null!;
    [Authored] private Lazy<BattleData> _firstRivalBattle = null!;
    [Authored] private AchievementData _secrets5Achievement = null!;

    /// <summary>
    /// A missing record counts as an empty list, so its medals are not earned. Conditions are
    /// independent: a slot whose one secret is _realNinjaSecret earns both "ninja" and "secret".
    /// </summary>
    private void UnlockEarlierAchievements(SlotRecords slot)
    {
        var quests = slot.Read(_questSavedData)?.C ?? [];
        var secrets = slot.Read(_secretSavedData)?.S ?? [];
        var minigames = (slot.Read(_minigameSavedData)?.M ?? []).Select(static minigame => minigame.Key).ToArray();
        // The lazy battle is resolved only if the slot has a battle to compare with. Without a
        // match the score is 0.
        var rivalScore = slot.Read(_battleSavedData)?.B?.FirstOrDefault(battle => battle.K == _firstRivalBattle.Value.Key)?.S ?? 0;
        (string Key, bool IsEarned)[] achievements =
        [
            ("flightToJapan", quests.Contains(_planeToJapan.Key)),
            ("lostLuggage", quests.Contains(_torbekLuggage.Key)),
            ("kagawaHanko", HasKagawaHanko(slot)),
            ("kanjidex", HasFeature(slot, _kanjidexFeature)),
            ("zephrin", minigames.Contains(_zephrinMinigame.Key)),
            ("velmiraKanji", minigames.Contains(_velmiraKanjiMinigame.Key)),
            ("pombel", HasCompleted(slot, _pombelLesson)),
            ("kabuki", HasCompleted(slot, _longVoyelLesson)),
            ("ninja", secrets.Contains(_realNinjaSecret.Key)),
            ("velmiraLove", secrets.Contains(_velmiraLoveSecret.Key)),
            ("secret", secrets.Length > 0),
            ("rival3Stars", BattleScoreUtils.GetStarsNumberFromScore(rivalScore) == 3),
        ];
        // The query runs when Add enumerates it, possibly twice, but the conditions were worked
        // out in the array above, so both passes agree.
        UnlockAchievements(slot, from achievement in achievements where achievement.IsEarned select achievement.Key);
    }

    /// <summary>
    /// Four secrets earn nothing, five do; a missing record gives null, which fails the comparison.
    /// </summary>
    private void UnlockFiveSecretsAchievement(SlotRecords slot)
    {
        if (slot.Read(_secretSavedData)?.S?.Length >= 5)
            UnlockAchievements(slot, _secrets5Achievement.Key);
    }

    /// <summary>
    /// Also decides whether ReplaceMasenLesson applies to the slot.
    /// </summary>
    private bool HasKagawaHanko(SlotRecords slot) => slot.Read(_hankoSavedData)?.H?.Contains(_kagawaHanko.Key) == true;
}
