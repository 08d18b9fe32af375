using Tools;

namespace Japanese;

/// <summary>A word that can be shown, read, heard and understood.</summary>
public interface IJapaneseWordWithMeaning : IGameText, IMeaning
{
    string Reading { get; }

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

/// <summary>Tells whether a kana has another sound than usual here.</summary>
public interface IExceptionInKanaPronunciation
{
    /// <summary>True where は is pronounced wa.</summary>
    bool IsHaException();

    /// <summary>True where へ is pronounced e.</summary>
    bool IsHeException();
}
