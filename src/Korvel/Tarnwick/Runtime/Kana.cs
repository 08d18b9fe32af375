namespace Tarnwick;

/// <summary>A text in kana that can be written in the other script or in Latin letters.</summary>
public sealed class Kana(string kana)
{
    private readonly string _kana = kana;
    private readonly KanaTools _tools = new();

    public string ToRomaji() => _tools.HiraganaToRomaji(_kana);

    public string ToHiragana() => _tools.ToHiragana(_kana);

    public string ToKatakana() => _tools.ToKatakana(_kana);
}
