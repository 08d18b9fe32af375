using Dialogue;
using Quest;

/// <summary>Shows a mark above a teacher until the player has passed the lesson.</summary>
public class LessonVisualIndicatorSpawner : Component
{
    [Authored] private Template _indicatorTemplate = null!;

    /// <summary>Marks only a lesson that the player has begun.</summary>
    [Authored] private bool _hideIfLessonNotStarted;

    private LessonStarter _lessonStarter = null!;
    private SceneObject? _indicator;

    protected SceneObject? Indicator => _indicator;

    public virtual bool CanDisplayIndicator() => !_hideIfLessonNotStarted || _lessonStarter.IsLessonStarted();

    public void RefreshDisplayStatus()
    {
        if (_lessonStarter.IsLessonFinished())
            DestroyIndicator();
        else
            SpawnIndicatorIfNeeded();
    }

    public void SpawnIndicatorIfNeeded()
    {
        if (_indicator.Exists() || !CanDisplayIndicator())
            return;

        _indicator = _indicatorTemplate.Copy(Object);
        _indicator.GetBelow<LessonReactiveDataContainer>(includeInactive: true)!.SetValue(_lessonStarter.GetLessonData());
    }

    public void DestroyIndicator()
    {
        _indicator?.Destroy();
        _indicator = null;
    }

    protected override void OnCreated()
    {
        _lessonStarter = this.Get<LessonStarter>()!;
        LessonsEvents.Instance.OnLessonFinished
            .Where(end => end.Lesson == _lessonStarter.GetLessonData())
            .Subscribe(end => OnLessonFinished(end.Success))
            .AddTo(this);
    }

    protected override void OnStarted() => RefreshDisplayStatus();

    /// <summary>An abandoned lesson counts as started only once its progress is saved, hence the delay.</summary>
    private void OnLessonFinished(bool success)
    {
        if (success)
            DestroyIndicator();
        else
            After.Frames(3).Subscribe(_ => RefreshDisplayStatus()).AddTo(this);
    }
}

/// <summary>
/// Shows the mark only while the character's current dialogue leads to the lesson. A teacher of several lessons has one child object for
/// each.
/// </summary>
public sealed class LessonVisualIndicatorBasedOnDialogueAndObjectiveCompletionSpawner : LessonVisualIndicatorSpawner
{
    /// <summary>The distance between the indicators of somebody who offers several lessons at once, in units of the scene.</summary>
    private const float RowHeight = 0.9f;

    [Authored] private QuestSaveDataHolder _questSaveData = null!;

    private DialogueNodeData _dialogueNodeTrigger = null!;
    private IDialogueSelector _dialogueSelector = null!;

    public override bool CanDisplayIndicator() =>
        base.CanDisplayIndicator() && _dialogueSelector.GetDialogue()?.ContainsNode(_dialogueNodeTrigger) == true;

    protected override void OnCreated()
    {
        base.OnCreated();
        _dialogueNodeTrigger = this.Get<TriggerAfterDialogue>()!.DialogueTrigger;
        _dialogueSelector = this.GetAbove<IDialogueSelector>()!;
        _questSaveData.OnObjectiveCompleted.Subscribe(_ => RefreshDisplayStatus()).AddTo(this);
    }

    /// <summary>Stacks the indicator on those of the later siblings, so that the lessons read from top to bottom.</summary>
    protected override void OnLateUpdate()
    {
        if (Indicator == null || Object.Parent?.Children is not { } siblings)
            return;

        var row = 0;
        for (var i = siblings.Count - 1; siblings[i] != Object; i--)
            if (siblings[i].Get<LessonVisualIndicatorBasedOnDialogueAndObjectiveCompletionSpawner>()?.Indicator != null)
                row++;
        Indicator.Transform.LocalPosition = new Vector2(0, row * RowHeight);
    }
}
