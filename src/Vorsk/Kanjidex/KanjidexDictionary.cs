using Tools;

/// <summary>The kanji of the game, each under itself. The start-up and every change of language fill it anew.</summary>
public sealed class KanjidexDictionary : DictionaryVariable<string, KanjiEntry>
{
    public KanjiEntry? Get(char kanji) => Value.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(new(in kanji), out var entry) ? entry : null;
}
