namespace RPG2D.Views;

/// <summary>Sets the pitch of the audio source on its object to the speaker's; unchanged while there is no speaker.</summary>
public sealed class NPCAudioPitchSetter : Component
{
    private AudioSource? _audioSource;

    protected override void OnCreated() => _audioSource = this.Get<AudioSource>();

    protected override void OnStarted() => this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc =>
    {
        if (npc != null && _audioSource != null)
            _audioSource.Pitch = npc.Pitch;
    }).AddTo(this);
}
