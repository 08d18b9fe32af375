using Tooltips;

/// <summary>Keeps its tooltip silent while the player has switched the sound of tooltips off.</summary>
public sealed class TooltipAudioMuterAccordingToOption : Component
{
    protected override void OnCreated()
    {
        var sound = this.Get<TooltipSoundHandler>()!;
        GameOptions.Instance.AudioWithTooltips.Property.Subscribe(isOn => sound.Enabled = isOn).AddTo(this);
    }
}
