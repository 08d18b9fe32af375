using TextTools;
using Tools2D;

/// <summary>Shows the kanji for the parent's facing direction: a compass point or a side.</summary>
public sealed class JapaneseKanjiFromDirectionText : BasicText
{
    [Authored] private bool _isCardinal;

    protected override void OnStarted() => SetText(this.GetAbove<DirectionDataContainer>()!.CurrentDirection switch
    {
        Direction2D.Up => _isCardinal ? "北" : "上",
        Direction2D.Left => _isCardinal ? "西" : "左",
        Direction2D.Right => _isCardinal ? "東" : "右",
        _ => _isCardinal ? "南" : "下",
    });
}
