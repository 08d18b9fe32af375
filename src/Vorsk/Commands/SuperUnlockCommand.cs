/*
 * One run goes through the game's catalogs in turn and unlocks each element in the matching save
 * data. The elements are changed with saving switched off, and UnlockAll then saves the holders
 * concerned once per catalog, which avoids a write for each element. A new kind of content needs
 * its catalog, its holder and one more UnlockAll call.
 */
using CharacterSkins;
using DevConsole;
using FeatureUnlock;
using Inventory;
using Minigames;
using SaveSystem;

public sealed class SuperUnlockCommand : ConsoleCommand
{
    /// <summary>
    /// The score recorded for each battle, and the number added of each item.
    /// </summary>
    private const int BattleScore = 1000, ItemCount = 10;

    [Authored] private FeatureDataList _gameFeatures = null!;
    [Authored] private FeaturesSavedDataHolder _featureSavedData = null!;
    [Authored] private MinigameDataList _minigames = null!;
    [Authored] private MinigameSavedDataHolder _savedMinigameData = null!;
    [Authored] private LessonDataList _gameLessons = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private WordsSavedDataHolder _saveWordData = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private UnlockableConjugationFormArrayData _conjugationList = null!;
    [Authored] private ConjugationSaveDataHolder _conjugationSavedData = null!;
    [Authored] private BattleDataList _gameBattles = null!;
    [Authored] private BattleSavedDataHolder _battleSaveData = null!;
    [Authored] private SkinCollectionDataHolder _unlockableSkins = null!;
    [Authored] private SkinsUnlockedSavedDataHolder _unlockedSkins = null!;
    [Authored] private HankoDataList _hankoList = null!;
    [Authored] private HankoSavedDataHolder _hankoSavedData = null!;
    [Authored] private LocationDataList _locations = null!;
    [Authored] private LocationSaveDataHolder _locationSavedData = null!;
    [Authored] private ItemCatalog _gameItems = null!;
    [Authored] private InventorySaveDataHolder _inventorySavedData = null!;

    public override string Help => "Unlock most of the game content (except quests).";

    /// <summary>
    /// The arguments are ignored and the result is OK whatever was already unlocked.
    /// </summary>
    public override int Process(string[] args)
    {
        UnlockAll(_gameFeatures.Value, feature => _featureSavedData.UnlockFeature(feature, save: false), _featureSavedData);
        UnlockAll(_minigames.Value, game => _savedMinigameData.UnlockGame(game, save: false), _savedMinigameData);
        // A lesson also unlocks its words, which changes two more holders, so all three are saved
        // here.
        UnlockAll(_gameLessons.Value, UnlockLesson, _lessonSavedData, _saveWordData, _wordsDueDate);
        // Conjugation forms come from their own catalog, so UnlockLesson does not need to deal
        // with them.
        UnlockAll(_conjugationList.Value, form => _conjugationSavedData.Unlock(form, save: false), _conjugationSavedData);
        // Only the score is written. Unlike a win through StartBattleCommand, this raises no event
        // of a finished battle.
        UnlockAll(_gameBattles.Value, battle => _battleSaveData.SaveBattleScore(battle.Key, BattleScore, save: false), _battleSaveData);
        UnlockAll(_unlockableSkins.Value, skin => _unlockedSkins.UnlockSkinElement(skin, save: false), _unlockedSkins);
        UnlockAll(_hankoList.Value, hanko => _hankoSavedData.Unlock(hanko, save: false), _hankoSavedData);
        UnlockAll(_locations.Value, location => _locationSavedData.Unlock(location, save: false), _locationSavedData);
        // The flag of AddItem is the reverse of the others: true is what holds back the save. The
        // amount is added, not set, so a second run asks for another 10 of each item.
        UnlockAll(_gameItems.Value, item => _inventorySavedData.AddItem(item, ItemCount, dontSave: true), _inventorySavedData);
        return ErrorCodes.OK;
    }

    /// <summary>
    /// Each holder that the action changes must be passed in, since the action itself does not
    /// save. The holders are saved after the last element, and also when there are no elements.
    /// </summary>
    private static void UnlockAll<T>(IEnumerable<T> elements, Action<T> unlock, params BasicSaveData[] holders)
    {
        foreach (var element in elements)
            unlock(element);
        foreach (var holder in holders)
            holder.Save();
    }

    private void UnlockLesson(LessonData lesson)
    {
        _lessonSavedData.CompleteLesson(lesson, save: false);
        // The holder of the due dates is passed along so that the words are entered for review as
        // well as unlocked.
        _saveWordData.Unlock(_dictionary.WordsOf(lesson), _wordsDueDate);
    }
}
