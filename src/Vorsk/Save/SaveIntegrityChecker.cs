/*
 * Runs a fixed series of repair steps over one slot's records. CheckIntegrity compares the slot's
 * version with the application's and hands the steps to SlotRecords.Run; those wrapped in
 * AfterUpdate do nothing when the versions match. Most steps read a record, drop entries through
 * Filter and write the record back only if something was dropped. MatchReviewsToLessons differs:
 * it loads the learning words holder and edits it directly.
 */
using CharacterSkins;
using Inventory;
using Minigames;
using Quest;
using SaveSystem;

/// <summary>Repairs the records of a slot that no longer fit the game's content, or each other.</summary>
public sealed partial class SaveIntegrityChecker : BaseSaveIntegrityChecker
{
    [Authored] private SaveVersioning _versioning = null!;
    [Authored] private LessonDataList _lessons = null!;
    [Authored] private MinigameDataList _minigames = null!;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private SkinCollectionDataHolder _unlockableSkins = null!;
    [Authored] private SkinCollectionDataHolder _defaultSkins = null!;
    [Authored] private ItemCatalog _itemCatalog = null!;
    [Authored] private LessonsSavedDataHolder _lessonsSaved = null!;
    [Authored] private MinigameSavedDataHolder _minigamesSaved = null!;
    [Authored] private SkinsUnlockedSavedDataHolder _unlockedSkinsSaved = null!;
    [Authored] private SkinSavedDataHolder _playerSkinSaved = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDateSaved = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private InventorySaveDataHolder _inventorySavedData = null!;

    public override void CheckIntegrity(string saveDirectory)
    {
        var found = false;
        // Any difference counts, so a slot from a newer version is treated as updated too.
        var isUpdated = _versioning.GetSaveVersion(saveDirectory, ref found) != BaseVersioning.GetApplicationVersion();
        // The order matters, as later steps read what earlier ones may have written. Unknown
        // minigames go before CheckLeaderboards turns minigame records into scores, and CheckScene
        // settles the scene before the carrier and pond steps compare it.
        new SlotRecords(saveDirectory).Run(
            AfterUpdate(DropUnknownLessons),
            DropUnknownSkins,
            CheckPlayerSkin,
            AfterUpdate(DropUnknownMinigames),
            MatchReviewsToLessons,
            CheckScene,
            CheckDisplayName,
            CheckLeaderboards,
            AfterUpdate(LeavePassengerCarrier),
            AfterUpdate(LeaveKourakuenPond),
            AfterUpdate(DropUnknownItems),
            StopCompletedQuests);

        Action<SlotRecords> AfterUpdate(Action<SlotRecords> step) => isUpdated ? step : static _ => { };
    }

    /// <summary>Keeps only the entries that match; false when all do.</summary>
    private static bool Filter<T>(ref T[]? list, Predicate<T> match)
    {
        // A null list also gives false and stays null, so the callers don't write a record for it.
        if (list == null || Array.TrueForAll(list, match))
            return false;

        list = Array.FindAll(list, match);
        return true;
    }

    private void DropUnknownLessons(SlotRecords slot)
    {
        // The single | is needed: with || a change in C would skip the filtering of R.
        if (slot.Read(_lessonsSaved) is { } lessons
            && Filter(ref lessons.C, key => _lessons.GetLesson(key) != null) | Filter(ref lessons.R, running => _lessons.GetLesson(running.K) != null))
            slot.Write(_lessonsSaved, lessons);
    }

    private void DropUnknownSkins(SlotRecords slot)
    {
        if (slot.Read(_unlockedSkinsSaved) is { } skins && Filter(ref skins.S, key => _unlockableSkins.GetSkinElement(key) != null))
            slot.Write(_unlockedSkinsSaved, skins);
    }

    /// <summary>Resets the look to the default if it lacks required parts or has parts that the player doesn't own.</summary>
    private void CheckPlayerSkin(SlotRecords slot)
    {
        // A slot with no saved parts is left as it is.
        if (slot.Read(_playerSkinSaved)?.Skins is not { Length: > 0 } worn)
            return;

        var unlocked = slot.Read(_unlockedSkinsSaved)?.S ?? [];
        // The length test catches missing parts: if the default skin has five elements, a saved
        // look with four is reset. Extra elements pass it as long as each is owned.
        if (worn.Length < _playerSkinSaved.GetDefaultSkin().SkinElements.Count || !Array.TrueForAll(worn, IsOwned))
            slot.Write(_playerSkinSaved, null);

        // A default part needs no unlocking. Any other must both exist among the unlockable skins
        // and be in the slot's unlocked list; an element without a key counts as not owned.
        bool IsOwned(SerializableSkinElementSavedData? element) => element?.Key is { } key
            && (_defaultSkins.GetSkinElement(key) != null || (_unlockableSkins.GetSkinElement(key) != null && unlocked.Contains(key)));
    }

    private void DropUnknownMinigames(SlotRecords slot)
    {
        if (slot.Read(_minigamesSaved) is { } minigames && Filter(ref minigames.M, minigame => _minigames.Get(minigame.Key ?? "") != null))
            slot.Write(_minigamesSaved, minigames);
    }

    /// <summary>
    /// The words that are reviewed are exactly those of the completed lessons. A word of a lesson that this version doesn't have is kept, because
    /// the player may have completed that lesson.
    /// </summary>
    private void MatchReviewsToLessons(SlotRecords slot)
    {
        // With no completed lessons the step ends here, so words already under review are kept.
        if (slot.Read(_lessonsSaved)?.C is not { Length: > 0 } completed)
            return;

        // The calls below query and change the holder itself, so it must first hold this slot's
        // words.
        slot.Read(_wordsDueDateSaved, _wordsDueDateSaved.Load);
        // Words that fail IsImpactedByDueDate are not in this set, so they are never added, and
        // those under review are removed below even if their lesson is completed.
        var taught = _wordDictionary.GetWordsKeysFromLessons(completed).Where(_wordsDueDateSaved.IsImpactedByDueDate).ToArray();
        var reviewed = _wordsDueDateSaved.GetWordLearnedKeys();
        string[] missing = [.. taught.Except(reviewed)];
        // Suppose the known lessons teach A, B, C and D, the completed ones A and B, and A, C and
        // X are under review. Then B is missing and C is untaught, while X stays because no known
        // lesson teaches it.
        string[] untaught = [.. _wordDictionary.GetWordsKeysFromLessons([.. _lessons.Value.Select(static lesson => lesson.Key)]).Except(taught).Intersect(reviewed)];
        if (missing.Length + untaught.Length == 0)
            return;

        foreach (var key in missing)
            _wordsDueDateSaved.AddNewWord(key, save: false);
        foreach (var key in untaught)
            _wordsDueDateSaved.RemoveWord(key, save: false);
        // The changes above are made with save: false, so that they are saved together once.
        _wordsDueDateSaved.Save();
    }

    private void DropUnknownItems(SlotRecords slot)
    {
        // Only the entries are dropped; the rest of the record is written back as it was read.
        if (slot.Read(_inventorySavedData) is { } bag && Filter(ref bag.I, item => _itemCatalog.Exist(item.K)))
            slot.Write(_inventorySavedData, bag);
    }

    private void StopCompletedQuests(SlotRecords slot)
    {
        // A quest listed as both completed and running counts as completed, so its running entry
        // goes. Without a completed list there is nothing to compare.
        if (slot.Read(_questSavedData) is { C: { } completed } quests && Filter(ref quests.R, running => !completed.Contains(running.K)))
            slot.Write(_questSavedData, quests);
    }
}
