using Tools;

/// <summary>Plays the voice of each text automatically, unless that option is off.</summary>
public sealed class GameTextAudioMuterAccordingToOption : Component
{
    protected override void OnStarted()
    {
        var player = this.Get<GameTextAudioAutoPlayer>()!;
        GameOptions.Instance.DisableDialogueVoiceAutoPlaying.Property.Subscribe(isDisabled => player.Enabled = !isDisabled).AddTo(this);
    }
}
