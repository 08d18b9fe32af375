using Analytics;
using Popups;
using Tools;

namespace SaveSystem;

/// <summary>Reports every file of a slot that could not be written or read. The player hears only of a full device, and only once.</summary>
public sealed class SaveErrorHandler : Component
{
    [Authored] private PopupBlueprint _errorPopup = null!;
    [Authored] private Sprite? _warningIcon;
    [Authored] private GameText _diskFullErrorMessage = null!;
    [Authored] private GameText _ok = null!;
    [Authored] private SaveDataList? _gameSaveList;

    private bool _diskFullPopupDisplayed;

    protected override void OnStarted()
    {
        BasicSaveData.SaveExceptionObservable.Subscribe(failure => OnSaveFailed(failure.Holder, failure.Exception)).AddTo(this);
        BasicSaveData.LoadExceptionObservable
            .Subscribe(static failure => AnalyticsManager.CurrentPlatform.LogException(new LoadException(failure.Holder, failure.Exception)))
            .AddTo(this);
    }

    private void OnSaveFailed(BasicSaveData holder, Exception exception)
    {
        if (!_diskFullPopupDisplayed && exception is IOException fault && fault.IsDiskFullException())
        {
            _diskFullPopupDisplayed = true;
            PopupManager.Instance.Create(_errorPopup)
                .SetImage(_warningIcon)
                .SetDescription(_diskFullErrorMessage)
                .SetConfirmationButtonText(_ok)
                .SetHasCancelButton(false)
                .Show();
        }

        AnalyticsManager.CurrentPlatform.LogException(new SaveException(holder, exception));
    }

    /// <summary>A failure together with the holder that it happened to.</summary>
    public abstract class HolderException(BasicSaveData holder, Exception exception)
        : Exception($"[{holder.Name}] - {exception.Message}", exception)
    {
        public readonly Exception Exception = exception;

        public override string? StackTrace => Exception.StackTrace;
    }

    public sealed class SaveException(BasicSaveData holder, Exception exception) : HolderException(holder, exception);

    public sealed class LoadException(BasicSaveData holder, Exception exception) : HolderException(holder, exception);
}
