using Tools;

namespace Japanese;

/// <summary>A word with its text, reading, audio and meaning.</summary>
public interface IJapaneseWordWithMeaning : IGameText, IMeaning
{
    string Reading { get; }

    /// <summary>All right readings, <see cref="Reading"/> first.</summary>
    string[] Readings => [Reading];

    string Word { get; }

    /// <summary>The word with its readings in brackets; see <see cref="FuriganaUtils"/>.</summary>
    string Furigana { get; }

    string ToDisplayString(bool withFurigana, bool withColor);

    bool HasKanji() => Reading != Word;
}

/// <summary>Something that is about one word, such as a question.</summary>
public interface IJapaneseWordRelated
{
    IJapaneseWordWithMeaning JapaneseWord { get; }
}

public interface IReading
{
    string Reading { get; }
}

/// <summary>Says whether は or へ has its exceptional pronunciation in this word.</summary>
public interface IExceptionInKanaPronunciation
{
    /// <summary>True where は is pronounced wa.</summary>
    bool IsHaException();

    /// <summary>True where へ is pronounced e.</summary>
    bool IsHeException();
}
