using Japanese;
using Localization;
using MVVM;
using TextTools;
using Tools;
using UITools;

// Views of the kana in the nearest parent container.

public sealed class KanaTextView : ContainerTextView<Kana>
{
    protected override string GetText(Kana kana) => kana.Value;
}

/// <summary>Shows the kana, optionally in the colour of its script and with icons for what a click does.</summary>
public sealed class KanaView : ContainerTextView<Kana>
{
    [Authored] private bool _withColor;
    [Authored] private bool _withSpeaker;
    [Authored] private bool _withCalligraphy;

    protected override string GetText(Kana kana)
    {
        var color = _withColor ? kana.GetScriptColor() : DefaultColor;
        var text = _withColor ? kana.Value.Color(color) : kana.Value;
        text = _withSpeaker ? text.WithSpeaker(color) : text;
        return _withCalligraphy ? text.WithCalligraphy(color) : text;
    }
}

public sealed class KanaRomanjiView : ContainerTextView<Kana>
{
    /// <summary>Leaves out the alternative spelling, where there is no room for it.</summary>
    [Authored] private bool _isShort;

    /// <summary>All spellings of the kana. A small one is called so, because other letters type it: "small ya".</summary>
    public static string Describe(Kana kana) => kana.Value is [var character] && character.IsSmallKana()
        ? new LocalizedString("Kana/Small").Replace("#VALUE", new Kana(kana.Value.ConvertKatakanaToHiragana()).GetRomanji())
        : kana.GetRomanjiText();

    protected override string GetText(Kana kana) => _isShort ? kana.GetRomanji() : Describe(kana);
}

public sealed class KanaStrokeCountView : ContainerTextView<Kana>
{
    public const string StrokeLocalizationKey = "Strokes: #VALUE";

    protected override string GetText(Kana kana) => new LocalizedString(StrokeLocalizationKey).Replace("#VALUE", $"{kana.GetStrokes()}");
}

/// <summary>Shows its object, which holds the romaji, unless the option hides romaji.</summary>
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
        this.ListenAbove<Kana>().Subscribe(kana =>
        {
            if (kana != null)
                text.Color = kana.GetScriptColor();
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

/// <summary>Plays the sound of the kana in the label on its object.</summary>
public sealed class KanaSoundFromTextButton : BasicButton
{
    public override void ClickAction() => KanaAudioUtils.PlayKanaSound(new Kana(this.Get<Label>()!.Text.WithoutBBCode()), this.GetAbove<AudioSource>()!);
}
