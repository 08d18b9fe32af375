using TextTools;
using Tools;

/// <summary>Marks a text as a link that leaves the game.</summary>
public sealed class ExternalWebsiteTextFormatter : TextFormatter
{
    [Authored] private GameText _externalWebsiteText = new();
    [Authored] private string _style = "Website";

    public override string ProcessString(string text) => $"{text} ( {_externalWebsiteText} )".WithStyle(_style);
}
