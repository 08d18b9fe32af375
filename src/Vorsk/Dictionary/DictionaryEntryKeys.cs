/// <summary>The keys of the words that code refers to.</summary>
public static class DictionaryEntryKeys
{
    public const string Desu = "K00001";

    /// <summary>Listed in the word table in its conjugated form.</summary>
    public const string Dehaarimasen = "K00002";

    public const string Ikimasu = "K00048";

    /// <summary>The suffix of town names.</summary>
    public const string City = "K00076";

    /// <summary>The suffix of prefecture names.</summary>
    public const string Prefecture = "K00082";

    public const string Suki = "K00111";
    public const string Oishii = "K00191";

    /// <summary>Listed in the word table in its conjugated form.</summary>
    public const string Wakarimashita = "K00203";

    /// <summary>Words that have no example sentence of their own, such as numbers.</summary>
    public static readonly IReadOnlySet<string> NoExempleSentenceWordKeys = new HashSet<string>
    {
        "K00156", "K00157", "K00158", "K00159", "K00160", "K00161", "K00162", "K00163", "K00164", "K00165", "K00166", "K00167", "K00168",
        "K00169", "K00997", "K00998", "K00999", "K01000", "K01001", "K01002", "K01003", "K01004", "K01005", "K01006", "K01020", "K01022",
    };

    public static bool HasNoMainExempleSentence(string wordKey) => NoExempleSentenceWordKeys.Contains(wordKey);
}
