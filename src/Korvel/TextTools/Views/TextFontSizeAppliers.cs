namespace TextTools;

/// <summary>A label's authored font sizes, to be multiplied by the text size option.</summary>
internal readonly struct AuthoredFontSize(Label text)
{
    private readonly float _defaultFontSize = text.FontSize;
    private readonly float _defaultMinFontSize = text.SmallestSize;

    public void Apply(float multiplier, float smallestMultiplier)
    {
        text.FontSize = _defaultFontSize * multiplier;
        text.SizeFactor = multiplier;
        text.SmallestSize = _defaultMinFontSize * smallestMultiplier;
    }
}

/// <summary>Applies the text size option to its label: immediately if dynamic, otherwise when it is next enabled.</summary>
public sealed class TextFontSizeApplier : Component
{
    [Authored] private bool _isDynamic;

    private AuthoredFontSize _size;

    protected override void OnCreated() => _size = new AuthoredFontSize(this.Get<Label>()!);

    protected override void OnEnabled()
    {
        if (_isDynamic)
            TextFontOptions.Instance.FontSizeMultiplierProperty.Subscribe(Apply).AddToEnabled(this);
        else
            Apply(TextFontOptions.Instance.TextFontSizeMultiplier);
    }

    /// <summary>The minimum size is never increased, so that enlarged text can still shrink to fit.</summary>
    private void Apply(float multiplier) => _size.Apply(multiplier, Math.Min(multiplier, 1));
}

/// <summary>Shows an example of one of the sizes that the player can choose.</summary>
public sealed class TextFontSizeOptionExampleApplier : Component
{
    [Authored] private TextFontOptions.Size _size;

    private AuthoredFontSize _authored;

    protected override void OnCreated() => _authored = new AuthoredFontSize(this.Get<Label>()!);

    protected override void OnEnabled()
    {
        var multiplier = TextFontOptions.GetFontSizeMultiplier(_size);
        _authored.Apply(multiplier, multiplier);
    }
}
