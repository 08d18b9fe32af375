using TextTools;

/// <summary>Plays a clicked word of its label when the options keep the tooltip from playing it.</summary>
public sealed class WordLinkSpeaker : Component
{
    private static bool IsSaidByTooltip => GameOptions.Instance.WordTooltip.Value && GameOptions.Instance.AudioWithTooltips.Value;

    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked
        .Where(static _ => !IsSaidByTooltip)
        .Subscribe(Say)
        .AddTo(this);

    private void Say(TMPLinkClickInfo click)
    {
        if (click.LinkInfo?.Id.Split(':', ',') is [var tag and ("w" or "v" or "a"), var key, ..])
            this.Get<AudioInTextPlayer>()!.PlayAudio(tag switch { "v" => "verb", "a" => "adjective", _ => tag }, key);
    }
}
