using System.Text.RegularExpressions;
using Tools;
using SpriteUtils = TextTools.SpriteUtils;

/// <summary>Lets a text be heard by a click: "&lt;audio=w:K00014&gt;water&lt;/audio&gt;". The <see cref="AudioInTextPlayer"/> of the label speaks.</summary>
public sealed partial class AudioInTextFormatter : TextFormatter
{
    public const string Pattern = @"<audio=(.*?)>(.*?)<\/audio>";

    public static readonly string Replacement = $"<link=audio:$1>$2 {SpriteUtils.GetSprite("Speaker", Color.Black)}</link>";

    public override string ProcessString(string text) => AudioTag().Replace(text, Replacement);

    [GeneratedRegex(Pattern)]
    private static partial Regex AudioTag();
}
