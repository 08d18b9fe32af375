using System.Text.RegularExpressions;
using Tools;
using SpriteUtils = TextTools.SpriteUtils;

/// <summary>
/// Makes a text clickable to play audio: "&lt;audio=w:K00014&gt;water&lt;/audio&gt;". The label's <see cref="AudioInTextPlayer"/> plays it.
/// </summary>
public sealed partial class AudioInTextFormatter : TextFormatter
{
    public const string Pattern = @"<audio=(.*?)>(.*?)<\/audio>";

    public static readonly string Replacement = $"<link=audio:$1>$2 {SpriteUtils.GetSprite("Speaker", Color.Black)}</link>";

    public override string ProcessString(string text) => AudioTag().Replace(text, Replacement);

    [GeneratedRegex(Pattern)]
    private static partial Regex AudioTag();
}
