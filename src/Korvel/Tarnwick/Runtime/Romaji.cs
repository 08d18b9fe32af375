namespace Tarnwick;

/// <summary>A text in Latin letters that can be written in kana.</summary>
public sealed class Romaji(string romaji)
{
    private readonly string _romaji = romaji;
    private readonly KanaTools _tools = new();
    private bool _ime;

    /// <summary>After this call, texts that already contain kana are converted too, whatever <paramref name="mode"/> is.</summary>
    public Romaji UseImeMode(bool mode)
    {
        _tools.UseIme(mode);
        _ime = true;
        return this;
    }

    public Romaji UseObsoleteKana(bool mode)
    {
        _tools.UseObsoleteKana(mode);
        return this;
    }

    public string ToHiragana() => _ime ? _tools.RomajiToHiragana(_romaji) : _tools.ToHiragana(_romaji);

    public string ToKatakana() => _ime ? KanaTools.HiraganaToKatakana(_tools.RomajiToHiragana(_romaji)) : _tools.ToKatakana(_romaji);
}
