/*
 * Turns each outcome announced by NPCGiftSaveData into a sound and, for an accepted gift, a timed
 * message. OnStarted looks up the audio source before it subscribes, because Tell uses _source
 * without a null check.
 */
using MicroMessage;
using Tools;

namespace NPCGift;

/// <summary>Shows whether a gift was accepted.</summary>
public sealed class NPCGiftFeedbackView : Component
{
    [Authored] private NPCGiftSaveData _savedData = null!;
    [Authored] private GameSound? _successSound;
    /// <summary>
    /// Handed to the message instead of _source, where playing it with stopCurrent would cut off
    /// the success sound.
    /// </summary>
    [Authored] private GameSound? _bagSound;
    [Authored] private GameSound? _failedSound;
    /// <summary>"#GIFT" and "#NPC" are replaced by the names of the item and the NPC.</summary>
    [Authored] private GameText _microMessageText = new();
    [Authored] private float _messageDisplayDurationSec = 2;
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private GameColor _messageColor = null!;

    private AudioSource _source = null!;

    protected override void OnStarted()
    {
        _source = this.Get<AudioSource>()!;
        _savedData.OnGiftDone.Subscribe(Tell).AddTo(this);
    }

    private void Tell(NPCGiftDoneEventData done)
    {
        _source.PlayGameSound(done.Accepted ? _successSound : _failedSound, stopCurrent: true);
        // A refusal is only heard: no message is created, so _bagSound stays silent too.
        if (done.Accepted)
            MicroMessageManager.Instance.Create(_microMessage)
                .SetText(_microMessageText.ToString().Replace("#GIFT", done.Gift.Item.Name).Replace("#NPC", $"{done.Gift.NPC.Name}"))
                .SetTextColor(_messageColor.Color)
                .SetSound(_bagSound)
                .Show(_messageDisplayDurationSec);
    }
}
