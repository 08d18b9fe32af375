/*
 * Changes scene objects according to saved quest progress. ObjectiveReaction holds the shared
 * flow: it subscribes to completions, finds the entry that applies and hands it to React. The
 * spawners turn that entry into a bool for Show, and the material switcher turns it into a
 * material. Two components stand apart from this base: one follows whole quests, and the other
 * swaps two objects for a single objective.
 */
using Tools;

namespace Quest;

// Components that change a scene according to completed objectives. The first completed objective in a list decides.

public sealed record ShowRelatedToObjective(QuestObjective Objective, bool ShowOnCompleted);

public sealed record ShowRelatedToQuest(Quest Quest, bool ShowOnCompleted);

public sealed record ObjectiveAndMaterial(Material Material, QuestObjective Objective);

/// <summary>Checks its objectives when the scene starts and whenever one of them is completed.</summary>
public abstract class ObjectiveReaction<T> : Component where T : class
{
    /// <summary>
    /// The order is a priority, whatever the order of completion. With B (hide) listed before A
    /// (show), completing A shows the object and completing B then hides it; listed the other way
    /// round, A would keep it shown.
    /// </summary>
    [Authored] private T[] _objectives = [];
    /// <summary>
    /// If false, progress is read only once, at creation, and later completions change nothing.
    /// </summary>
    [Authored] private bool _listenToObjectiveCompletion = true;

    protected abstract QuestSaveDataHolder Progress { get; }

    protected override void OnCreated()
    {
        // The holder stores the new progress before it emits, so Refresh already sees the
        // objective as completed.
        if (_listenToObjectiveCompletion)
            Progress.OnObjectiveCompleted
                .Where(completed => Array.Exists(_objectives, entry => GetObjective(entry) == completed.Objective))
                .Subscribe(_ => Refresh())
                .AddTo(this);
        // Applies progress made earlier, which the subscription does not report. React therefore
        // runs during creation, and a subclass must have its references ready before calling this
        // base method.
        Refresh();
    }

    protected abstract QuestObjective GetObjective(T entry);

    /// <summary>The entry is null while no objective in the list is completed.</summary>
    protected abstract void React(T? entry);

    /// <summary>
    /// An objective that belongs to no quest in the game's list counts as not completed, so its
    /// entry is passed over.
    /// </summary>
    private void Refresh() => React(Array.Find(_objectives, entry => Progress.IsObjectiveCompleted(GetObjective(entry))));
}

/// <summary>Shows or hides something according to completed objectives.</summary>
public abstract class SpawnerRelativeToObjectiveCompletion : ObjectiveReaction<ShowRelatedToObjective>
{
    [Authored] private bool _defaultShowStatus;
    [Authored] private QuestSaveDataHolder _questData = null!;

    protected sealed override QuestSaveDataHolder Progress => _questData;

    protected sealed override QuestObjective GetObjective(ShowRelatedToObjective entry) => entry.Objective;

    /// <summary>
    /// The default applies only while no entry is completed. With a default of true and an entry of
    /// false, the object is visible until that objective is done.
    /// </summary>
    protected sealed override void React(ShowRelatedToObjective? entry) => Show(entry?.ShowOnCompleted ?? _defaultShowStatus);

    protected abstract void Show(bool show);
}

public sealed class ObjectSpawnerRelativeToObjectiveCompletion : SpawnerRelativeToObjectiveCompletion
{
    [Authored] private SceneObject _objectToSpawn = null!;

    protected override void Show(bool show) => _objectToSpawn.SetActive(show);
}

/// <summary>Shows or hides the nearest parent sprite, with its shadow.</summary>
public sealed class PictureSpawnerRelativeToObjectiveCompletion : SpawnerRelativeToObjectiveCompletion
{
    protected override void Show(bool show)
    {
        if (this.GetAbove<SpriteRenderer>() is not { } picture)
            return;

        picture.Enabled = show;
        // The shadow is an object of its own, which disabling the sprite's renderer would not
        // hide. A picture without one is accepted.
        picture.Object.Child("Shadow")?.SetActive(show);
    }
}

public sealed class ObjectsSpawnerRelativeToObjectiveCompletion : SpawnerRelativeToObjectiveCompletion
{
    [Authored] private SceneObject[] _objectsToSpawn = [];

    protected override void Show(bool show)
    {
        foreach (var sceneObject in _objectsToSpawn)
            sceneObject.SetActive(show);
        DevLog.Log($"Show {show}: {Object.Name}");
    }
}

public sealed class RendererMaterialSwitcherRelativeToObjectiveCompletion : ObjectiveReaction<ObjectiveAndMaterial>
{
    [Authored] private Material? _defaultMaterial;
    [Authored] private QuestSaveDataHolder _savedData = null!;

    private Renderer _renderer = null!;

    protected override QuestSaveDataHolder Progress => _savedData;

    protected override void OnCreated()
    {
        // Has to come before the base call, which already runs React and so uses the renderer.
        _renderer = this.Get<Renderer>()!;
        base.OnCreated();
    }

    protected override QuestObjective GetObjective(ObjectiveAndMaterial entry) => entry.Objective;

    /// <summary>
    /// The material that the renderer began with is replaced at creation even if no objective is
    /// completed, so the default has to be authored to keep it.
    /// </summary>
    protected override void React(ObjectiveAndMaterial? entry) => _renderer.Material = entry?.Material ?? _defaultMaterial;
}

/// <summary>Shows or hides an object according to completed quests.</summary>
public sealed class ObjectSpawnerRelativeToQuestCompletion : Component
{
    [Authored] private SceneObject _objectToSpawn = null!;
    [Authored] private bool _defaultShowStatus;
    [Authored] private ShowRelatedToQuest[] _quests = [];
    [Authored] private QuestSaveDataHolder _questData = null!;
    /// <summary>
    /// Governs the subscription to completed quests, not to single objectives.
    /// </summary>
    [Authored] private bool _listenToObjectiveCompletion = true;

    protected override void OnCreated()
    {
        if (_listenToObjectiveCompletion)
            _questData.OnQuestCompleted
                .Where(quest => Array.Exists(_quests, entry => entry.Quest == quest))
                .Subscribe(_ => Refresh())
                .AddTo(this);
        Refresh();
    }

    /// <summary>
    /// As with objectives, the first completed entry wins, and the default holds until there is
    /// one.
    /// </summary>
    private void Refresh() => _objectToSpawn.SetActive(
        Array.Find(_quests, entry => _questData.IsQuestCompleted(entry.Quest))?.ShowOnCompleted ?? _defaultShowStatus);
}

public sealed class ObjectSwitcherAccordingToObjectiveCompletion : ProgressObjectSwitcher
{
    [Authored] private SceneObject _notCompletedObject = null!;
    [Authored] private SceneObject _completedObject = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private QuestObjective _objective = null!;

    /// <summary>
    /// Passes both the present state, for an objective completed earlier, and the later completions
    /// of this objective; either alone would miss the other case.
    /// </summary>
    protected override void OnCreated() => SwitchAfter(
        _notCompletedObject,
        _completedObject,
        _questSavedData.IsObjectiveCompleted(_objective),
        _questSavedData.OnObjectiveCompleted.Where(completed => completed.Objective == _objective));
}
