namespace TextTools;

/// <summary>The sizes that a label was made with, to be multiplied by what the player chose.</summary>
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

/// <summary>Gives its label the size of text that the player chose: at once if it is dynamic, or else when it is next enabled.</summary>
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

    /// <summary>Larger text may still shrink as far as before, to fit its place.</summary>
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
