using ErrorSystem;
using SaveSystem;
using Tools;
using UITools;

namespace PlayFabHelper;

/// <summary>The form that logs in by e-mail address and downloads that account's cloud copy into a local slot.</summary>
public sealed class EmailCloudSaveLoginDataContainer : AccountFormWithPassword
{
    public const int ErrorDuringDownloadCode = 31;

    [Authored] private PlayFabCredentialSaveDataHolder _credentialSavedData = null!;
    [Authored] private PlayFabCloudSaveDataHolder _cloudSavedData = null!;
    /// <summary>Statuses that other components already report to the player.</summary>
    [Authored] private CloudSaveDownloadStatus[] _alreadyHandledErrorStatus = [];
    [Authored] private ErrorData _wrongCredentialsError = null!;
    [Authored] private ErrorData _emailNotLinkedError = null!;
    [Authored] private ErrorData _unknownError = null!;
    /// <summary>"#ERROR" is replaced by the download's status.</summary>
    [Authored] private GameText _errorDuringDownloadText = new();

    private bool _isRestoring;

    /// <summary>The folder created for the download; null once that has succeeded.</summary>
    private string? _newSlot;

    public override void Process()
    {
        if (_isRestoring)
            return;

        var (email, password) = (Email, Password);
        Send(WithOneRetry(() => PlayFabManager.Instance.LoginWithEmail(email, password)), login =>
        {
            if (login == null)
                return;

            _isRestoring = true;
            LoadingScreen.Instance.StartLoading();
            Continue(PlayFabManager.Instance.GetAccountInfo(), result => FindOrDownloadSlot(result?.AccountInfo));
        });
    }

    protected override void OnDestroyed() => RemoveNewSlot();

    protected override void OnFailed(Exception failure)
    {
        switch (PlayFabCustomError.CodeOf(failure))
        {
            case PlayFabErrorCode.AccountNotFound:
                _emailError.Value = _emailNotLinkedError.Text;
                break;
            case PlayFabErrorCode.InvalidEmailOrPassword:
                _passwordError.Value = _wrongCredentialsError.Text;
                break;
            default:
                Report(failure);
                break;
        }
    }

    /// <summary>Runs the next step with the request's result. A failure of either interrupts the restore.</summary>
    private void Continue<T>(Observable<T> request, Action<T> step) => request.Do(onNext: step).OnOutcome(static _ => { }, failure =>
    {
        Interrupt();
        Report(failure);
    }).AddTo(this);

    private void FindOrDownloadSlot(UserAccountInfo? account)
    {
        if (account?.CustomIdInfo?.CustomId is not { Length: > 0 } customId)
        {
            Interrupt();
            ErrorManager.Instance.NotifyError(_unknownError);
            return;
        }

        var saves = SaveManager.Instance;
        if (saves.GetSaveFilesPaths().Where(slot => _credentialSavedData.ReadCustomId(slot) == customId).MaxBy(_credentialSavedData.ReadIsAccountLinked) is { } existing)
        {
            // Only a linked slot is compared with its cloud copy when it loads.
            if (!_credentialSavedData.ReadIsAccountLinked(existing))
                _credentialSavedData.WriteFromAccountInfo(existing, account);
            _isRestoring = false;
            saves.LoadFromFullDirectory(existing);
            return;
        }

        var newSlot = _newSlot = saves.GenerateNewSaveSlot(saves.CurrentSaveDirectory is { Length: > 0 } root ? root : SaveManager.DefaultSaveDirectory);
        _credentialSavedData.WriteFromAccountInfo(newSlot, account);
        _cloudSavedData.MarkAsEmpty(newSlot);
        Backdate(newSlot);
        Continue(_cloudSavedData.DownloadFromTheCloud(newSlot, force: true), result => OnDownloaded(newSlot, result));
    }

    /// <summary>If the game is killed during the download, the next start continues another slot, if there is one.</summary>
    private static void Backdate(string slot)
    {
        var longAgo = new DateTime(2000, 1, 1, 12, 0, 0, DateTimeKind.Utc);
        foreach (var file in Directory.GetFiles(slot))
            File.SetLastWriteTimeUtc(file, longAgo);
        Directory.SetLastWriteTimeUtc(slot, longAgo);
    }

    private void OnDownloaded(string slot, CloudSaveDownloadResult result)
    {
        if (result.Success)
        {
            (_newSlot, _isRestoring) = (null, false);
            _successEvent.OnNext(default);
            SaveManager.Instance.LoadFromFullDirectory(slot, createIfNotExisting: false, skipCloudSaveCheck: true);
            return;
        }

        Interrupt();
        if (!_alreadyHandledErrorStatus.Contains(result.Status))
            ErrorManager.Instance.NotifyError(
                new BasicError(ErrorDuringDownloadCode, _errorDuringDownloadText.Replace("#ERROR", result.Status.ToString()), ShowContactSupport: true));
    }

    private void Interrupt()
    {
        _isRestoring = false;
        RemoveNewSlot();
        LoadingScreen.Instance.StopLoading();
        PlayFabManager.Instance.Logout();
    }

    /// <summary>Also reloads the current slot's credentials, which the download replaced with the new folder's.</summary>
    private void RemoveNewSlot()
    {
        if (_newSlot == null)
            return;

        if (_cloudSavedData.IsInitialized())
            _credentialSavedData.Load(_cloudSavedData.GetCurrentSaveDirectory());
        else
            _credentialSavedData.Unload();
        FileUtils.DeleteFolderAndItsContentIfExisting(_newSlot);
        _newSlot = null;
    }
}
