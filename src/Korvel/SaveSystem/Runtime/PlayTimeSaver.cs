namespace SaveSystem;

/// <summary>
/// Writes the play time whenever progress is saved. So a game that is killed keeps the time of all the progress that it keeps,
/// and no frame waits for the disk only because time has passed.
/// </summary>
public sealed class PlayTimeSaver : Component
{
    [Authored] private SaveDataList _saveList = null!;
    [Authored] private GameDurationSavedDataHolder _duration = null!;
    [Authored] private DailyPlaySessionsSavedDataHolder _playedDays = null!;

    private TimeSpan _savedDuration;
    private bool _wasProgressSaved;

    protected override void OnStarted()
    {
        foreach (var holder in _saveList.Value)
            if (holder.CanDisplaySavefeedback())
                holder.IsSaving.Subscribe(isSaving => _wasProgressSaved |= isSaving).AddTo(this);
        _duration.OnDataLoaded.Subscribe(_ => _savedDuration = _duration.Duration).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (_wasProgressSaved && _duration.Duration != _savedDuration)
        {
            _savedDuration = _duration.Duration;
            _duration.Save();
            _playedDays.Save();
        }

        _wasProgressSaved = false;
    }
}
