/*
 * The command brings a save to the state of a player who has just reached the target location. It
 * first completes the content of each earlier location in game order, then the objectives that
 * lead to the target, and saves the changed holders together. Only after that does it travel,
 * unless told not to. SkipDemoButton runs the same command with both options to skip the opening.
 */
using Achievements;
using DevConsole;
using FeatureUnlock;
using MicroMessage;
using Minigames;
using Quest;
using SaveSystem;
using SceneTools;
using Tools;
using Tutorial;

/// <summary>Completes everything in the locations before the given one, and takes the player there.</summary>
public sealed class UnlockUntilCommand : CatalogCommand<LocationData>
{
    /// <summary>
    /// These are public because SkipDemoButton passes them too. Apply looks for them anywhere among
    /// the arguments, so their order does not matter.
    /// </summary>
    public const string NoTeleportArg = "-noTeleport", NoOptionalArg = "-noOptional";

    /// <summary>
    /// The score recorded for each battle that is skipped.
    /// </summary>
    private const int BattleScore = 1000;

    [Authored] private LocationDataList _locations = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private SpawnPointVariable _spawnPointVariable = null!;
    [Authored] private SceneTagSaveData _sceneTagSavedData = null!;
    [Authored] private LocationSaveDataHolder _locationSavedData = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private FeaturesSavedDataHolder _featureSavedData = null!;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;
    [Authored] private ConjugationSaveDataHolder _conjugationSavedData = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private AchievementSaveDataHolder _achievementsSavedData = null!;
    [Authored] private TutorialsSavedDataHolder _tutorialSavedData = null!;
    [Authored] private HankoSavedDataHolder _hankoSavedData = null!;

    /// <summary>The player guesses the rival's name in the first location; whoever skips that gets this one.</summary>
    [Authored] private CharacterNameSavedDataHolder _rivalNameSavedData = null!;
    [Authored] private GameText _rivalName = null!;

    public override string Help =>
        "Unlock everything until the given game area (lessons, feature etc.)\n"
        + $"ex: {CommandWord} levelKey\n"
        + "Unlock everything until the given game area, without teleport\n"
        + $"ex: {CommandWord} levelKey {NoTeleportArg}\n"
        + "Unlock everything until the given game area, except optional, and without teleport\n"
        + $"ex: {CommandWord} levelKey {NoTeleportArg} {NoOptionalArg}\n"
        + "To check the list of levels:\n"
        + $"{CommandWord} {ListArg}\n";

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("locations", _locations.GetOrderedLocation().Select(static location => location.Key));

    /// <summary>While a scene loads, the journey to the location would be dropped.</summary>
    protected override bool IsPossible(string[] args) => !SceneLoader.Instance.IsBusy;

    /// <summary>
    /// The search uses the same ordered list as Listing, so each key shown there can be found here.
    /// </summary>
    protected override LocationData? Find(string key) => _locations.GetOrderedLocation().FirstOrDefault(location => location.Key == key);

    /// <summary>
    /// Both options switch something off: with the key alone, the player is teleported and optional
    /// content is completed too.
    /// </summary>
    protected override void Apply(LocationData element, string[] args) =>
        UnlockEverythingUntil(element, teleport: !args.Contains(NoTeleportArg), withOptional: !args.Contains(NoOptionalArg));

    private void UnlockEverythingUntil(LocationData target, bool teleport, bool withOptional)
    {
        // This must come before the lessons are completed: they add forms, after which the count
        // would no longer be 0 and the defaults would be left out.
        if (_conjugationSavedData.Count == 0)
            _conjugationSavedData.LoadDefaultData();
        // The target itself stays untouched. With the order A, B, C and the target C, only A and B
        // are completed; with the target A, the loop does nothing.
        foreach (var location in _locations.GetOrderedLocation().TakeWhile(location => location != target))
            UnlockEverythingInside(location, target, withOptional);
        CompleteWayTo(target);
        // A name that the player has already chosen is kept.
        if (_rivalNameSavedData.CharacterName.Length == 0 && target != _locations.GetOrderedLocation().First())
            _rivalNameSavedData.ChangeName(_rivalName);

        // Most changes above are made with saving held back, so a holder that is changed there but
        // missing here could lose its changes. Add any new one to this list.
        BasicSaveData[] holders =
        [
            _locationSavedData, _questSavedData, _featureSavedData, _battleSavedData, _lessonSavedData, _wordSavedData, _wordsDueDate,
            _conjugationSavedData, _minigameSavedData, _achievementsSavedData, _tutorialSavedData, _hankoSavedData,
        ];
        foreach (var holder in holders)
            holder.Save();

        // The journey starts after the holders are saved, so the next scene opens on the finished
        // progress.
        if (teleport)
            Teleport(target);
        // Messages that are still waiting, including any caused by the unlocks, are dropped so
        // that they do not pile up on the player.
        MicroMessageManager.Instance.ClearQueue();
    }

    /// <summary>
    /// The option for optional content applies to battles, features, quests and minigames. Lessons,
    /// tutorials and hanko are completed either way, and of the achievements only those that are
    /// not optional are unlocked.
    /// </summary>
    private void UnlockEverythingInside(LocationData location, LocationData target, bool withOptional)
    {
        foreach (var battle in location.Battles.Where(battle => withOptional || !battle.IsOptional))
            _battleSavedData.SaveBattleScore(battle.Key, BattleScore, save: false);
        foreach (var feature in location.Features.Where(feature => withOptional || !feature.IsOptional))
            _featureSavedData.UnlockFeature(feature, save: false);
        // Grammar is held back only when its index is above the target's: for a target at 3,
        // grammar at 3 is completed and grammar at 4 is not. Word lessons are never held back.
        foreach (var lesson in location.Lessons.Where(lesson => !IsLaterGrammar(lesson, target)))
            UnlockLesson(lesson);
        // The quest whose objective opens the target must not be completed as a whole, since its
        // later objectives are still ahead of the player. CompleteWayTo takes it as far as needed.
        foreach (var quest in location.Quests.Where(quest => (withOptional || !quest.IsOptional) && !quest.GetObjectives().Contains(target.OpenedBy)))
            _questSavedData.CompleteQuest(quest, save: false);
        _locationSavedData.Unlock(location, save: true);
        foreach (var game in location.Minigames.Where(game => withOptional || !game.IsOptional))
            _minigameSavedData.UnlockGame(game, save: false);
        foreach (var achievement in location.AchievementsNotOptional)
            _achievementsSavedData.Unlock(achievement, save: false);
        foreach (var tutorial in location.Tutorials)
            FinishTutorial(tutorial);
        foreach (var hanko in location.Hankos)
            _hankoSavedData.Unlock(hanko, save: false);
    }

    /// <summary>True for grammar that is taught after the target was reached. It would start a later quest.</summary>
    private static bool IsLaterGrammar(LessonData lesson, LocationData target) =>
        lesson is not WordLessonData and IPrefectureAndGroup grammar && grammar.GetProgressIndex() > target.GetIndexOrderInGame();

    /// <summary>A quest may span several locations: its objectives are completed as far as the one that opens the target.</summary>
    private void CompleteWayTo(LocationData target)
    {
        // The quests of all locations are searched, not only the earlier ones, because the
        // objective that opens the target may belong to a quest listed elsewhere.
        foreach (var quest in _locations.GetOrderedLocation().SelectMany(static location => location.Quests))
        {
            var objectives = quest.GetObjectives().ToList();
            // If the opening objective is at index 2, the first three are completed, itself
            // included. In a quest without it, FindIndex gives -1, so Take(0) leaves the quest
            // alone.
            foreach (var objective in objectives.Take(objectives.FindIndex(objective => objective == target.OpenedBy) + 1))
                _questSavedData.CompleteObjective(quest, objective, autoSwitchToQuest: true);
        }
    }

    /// <summary>
    /// No event of a passed lesson is raised here, unlike in LessonCommand, so the words and
    /// conjugation forms have to be unlocked directly.
    /// </summary>
    private void UnlockLesson(LessonData lesson)
    {
        _lessonSavedData.CompleteLesson(lesson, save: false);
        _wordSavedData.Unlock(_dictionary.WordsOf(lesson), _wordsDueDate);
        if (lesson is ConjugationLessonData conjugation)
            foreach (var form in conjugation.Forms)
                _conjugationSavedData.Unlock(form, save: false);
    }

    private void FinishTutorial(TutorialData tutorial)
    {
        // A tutorial that is running now must be ended by its manager, which holds it as the
        // current one. For any other, or when there is no manager, marking it in the save data is
        // enough.
        if (TutorialManager.Instance is { } manager && manager.CurrentTutorial.Value == tutorial)
            manager.FinishTutorial(tutorial);
        else
            _tutorialSavedData.FinishTutorial(tutorial);
    }

    private void Teleport(LocationData location)
    {
        var scene = location.GetMainScene()!;
        // The scene tag and the spawn point are set before the load begins, so that both already
        // point to the target when its scene opens.
        _sceneTagSavedData.UpdateSceneTag(scene.Tag, save: true);
        _spawnPointVariable.Set(location.SpawnPointValue);
        SceneLoader.Instance.LoadScene(scene.Path, SceneLoader.LoadingType.LoadingScreen, LoadSceneMode.Single, transitionIn: true, transitionOut: true, preventBeginFadeEffect: false);
    }
}
