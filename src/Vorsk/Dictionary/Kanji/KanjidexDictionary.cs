using Tools;

/// <summary>All kanji, keyed by their character. Rebuilt at start-up and when the language changes.</summary>
public sealed class KanjidexDictionary : DictionaryVariable<string, KanjiEntry>
{
    public KanjiEntry? Get(char kanji) => Value.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(new(in kanji), out var entry) ? entry : null;
}
