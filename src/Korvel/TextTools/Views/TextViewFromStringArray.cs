using System.Text;
using Tools;

namespace TextTools;

/// <summary>Lists strings one per line. Several of these with the same column count split a long list into columns.</summary>
public sealed class TextViewFromStringArray : BasicText
{
    [Authored] private StringArrayDataHolder _stringArray = null!;
    [Authored] private bool _alphabeticalOrder = true;
    [Authored] private Optional<TextFormatter> _formatter;

    /// <summary>The zero-based column to show; if unset, the whole list is shown.</summary>
    [Authored] private Optional<int> _columnIndex;
    [Authored] private Optional<int> _nColumns;

    public string GetText()
    {
        IEnumerable<string> names = _stringArray.Value;
        if (_alphabeticalOrder)
            names = names.Order(StringComparer.Create(Culture.Device, ignoreCase: false));

        var text = new StringBuilder();
        foreach (var name in names.Where((_, i) => ShouldInclude(i)))
            text.Append(_formatter.Enabled ? _formatter.Value.ProcessString(name) : name).Append('\n');
        return text.ToString();
    }

    protected override void OnStarted() => SetText(GetText());

    private bool ShouldInclude(int i) => !_columnIndex.Enabled || _columnIndex.Value == _nColumns.Value switch
    {
        0 => i,
        -1 => 0,
        var columns => i % columns,
    };
}
