using Japanese;

namespace Tools.Voices;

/// <summary>A piece of a line: how it is written, and how it sounds, in kana.</summary>
internal sealed record Piece(string Written, string Spoken)
{
    /// <summary>Handles は, へ and other words whose pronunciation differs from their spelling.</summary>
    public static Piece Of(string written, string reading)
    {
        var spoken = reading;
        if (WordPronunciationExceptions.IsHeException(written))
            spoken = "え";
        else if (WordPronunciationExceptions.IsHaException(written))
            spoken = reading.Contains("では") ? reading.Replace("では", "でわ") : reading[..^1] + "わ";
        return new Piece(written, spoken);
    }
}

/// <summary>Something to be said in one clip.</summary>
/// <param name="Clip">The clip's content path.</param>
internal sealed record Line(string Clip, Voice Voice, Piece[] Pieces)
{
    public string Written => string.Concat(Pieces.Select(static piece => piece.Written));

    public string Spoken => string.Concat(Pieces.Select(static piece => piece.Spoken));

    /// <summary>The number of morae: one for each kana, except small kana that modify the previous one.</summary>
    public int Beats => Spoken.Count(static kana => kana.IsKana() && (!kana.IsSmallKana() || kana is 'っ' or 'ッ'));
}
