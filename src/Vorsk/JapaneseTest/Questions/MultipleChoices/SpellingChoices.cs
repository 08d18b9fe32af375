using Japanese;
using Tools;

/// <summary>Collects distinct spellings, including the correct one.</summary>
/// <param name="unfit">Spellings that would be right too.</param>
internal sealed class SpellingChoices(string word, HashSet<string>? unfit = null)
{
    private const int MaxAttempts = 50;

    private readonly List<string> _choices = [word];

    /// <summary>Calls <paramref name="draw"/> until there are enough choices or the attempts run out.</summary>
    public SpellingChoices Draw(int count, Func<string> draw)
    {
        for (var attempts = 0; _choices.Count < count && attempts < MaxAttempts; attempts++)
            if (draw() is var spelling && !_choices.Contains(spelling) && unfit?.Contains(spelling) != true && IsPronounceable(spelling, word))
                _choices.Add(spelling);
        return this;
    }

    public string[] ToArray()
    {
        _choices.Shuffle();
        return [.. _choices];
    }

    /// <summary>
    /// Rejects implausible spellings: ん or ー at the start, っ at the end, a small kana that can't join the previous one, or an added を.
    /// </summary>
    public static bool IsPronounceable(string spelling, string word)
    {
        if (spelling[0] is 'ん' or 'ン' or 'ー' || spelling[^1] is 'っ' or 'ッ' || spelling.Contains('を') && !word.Contains('を'))
            return false;

        for (var i = 0; i < spelling.Length; i++)
            if (spelling[i].IsSmallKana() && (i == 0 || spelling[i - 1].IsSmallKana() || !CanJoin(spelling[i], spelling[i - 1])))
                return false;

        return true;

        bool CanJoin(char small, char before) => small switch
        {
            'っ' or 'ッ' => true,
            'ゃ' or 'ゅ' or 'ょ' => "きしちにひみりぎじぢびぴ".Contains(before),
            'ャ' or 'ュ' or 'ョ' => "キシチニヒミリギジヂビピ".Contains(before),
            _ => word.Contains($"{before}{small}"),
        };
    }
}
