using Japanese;
using Tools;

/// <summary>Removes the furigana from a text.</summary>
public sealed class RemoveFuriganasTextFormatter : TextFormatter
{
    public override string ProcessString(string text) => FuriganaUtils.HideFormattedFurigana(text);
}
