using Dialogue;
using Quest;
using RPG2D;

/// <summary>Marks somebody who gives a lesson, until the player has passed it.</summary>
public class LessonVisualIndicatorSpawner : Component
{
    [Authored] private Template _indicatorTemplate = null!;

    /// <summary>Marks only a lesson that the player has begun.</summary>
    [Authored] private bool _hideIfLessonNotStarted;

    private LessonStarter _lessonStarter = null!;
    private SceneObject? _indicator;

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

    /// <summary>A lesson that was left counts as begun only once that is remembered.</summary>
    private void OnLessonFinished(bool success)
    {
        if (success)
            DestroyIndicator();
        else
            After.Frames(3).Subscribe(_ => RefreshDisplayStatus()).AddTo(this);
    }
}

/// <summary>Marks somebody only while talking to them leads to the lesson. Who gives several has an object below them for each.</summary>
public sealed class LessonVisualIndicatorBasedOnDialogueAndObjectiveCompletionSpawner : LessonVisualIndicatorSpawner
{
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
}
