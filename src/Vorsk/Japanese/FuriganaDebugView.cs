using Japanese;
using MVVM;
using TextTools;

// What shows the kana or kanji that the nearest container above holds.

/// <summary>Shows an author how a text with readings in brackets will look.</summary>
public sealed class FuriganaDebugView : BasicText
{
    [Authored] private string _furiganaStr = "";

    protected override void OnEnabled() => SetText(FuriganaUtils.FormatAllFurigana(_furiganaStr, true));
}
