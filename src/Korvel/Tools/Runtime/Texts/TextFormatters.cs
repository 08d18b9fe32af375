namespace Tools;

public sealed class AppendGameTextFormatter : TextFormatter
{
    [Authored] private GameText _text = new();

    public override string ProcessString(string text) => text + _text;
}

/// <summary>Applies several formatters in order.</summary>
public sealed class CombinedTextFormatters : TextFormatter
{
    [Authored] private TextFormatter[] _formatters = [];

    public override string ProcessString(string text) => _formatters.Format(text);
}

/// <summary>Replaces the text with a placeholder, so that the player has to rely on its audio.</summary>
public sealed class HideTextFormatter : TextFormatter
{
    [Authored] private string _placeHolder = "";
    [Authored] private bool _dontHideIfHearingImpaired;

    public override string ProcessString(string text) =>
        _dontHideIfHearingImpaired && AccessibilityOptions.Instance.HearingImpairedMode.Value ? text : _placeHolder;
}

/// <summary>Formats the numbers in a text in the device's culture.</summary>
public sealed class NumberTextFormatter : TextFormatter
{
    /// <summary>Leaves the numbers in tags alone.</summary>
    [Authored] private bool _preventReplaceInBalises = true;

    public override string ProcessString(string text) => StringUtils.FormatNumbersToCurrentCulture(text, _preventReplaceInBalises);
}

/// <summary>Adds a page that lists names.</summary>
public sealed class StringArrayAppendFormatter : TextFormatter
{
    [Authored] private StringArrayDataHolder _data = null!;
    [Authored] private bool _sort;

    public override string ProcessString(string text)
    {
        IEnumerable<string> names = _data.Value;
        if (_sort)
            names = names.Order(StringComparer.Create(Culture.Device, ignoreCase: false));
        return $"{text}<page>{string.Join(", ", names)}";
    }
}

public sealed class UpperCaseTextFormatter : TextFormatter
{
    public override string ProcessString(string text) => text.ToUpperInvariant();
}
