using Tools;

namespace TextTools;

/// <summary>Appends an inline sprite to a text.</summary>
public sealed class AppendEmojiTextFormatter : TextFormatter
{
    [Authored] private string _emojiName = "";
    [Authored] private float _verticalOffset;
    [Authored] private float _size = 1;
    [Authored] private float _spacing;

    public override string ProcessString(string text) =>
        text + SpriteUtils.GetSprite(_emojiName).Space(_spacing, before: true).Size(_size).VOffset(_verticalOffset);
}

/// <summary>Strips all tags.</summary>
public sealed class RemoveAllStylesTextFormatter : TextFormatter
{
    public override string ProcessString(string text) => text.WithoutBBCode();
}

/// <summary>Shows a text in one of the named styles.</summary>
public sealed class StyleTextFormatter : TextFormatter
{
    [Authored] private string _style = "";
    [Authored] private bool _removeAllPreviousStyles;

    public override string ProcessString(string text) =>
        (_removeAllPreviousStyles ? text.RemoveAllStyles() : text).WithStyle(_style);
}

/// <summary>Wraps a whole text in an animation tag.</summary>
public sealed class TextAnimationFormatter : TextFormatter
{
    [Authored] private TextAnimationData _animation = null!;

    public override string ProcessString(string text) => $"<{Balises.AnimationTag}={_animation.Key}>{text}</{Balises.AnimationTag}>";
}
