using Tools;

namespace UITools;

// Buttons that do one fixed thing.

/// <summary>Says the text of its nearest container aloud.</summary>
public sealed class GameTextAudioButton : BasicButton
{
    private GameTextDataContainer _data = null!;
    private AudioSource _source = null!;

    public override void ClickAction()
    {
        if (_data.Value?.Audio is { } clip)
            _source.PlayIfPossible(clip, volume: 1, stopCurrent: true);
    }

    protected override void OnCreated()
    {
        _data = this.GetAbove<GameTextDataContainer>()!;
        _source = this.GetAbove<AudioSource>()!;
    }
}
