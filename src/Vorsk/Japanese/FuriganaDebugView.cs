using Japanese;
using TextTools;

/// <summary>For authors: previews a text whose readings are written in brackets.</summary>
public sealed class FuriganaDebugView : BasicText
{
    [Authored] private string _furiganaStr = "";

    protected override void OnEnabled() => SetText(FuriganaUtils.FormatAllFurigana(_furiganaStr, true));
}
