using Tools;

/// <summary>A kanji as the player knows it: without readings until it is discovered.</summary>
public sealed class KanjiModel(KanjiEntry kanjiEntry, KanjiReadingEntry[]? readings, bool isUnlocked)
{
    public KanjiEntry KanjiEntry { get; } = kanjiEntry;

    public KanjiReadingEntry[] Readings { get; } = readings ?? [];

    public bool IsUnlocked { get; } = isUnlocked;
}

/// <summary>The kanji that a popup shows.</summary>
public sealed class KanjiModelVariable : ReactiveVariable<KanjiModel?>;
