/*
 * Brings a slot up to this version by running the steps its own version calls for.
 * VersioningProcess opens the slot's records and compares the version with one threshold after
 * another. Each step reads its record afresh, changes it and writes it back, so steps that touch
 * the same record build on each other. MarkChangelog and StartQuest don't act when called: they
 * return a step that remembers their arguments and acts once slot.Run gives it the slot. Add is
 * the common core that tells steps whether there is anything to write.
 */
using Achievements;
using Changelog;
using FeatureUnlock;
using Inventory;
using Quest;
using RPG2D;
using SaveSystem;
using SceneTools;

/// <summary>Migrates slots of earlier versions: they get what their progress would have earned in this one.</summary>
public sealed partial class SaveVersioning : BaseVersioning
{
    /// <summary>
    /// The steps use the saved data holders only to tell SlotRecords which record to read or write,
    /// not for values they hold in memory.
    /// </summary>
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private FeaturesSavedDataHolder _featureSavedData = null!;
    [Authored] private AchievementSaveDataHolder _achievementSavedData = null!;
    [Authored] private ConjugationSaveDataHolder _conjugationSavedData = null!;
    [Authored] private ChangelogSavedDataHolder _changelogSavedData = null!;
    [Authored] private SceneTagSaveData _sceneTagSavedData = null!;
    [Authored] private PlayerPositionSavedDataHolder _playerPositionSavedData = null!;
    [Authored] private InventorySaveDataHolder _playerInventory = null!;
    [Authored] private ChangelogDataArrayHolder _changelogList = null!;
    [Authored] private Quest.Quest _roadToKurashikiQuest = null!;
    [Authored] private Quest.Quest _kurashikiQuest = null!;
    [Authored] private Quest.Quest _roadToKibitsuQuest = null!;
    [Authored] private Quest.Quest _kibitsuJinjaQuest = null!;
    [Authored] private Quest.Quest _bizenQuest = null!;
    [Authored] private Quest.Quest _buddhistSchoolQuest = null!;
    [Authored] private Quest.Quest _hinaseQuest = null!;
    [Authored] private Quest.Quest _castleQuest = null!;
    [Authored] private SceneReferenceHolder _roadToKurashiki = null!;
    [Authored] private ItemData _harmonica = null!;
    [Authored] private AchievementData _harmonicaAchievement = null!;

    /// <summary>
    /// The conditions are independent, so an old slot passes through all of them. A slot at 10500
    /// skips the first three, gets the changelog mark for 10500, skips UnlockFocusTest because
    /// 10500 is above 10499, and takes all the later steps.
    /// </summary>
    protected override void VersioningProcess(int version, int applicationVersion, string saveDirectory)
    {
        var slot = new SlotRecords(saveDirectory);
        // UnlockFormsFromBeginning stands before the steps that add forms, since it tests whether
        // the slot had any; after them, a list that was empty could pass.
        if (version <= 10100)
            slot.Run(UnlockEarlierAchievements, RenameTrainScene, UnlockFormsFromBeginning, ReplaceMasenLesson, AddDictionaryFormLesson, UnlockDeharimasenForm);
        if (version <= 10200)
            slot.Run(UnlockFiveSecretsAchievement, UnlockNaAdjectiveNounForm);
        if (version <= 10399)
            slot.Run(StartQuest(_kurashikiQuest, after: _roadToKurashikiQuest));
        if (version <= 10504)
            slot.Run(MarkChangelog(10500));
        if (version <= 10499)
            slot.Run(UnlockFocusTest);
        if (version <= 10600)
            slot.Run(MarkChangelog(10600));
        if (version <= 10709)
            slot.Run(MarkChangelog(10700), StartQuest(_kibitsuJinjaQuest, after: _roadToKibitsuQuest), UnlockColloquialNegativeForms);
        if (version <= 10799)
            slot.Run(MarkChangelog(10800), StartQuest(_bizenQuest, after: _kibitsuJinjaQuest));
        if (version <= 10899)
            slot.Run(MarkChangelog(10900), StartQuest(_buddhistSchoolQuest, after: _bizenQuest), ResetPositionOnRoadToKurashiki);
        if (version <= 10999)
            slot.Run(MarkChangelog(11000), StartQuest(_hinaseQuest, after: _buddhistSchoolQuest));
        if (version < 1000000)
            slot.Run(MarkChangelog(1000000), StartQuest(_castleQuest, after: _hinaseQuest), UnlockHarmonicaAchievement);
        if (version < 1000015)
            slot.Run(MarkChangelog(1000015));
    }

    /// <summary>Adds the keys that the list lacks; false when there are none.</summary>
    private static bool Add(ref string[]? list, params IEnumerable<string> keys)
    {
        // A null list counts as empty. The result tells the caller whether to write the record.
        if (!keys.Except(list ?? []).Any())
            return false;

        // Union keeps the existing order, appends new keys and drops duplicates: ["a"] with keys
        // "a" and "b" becomes ["a", "b"]. The keys are enumerated a second time here, so they must
        // give the same values twice.
        list = [.. (list ?? []).Union(keys)];
        return true;
    }

    /// <summary>Marks a version's changelog entry as unread.</summary>
    private Action<SlotRecords> MarkChangelog(int version) => slot =>
    {
        // A version without a changelog entry marks nothing. What is stored is the entry's
        // VersionString, not the number.
        if (_changelogList.GetChangelogFromVersion(version) is not { } note)
            return;

        var unseen = slot.ReadOrDefault(_changelogSavedData);
        if (Add(ref unseen.K, note.VersionString))
            slot.Write(_changelogSavedData, unseen);
    };

    /// <summary>
    /// A started quest is running, not completed, so it can't set off the next step in the chain: a
    /// slot that has completed _kibitsuJinjaQuest but not _bizenQuest gets _bizenQuest and not
    /// _buddhistSchoolQuest.
    /// </summary>
    private Action<SlotRecords> StartQuest(Quest.Quest quest, Quest.Quest after) => slot =>
    {
        // Leaves the slot alone unless the earlier quest is completed and the new one is neither
        // completed nor running, so progress is not reset and no quest is listed twice.
        if (slot.Read(_questSavedData) is not { C: { } completed } quests || !completed.Contains(after.Key) || completed.Contains(quest.Key)
            || quests.R?.Any(running => running.K == quest.Key) == true)
            return;

        quests.R = [.. quests.R ?? [], new SerializableRunningQuestData { K = quest.Key, O = [] }];
        slot.Write(_questSavedData, quests);
    };

    /// <summary>
    /// Only a slot saved under the old scene tag is rewritten; a missing record or another tag
    /// stays.
    /// </summary>
    private void RenameTrainScene(SlotRecords slot)
    {
        if (slot.Read(_sceneTagSavedData)?.Scene == "p1Train")
            slot.Write(_sceneTagSavedData, new SerializableSceneTagSaveData { Scene = "trainOkayama" });
    }

    /// <summary>
    /// The slot stays in the same scene, but its saved position there is given up. Positions in
    /// other scenes are kept.
    /// </summary>
    private void ResetPositionOnRoadToKurashiki(SlotRecords slot)
    {
        if (slot.Read(_playerPositionSavedData)?.S == _roadToKurashiki.Tag)
            slot.Write(_playerPositionSavedData, SerializablePlayerPositionSavedData.UnknownIn(_roadToKurashiki.Tag));
    }

    private void UnlockHarmonicaAchievement(SlotRecords slot)
    {
        // An entry for the harmonica is not enough by itself: its C must also be above zero.
        if (slot.Read(_playerInventory)?.I?.Any(item => item.K == _harmonica.Key && item.C > 0) == true)
            UnlockAchievements(slot, _harmonicaAchievement.Key);
    }

    /// <summary>
    /// Takes single keys as well as a query. If no key is given, or all are present already,
    /// nothing is written.
    /// </summary>
    private void UnlockAchievements(SlotRecords slot, params IEnumerable<string> keys)
    {
        var achievements = slot.ReadOrDefault(_achievementSavedData);
        if (Add(ref achievements.K, keys))
            slot.Write(_achievementSavedData, achievements);
    }
}
