namespace Tools;

/// <summary>Stops its audio source when a text with its own audio is set.</summary>
public sealed class AudioStopperAccordingToGameText : Component
{
    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        this.Get<GameTextDataContainer>()!.Property
            .Where(text => text?.Audio != null)
            .Subscribe(_ => source.Stop())
            .AddTo(this);
    }
}
