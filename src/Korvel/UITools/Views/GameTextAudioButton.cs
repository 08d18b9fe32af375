/*
 * Plays the clip of whichever text the container holds at the time of the click.
 */
using Tools;

namespace UITools;

/// <summary>Plays the audio of the text in the nearest container.</summary>
public sealed class GameTextAudioButton : BasicButton
{
    private GameTextDataContainer _data = null!;
    private AudioSource _source = null!;

    public override void ClickAction()
    {
        // Without a text or a clip, the click leaves audio that is already playing alone.
        if (_data.Value?.Audio is { } clip)
            _source.PlayIfPossible(clip, volume: 1, stopCurrent: true);
    }

    protected override void OnCreated()
    {
        _data = this.GetAbove<GameTextDataContainer>()!;
        _source = this.GetAbove<AudioSource>()!;
    }
}
