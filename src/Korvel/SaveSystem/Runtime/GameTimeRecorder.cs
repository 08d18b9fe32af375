namespace SaveSystem;

/// <summary>Counts the slot's play time in seconds, in total and per day.</summary>
public sealed class GameTimeRecorder : Component
{
    /// <summary>Longer gaps are not counted, because the machine was asleep or frozen.</summary>
    private const double MaxDeltaRegister = 60;
    private const double SaveRateSec = 5;

    [Authored] private GameDurationSavedDataHolder _saveData = null!;
    [Authored] private DailyPlaySessionsSavedDataHolder? _playSessionSavedData;
    /// <summary>Writes the files each time, not only when the slot or the game closes.</summary>
    [Authored] private bool _autoSave;

    private long _lastCheckTime;
    private long _lastSaveTime;

    private static long Now => (long)Time.Unscaled;

    public void PauseCount() => ResetCount();

    public void ResumeCount() => ResetCount();

    /// <summary>Restarts counting from now, discarding the seconds since the last recording.</summary>
    public void ResetCount() => _lastCheckTime = Now;

    protected override void OnCreated()
    {
        _saveData.OnDataLoaded.Subscribe(_ => ResetCount()).AddTo(this);
        _saveData.OnDataUnload.Subscribe(_ => SaveCurrentPlayTime(save: true)).AddTo(this);
        SaveManager.OnSlotClosing.Subscribe(_ => SaveCurrentPlayTime(save: true)).AddTo(this);
        App.FocusChanged.Subscribe(_ => ResetCount()).AddTo(this);
        App.PauseChanged.Subscribe(_ => ResetCount()).AddTo(this);
        ResetCount();
    }

    protected override void OnUpdate()
    {
        if (Now - _lastSaveTime >= SaveRateSec)
            SaveCurrentPlayTime(_autoSave);
    }

    protected override void OnDisabled() => SaveCurrentPlayTime(save: true);

    private void SaveCurrentPlayTime(bool save)
    {
        // Frames keep running while the window has no focus.
        var delta = App.HasFocus && !App.IsPaused ? Now - _lastCheckTime : 0;
        if (delta is >= 1 and < (long)MaxDeltaRegister)
        {
            _saveData.IncrementGameDuration(delta, save);
            _playSessionSavedData?.IncrementGameDuration(delta, save);
        }
        else if (save)
        {
            _saveData.Save();
            _playSessionSavedData?.Save();
        }

        _lastSaveTime = _lastCheckTime = Now;
    }
}
