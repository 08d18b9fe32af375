/*
 * Listens to the answers published by the dialogue above it and picks the sound from the status
 * submitted with each one.
 */
using Tools;

namespace Dialogue.Views;

/// <summary>Plays a sound for right and wrong answers.</summary>
public sealed class DialogueAnswerSoundHandler : Component
{
    [Authored] private GameSound? _correctSound;
    [Authored] private GameSound? _wrongSound;

    private AudioSource _audioSource = null!;

    protected override void OnCreated() => _audioSource = this.Get<AudioSource>()!;

    protected override void OnStarted() =>
        this.GetAbove<DialogueDataContainer>()!.OnDialogueAnswer.Subscribe(given => Play(given.Status)).AddTo(this);

    private void Play(DialogueAnswerStatus status)
    {
        // Default is neither right nor wrong and stays silent; a status other than Default and
        // Correct gets the wrong sound.
        if (status != DialogueAnswerStatus.Default)
            _audioSource.PlayGameSound(status == DialogueAnswerStatus.Correct ? _correctSound : _wrongSound, stopCurrent: true);
    }
}
