using Japanese;
using TextTools;
using UITools;

// What shows the kana that the nearest container above holds.

public sealed class KanaTextView : BasicText
{
    protected override void OnStarted() => this.GetAbove<KanaDataContainer>()!.Property.Subscribe(kana => SetText(kana?.Value ?? "")).AddTo(this);
}

public sealed class KanaRomanjiView : BasicText
{
    protected override void OnStarted() =>
        this.GetAbove<KanaDataContainer>()!.Property.Subscribe(kana => SetText(kana?.GetRomanjiText() ?? "")).AddTo(this);
}

/// <summary>Shows its object, on which romaji stand, unless the player wants kana without them.</summary>
public sealed class KanaRomajiDisplayer : Component
{
    protected override void OnCreated() =>
        GameOptions.Instance.HideRomajiIndicationsForKana.Property.Subscribe(isHidden => Object.SetActive(!isHidden)).AddTo(this);
}

/// <summary>Gives the text on its object the colour of the kana's script.</summary>
public sealed class KanaTextColorApplier : Component
{
    protected override void OnCreated()
    {
        var text = this.Get<Label>()!;
        this.GetAbove<KanaDataContainer>()!.Property.Subscribe(kana =>
        {
            if (kana != null)
                text.Color = kana.IsHiragana ? ColorConstants.HiraganaColor : ColorConstants.KatakanaColor;
        }).AddTo(this);
    }
}

public sealed class KanaAudioButton : BasicButton
{
    public override void ClickAction()
    {
        if (this.GetAbove<KanaDataContainer>()!.Value is { } kana)
            KanaAudioUtils.PlayKanaSound(kana, this.GetAbove<AudioSource>()!);
    }
}
