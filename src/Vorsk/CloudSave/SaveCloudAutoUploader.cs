using SaveSystem;

/// <summary>Uploads the slot a moment after something was saved in it.</summary>
public sealed class SaveCloudAutoUploader : Component
{
    private const double ThrottleSec = 1.5;

    /// <summary>The least time between two uploads, because a review saves each answer. Each failure doubles it.</summary>
    private const double PauseSec = 30;

    [Authored] private BaseCloudSaveData _cloudSaveData = null!;

    private readonly SerialDisposable _uploadDisposable = new();
    private double _lastUpload = double.NegativeInfinity;
    private double _pause = PauseSec;

    /// <summary>True after the player has put off the choice of a conflict, which the next upload would bring up again.</summary>
    private bool _isChoicePutOff;

    protected override void OnCreated() => _uploadDisposable.AddTo(this);

    protected override void OnStarted()
    {
        _cloudSaveData.OnConflictIgnored.Subscribe(_ => _isChoicePutOff = true).AddTo(this);
        _cloudSaveData.OnUploadErrorObservable.Subscribe(_ => _pause *= 2).AddTo(this);
        _cloudSaveData.OnConflictResolved.Merge(SaveManager.Instance.OnLoadStarted).Subscribe(_ => (_isChoicePutOff, _pause) = (false, PauseSec)).AddTo(this);
        SlotBackup.OnCommitted
            .Quiet(ThrottleSec)
            .Select(_ => After.Seconds(Math.Max(0, _lastUpload + _pause - Time.Unscaled), Time.UnscaledClock))
            .Switch()
            .Subscribe(_ => Upload())
            .AddTo(this);
    }

    /// <summary>A running transfer ends first. The cloud holder itself publishes failures and conflicts.</summary>
    private void Upload()
    {
        if (!SaveManager.Instance.IsPlaying || _cloudSaveData.IsInConflict || _isChoicePutOff)
            return;

        _uploadDisposable.Disposable = _cloudSaveData.UploadNewsUnasked(_cloudSaveData.GetCurrentSaveDirectory()).Subscribe();
        if (_cloudSaveData.IsTransferring.Value)
            _lastUpload = Time.Unscaled;
    }
}
