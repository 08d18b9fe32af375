/*
 * Fades an icon in and out when a save begins. OnStarted picks the holders that may show feedback
 * and merges their states into _isSaving, which starts a pulse on turning true if the object is
 * active. A pulse takes two fades of 0.5 seconds, one second in all, however long the write lasts.
 */
using SaveSystem;
using Tools;
using UITools;

/// <summary>Shows for a moment that the game was saved.</summary>
public sealed class SaveIndicatorView : WidgetWithContent
{
    public const float FadeDuration = 0.5f;

    [Authored] private Image _image = null!;
    [Authored] private SaveDataList _saveList = null!;

    private readonly ReactiveValue<bool> _isSaving = new();
    private BasicSaveData[] _shownHolders = [];
    private Routine? _pulse;

    /// <summary>True while any holder that shows save feedback is writing.</summary>
    public ReadOnlyReactiveValue<bool> IsSaving => _isSaving;

    protected override void OnStarted()
    {
        _shownHolders = Array.FindAll(_saveList.Value, static holder => holder.CanDisplaySavefeedback());
        // The state is recomputed over all shown holders, so one that finishes while another still
        // writes leaves it true.
        foreach (var holder in _shownHolders)
            holder.IsSaving.Subscribe(_ => _isSaving.Value = Array.Exists(_shownHolders, static shown => shown.IsSaving.Value)).AddTo(this);
        _image.Color = ColorUtils.Invisible;
        _isSaving.Where(isSaving => isSaving && Object.ActiveInHierarchy).Subscribe(_ => StartPulse()).AddTo(this);
    }

    private void StartPulse()
    {
        Show(true);
        // A pulse left running would hide the content in the middle of the new one.
        _pulse?.Stop();
        _pulse = StartRoutine(Pulse());
    }

    private IEnumerator<Wait> Pulse()
    {
        _image.FadeTo(1, FadeDuration);
        yield return Wait.Seconds(FadeDuration);
        _image.FadeTo(0, FadeDuration);
        yield return Wait.Seconds(FadeDuration);
        Show(false);
    }
}
