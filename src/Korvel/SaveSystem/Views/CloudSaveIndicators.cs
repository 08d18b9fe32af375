/*
 * Gives feedback on cloud transfers through two independent icons. One follows the transfer state
 * and stays for as long as it is busy, while the other reacts to upload and download errors with a
 * single timed pulse.
 */
using Tools;
using UITools;

namespace SaveSystem;

/// <summary>Shows while the cloud copy is uploaded or downloaded.</summary>
public sealed class CloudSaveIndicatorView : WidgetWithContent
{
    private const float FadeDuration = 0.15f;

    [Authored] private Image _image = null!;
    [Authored] private Sprite _uploadSprite = null!;
    [Authored] private Sprite _importSprite = null!;
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;

    protected override void OnStarted() => _cloudSaveData.IsTransferring.Subscribe(isBusy =>
    {
        Show(isBusy);
        // IsUploading is read at the moment the busy state changes, so anything but an upload gets
        // the import sprite. The image then starts invisible, which makes each fade begin at zero.
        _image.Sprite = _cloudSaveData.IsUploading.Value ? _uploadSprite : _importSprite;
        _image.Color = ColorUtils.Invisible;
        if (isBusy)
            _image.FadeTo(1, FadeDuration);
    }).AddTo(this);
}

/// <summary>Fades in and out after a transfer has failed.</summary>
public sealed class CloudSaveErrorIndicatorView : WidgetWithContent
{
    public const float FadeDuration = 1.25f;

    [Authored] private Image _image = null!;
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;

    private Routine? _pulse;

    protected override void OnStarted()
    {
        _image.Color = ColorUtils.Invisible;
        Show(false);
        _cloudSaveData.OnUploadErrorObservable.Merge(_cloudSaveData.OnDownloadErrorObservable).Subscribe(_ =>
        {
            Show(true);
            // A pulse lasts 2.5 seconds, 1.25 each way. Without stopping the old one, its closing
            // Show(false) would hide a newer error halfway.
            _pulse?.Stop();
            _pulse = StartRoutine(Pulse());
        }).AddTo(this);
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
