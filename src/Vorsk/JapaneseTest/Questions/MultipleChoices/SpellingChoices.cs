using Japanese;
using Tools;

/// <summary>Gathers different spellings around the right one.</summary>
internal sealed class SpellingChoices(string word)
{
    private const int MaxAttempts = 50;

    private readonly List<string> _choices = [word];

    /// <summary>Draws until there are enough choices, or until that seems impossible.</summary>
    public SpellingChoices Draw(int count, Func<string> draw)
    {
        for (var attempts = 0; _choices.Count < count && attempts < MaxAttempts; attempts++)
            if (draw() is var spelling && !_choices.Contains(spelling) && IsPronounceable(spelling, word))
                _choices.Add(spelling);
        return this;
    }

    public string[] ToArray()
    {
        _choices.Shuffle();
        return [.. _choices];
    }

    /// <summary>
    /// No learner would fall for a spelling with ん at its beginning, with a small kana that has nothing to join, or with を.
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
