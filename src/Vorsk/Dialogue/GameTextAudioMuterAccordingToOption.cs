using Tools;

/// <summary>Says texts aloud by themselves, unless the player has switched that off.</summary>
public sealed class GameTextAudioMuterAccordingToOption : Component
{
    protected override void OnStarted()
    {
        var player = this.Get<GameTextAudioAutoPlayer>()!;
        GameOptions.Instance.DisableDialogueVoiceAutoPlaying.Property.Subscribe(isDisabled => player.Enabled = !isDisabled).AddTo(this);
    }
}
