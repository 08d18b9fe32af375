using TextTools;
using Tools;

/// <summary>Plays a clicked word of its label when the options keep the tooltip from playing it.</summary>
public sealed class WordLinkSpeaker : Component
{
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    private static bool IsSaidByTooltip => GameOptions.Instance.WordTooltip.Value && GameOptions.Instance.AudioWithTooltips.Value;

    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked
        .Where(static _ => !IsSaidByTooltip)
        .Subscribe(Say)
        .AddTo(this);

    private void Say(TMPLinkClickInfo click)
    {
        if (click.LinkInfo?.Id.Split(':', ',') is [[var tag], var key, ..] && _dictionaries.Get(key, tag)?.Audio is { } clip)
            this.GetAbove<AudioSource>()!.PlayIfPossible(clip, 1, stopCurrent: true);
    }
}
