/*
 * Listens to discoveries from its start until the component is destroyed, and passes each key to
 * Tell, which creates the toasts. Secrets that are loaded from a save do not emit, so they are not
 * announced again.
 */
using MicroMessage;
using Tools;

namespace Secrets;

/// <summary>Announces a found secret with a toast, followed by a second toast with its <see cref="SecretData.Remark"/>.</summary>
public sealed class SecretDiscoveredFeedbackView : Component
{
    private const float DurationSec = 1.5f;
    private const float RemarkDurationSec = 5;

    [Authored] private GameText _messageText = new();
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;
    [Authored] private GameSound? _featureUnlockedSound;
    [Authored] private Color _color;
    [Authored] private Lazy<SecretDataList> _secrets = null!;
    [Authored] private MicroMessageBlueprint _remarkMessage = null!;

    protected override void OnStarted() => _secretSavedData.OnSecretDiscovered.Subscribe(Tell).AddTo(this);

    private void Tell(string key)
    {
        MicroMessageManager.Instance.Create(_microMessage).SetText(_messageText).SetTextColor(_color).SetSound(_featureUnlockedSound).Show(DurationSec);
        // The stream carries only a key, so the secret is looked up in the list; a key without an
        // entry gets just the first toast.
        if (_secrets.Value.Get(key) is { } secret)
            MicroMessageManager.Instance.Create(_remarkMessage).SetText(secret.Remark).SetTextColor(_color).Show(RemarkDurationSec);
    }
}
