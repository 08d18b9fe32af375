using System.Text.RegularExpressions;
using TextTools;
using Tools;

namespace Tooltips;

/// <summary>Turns <c>&lt;tooltip key=KEY&gt;words&lt;/tooltip&gt;</c> into a link that explains the words with the text under the key.</summary>
public sealed class TooltipLinkFormatter : TextFormatter
{
    public const string LinkPrefix = "localization-";
    public const string Pattern = @"<tooltip key=([^\s>]+)>([^<]+)</tooltip>";

    [Authored] private string _tooltipStyle = "Tooltip";

    public override string ProcessString(string text) => Regex.Replace(text, Pattern, tag =>
        tag.Groups[2].Value.WithStyle(_tooltipStyle).Link(LinkPrefix + tag.Groups[1].Value));
}
