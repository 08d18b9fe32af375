using Quest;
using SaveSystem;
using SceneTools;

/// <summary>Uploads the slot a moment after the player has made progress.</summary>
public sealed class SaveCloudAutoUploader : Component
{
    private const double ThrottleSec = 1.5;

    [Authored] private BaseCloudSaveData _cloudSaveData = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsSaveData = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;

    private readonly SerialDisposable _uploadDisposable = new();

    protected override void OnCreated() => _uploadDisposable.AddTo(this);

    protected override void OnStarted() => SaveManager.Instance.OnDataLoaded
        .DelayFrames(1)
        .Select(_ => Progress().Do(_ => _cloudSaveData.NoteProgress()).Quiet(ThrottleSec).Select(_ => WhenIdle()).Switch().TakeUntil(SaveManager.OnSlotClosing))
        .Switch()
        .Subscribe(_ => Upload())
        .AddTo(this);

    /// <summary>The first scene change comes from loading the slot and is not progress.</summary>
    private Observable<Unit> Progress() => Observable.Merge(
        _wordsSaveData.OnDueDateChanged.AsUnitObservable(),
        _questSavedData.OnQuestCompleted.AsUnitObservable(),
        _questSavedData.OnObjectiveCompleted.AsUnitObservable(),
        _battleSavedData.OnBattleScoreUpdated.AsUnitObservable(),
        SceneLoader.Instance.OnSceneLoaded.Skip(1).AsUnitObservable());

    /// <summary>A running transfer lacks the newest progress, so another upload follows a frame after its end.</summary>
    private Observable<Unit> WhenIdle() => _cloudSaveData.IsTransferring.Value
        ? _cloudSaveData.IsTransferring.Where(static isBusy => !isBusy).Take(1).DelayFrames(1).AsUnitObservable()
        : Observable.Return(Unit.Default);

    /// <summary>The cloud holder itself publishes failures and conflicts.</summary>
    private void Upload()
    {
        if (!_cloudSaveData.IsTransferring.Value && !_cloudSaveData.IsInConflict)
            _uploadDisposable.Disposable = _cloudSaveData.UploadToTheCloud(force: false).OnOutcome(static _ => { });
    }
}
