using Japanese;
using TextTools;
using Tools;

/// <summary>Takes the readings above the kanji away.</summary>
public sealed class RemoveFuriganasTextFormatter : TextFormatter
{
    public override string ProcessString(string text) => FuriganaUtils.HideFormattedFurigana(text);
}
