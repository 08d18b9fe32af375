using Japanese;

/// <summary>The first kana of a typed text that differs from the answer. It tells which habit of writing romaji caused it.</summary>
public sealed class TypingSlip
{
    private const string NRow = "なにぬねの";
    private const string VowelsAndY = "aiueoy";
    private const char SmallTsu = 'っ';

    /// <summary>Stands after the last kana of a submitted text.</summary>
    private const char End = '。';

    private readonly string _answer;
    private readonly int _place;

    /// <summary>What was typed there and what was wanted, in hiragana.</summary>
    private readonly char _typed, _wanted;

    private readonly string[] _letters;

    private TypingSlip(string typed, string answer, int place)
    {
        (_answer, _place, _letters) = (answer, place, answer.GetTypedLetters());
        (_typed, _wanted) = (ToHiragana(typed, place), ToHiragana(answer, place));
        IsAllThatIsWrong = typed[(place + 1)..] == answer[(place + 1)..];
    }

    /// <summary>The wanted kana, together with those that are typed with it.</summary>
    public string Kana => _answer[Syllable];

    /// <summary>The keys that write <see cref="Kana"/>.</summary>
    public string Keys => string.Join(' ', Letters.AsEnumerable());

    /// <summary>The romaji of what was typed.</summary>
    public string Sound => _typed.ToString().GetRomanji();

    /// <summary>"nn" became ん, so the n of the next kana is missing: konnichiha gives こんいちは.</summary>
    public bool IsNMissingAfterSyllabicN => IsAfter('ん') && NRow.Contains(_wanted) && Letters == "n" + Sound;

    /// <summary>A single n before a vowel or y became part of the next kana: kinyoubi gives きにょうび.</summary>
    public bool IsSyllabicNTypedOnce =>
        _wanted == 'ん' && NRow.Contains(_typed) && _place + 1 < _answer.Length && VowelsAndY.Contains(_letters[_place + 1][0]);

    /// <summary>ん was spelt m, as before b and p in some books: shimbun gives しmぶん.</summary>
    public bool IsSyllabicNSpeltM => (_typed, _wanted) is ('m', 'ん');

    /// <summary>The vowel is long, but is lengthened with another kana: きのお for きのう, コオヒイ for コーヒー.</summary>
    public bool IsLongVowelSpeltOtherwise => WaysToLengthen.Contains(_typed) && WaysToLengthen.Contains(_wanted);

    /// <summary>The kana that lengthens the vowel was left out: おばさん for おばあさん, ありがと for ありがとう.</summary>
    public bool IsLongVowelShort => WaysToLengthen.Contains(_wanted) && _typed == (_place + 1 < _answer.Length ? ToHiragana(_answer, _place + 1) : End);

    /// <summary>A small kana was typed by itself, and so became a large one: "chiya" writes ちや, not ちゃ.</summary>
    public bool IsSmallKanaLarge => _wanted.IsSmallKana() && JapaneseConstants.GetRelatedDakuten(_typed)?.Contains(_wanted) == true;

    /// <summary>"ti" writes チ, not ティ.</summary>
    public bool IsSmallVowelMissing => (_typed, _wanted) is ('ち', 'て') or ('ぢ', 'で') && Kana.Length > 1;

    /// <summary>Two kana have the same sound, as は and わ in こんにちは. In はな and 歯 they differ.</summary>
    public bool IsSpeltAsItSounds => (_typed, _wanted) is ('お', 'を') or ('ず', 'づ') or ('じ', 'ぢ')
        || (_typed, _wanted) is ('わ', 'は') && _place > 0 && WordPronunciationExceptions.IsHaException(_answer);

    /// <summary>The word is complete, and nothing else is wrong.</summary>
    public bool IsAllThatIsWrong { get; }

    private string Letters => string.Concat(_letters[Syllable]);

    private Range Syllable
    {
        get
        {
            var start = _place > 0 && IsJoined(_place) ? _place - 1 : _place;
            var end = start + (ToHiragana(_answer, start) == SmallTsu ? 2 : 1);
            return start..(end < _answer.Length && IsJoined(end) ? end + 1 : Math.Min(end, _answer.Length));
        }
    }

    /// <summary>The kana that can lengthen the vowel before this place. With the あ of ではありません and じゃありません another word begins.</summary>
    private string WaysToLengthen => _place == 0 || _answer.AsSpan(_place).StartsWith("ありません") ? "" : _letters[_place - 1][^1] switch
    {
        'a' => "あー",
        'i' => "いー",
        'u' => "うー",
        'e' => "えいー",
        'o' => "おうー",
        _ => "",
    };

    /// <summary>Compares with the right answer that is most like the text. Null if the text is right so far, or its next kana unfinished.</summary>
    /// <param name="isSubmitted">The text is complete, so it may also end too early.</param>
    public static TypingSlip? Find(string typed, string[] answers, bool isSubmitted)
    {
        var answer = answers.MaxBy(answer => CountRight(typed, answer)) ?? "";
        var place = CountRight(typed, answer);
        if (isSubmitted && place == typed.Length)
            typed += End;
        var isFinished = typed.AsSpan(Math.Min(place, typed.Length)).ContainsAnyExceptInRange('a', 'z');
        return isFinished && place < answer.Length ? new TypingSlip(typed, answer, place) : null;
    }

    private static int CountRight(string typed, string answer) => typed.AsSpan().CommonPrefixLength(answer);

    private static char ToHiragana(string text, int place) => text.Substring(place, 1).ConvertKatakanaToHiragana()[0];

    private bool IsJoined(int place) => JapaneseConstants.JoinedSmallKana.Contains(_answer[place]);

    private bool IsAfter(char kana) => _place > 0 && ToHiragana(_answer, _place - 1) == kana;
}
