using SaveSystem;

/// <summary>Uploads the slot a moment after something was saved in it.</summary>
public sealed class SaveCloudAutoUploader : Component
{
    private const double ThrottleSec = 1.5;

    [Authored] private BaseCloudSaveData _cloudSaveData = null!;

    private readonly SerialDisposable _uploadDisposable = new();

    /// <summary>True after the player has put off the choice of a conflict, which the next upload would bring up again.</summary>
    private bool _isChoicePutOff;

    protected override void OnCreated() => _uploadDisposable.AddTo(this);

    protected override void OnStarted()
    {
        _cloudSaveData.OnConflictIgnored.Subscribe(_ => _isChoicePutOff = true).AddTo(this);
        _cloudSaveData.OnConflictResolved.Merge(SaveManager.Instance.OnLoadStarted).Subscribe(_ => _isChoicePutOff = false).AddTo(this);
        SlotBackup.OnCommitted.Quiet(ThrottleSec).Select(_ => WhenIdle()).Switch().Subscribe(_ => Upload()).AddTo(this);
    }

    /// <summary>A running transfer lacks the newest progress, so another upload follows a frame after its end.</summary>
    private Observable<Unit> WhenIdle() => _cloudSaveData.IsTransferring.Value
        ? _cloudSaveData.IsTransferring.Where(static isBusy => !isBusy).Take(1).DelayFrames(1).AsUnitObservable()
        : Observable.Return(Unit.Default);

    /// <summary>The cloud holder itself publishes failures and conflicts.</summary>
    private void Upload()
    {
        if (SaveManager.Instance.IsPlaying && !_cloudSaveData.IsTransferring.Value && !_cloudSaveData.IsInConflict && !_isChoicePutOff)
            _uploadDisposable.Disposable = _cloudSaveData.UploadNewsUnasked(_cloudSaveData.GetCurrentSaveDirectory()).Subscribe();
    }
}
