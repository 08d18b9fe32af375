namespace TextTools;

/// <summary>Base of the components that set the text of the <see cref="Label"/> on their object.</summary>
public abstract class BasicText : Component
{
    protected Label _text = null!;

    /// <summary>The label's authored colour.</summary>
    public Color DefaultColor { get; private set; }

    /// <summary>Shows a text with tags.</summary>
    public void SetText(string text) => _text.Text = text;

    public void SetColor(Color color) => _text.Color = color;

    public Color GetColor() => _text.Color;

    public void ResetColorToDefault() => SetColor(DefaultColor);

    public void SetLocalPosition(Vector2 position)
    {
        Transform.LocalPosition = position;
        Transform.LocalDepth = 0;
    }

    /// <summary>Sets the label to bold or normal, replacing any other font style.</summary>
    public void SetBold(bool bold) => _text.FontStyle = bold ? FontStyle.Bold : FontStyle.Normal;

    public void SetFontSize(int size) => _text.FontSize = size;

    protected override void OnCreated()
    {
        _text = this.Get<Label>()!;
        DefaultColor = _text.Color;
    }
}
