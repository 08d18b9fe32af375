using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Tools;

/// <summary>The entries of a table by key. Each is made when it is first read, because most texts are never read in a run.</summary>
/// <param name="rows">The index of each row by its key.</param>
/// <param name="make">Makes the entry of a row, or null when the row is left out.</param>
internal sealed class EntriesOnDemand(Dictionary<string, int> rows, Func<int, object?> make) : IReadOnlyDictionary<string, object>
{
    private static readonly object LeftOut = new();

    private readonly object?[] _entries = new object?[rows.Count];

    public IEnumerable<string> Keys => this.Select(static entry => entry.Key);

    public IEnumerable<object> Values => this.Select(static entry => entry.Value);

    public int Count => Keys.Count();

    public object this[string key] => TryGetValue(key, out var entry) ? entry : throw new KeyNotFoundException($"There is no entry \"{key}\".");

    public bool ContainsKey(string key) => TryGetValue(key, out _);

    public bool TryGetValue(string key, [MaybeNullWhen(false)] out object value)
    {
        value = rows.TryGetValue(key, out var row) ? _entries[row] ??= make(row) ?? LeftOut : LeftOut;
        return value != LeftOut;
    }

    public IEnumerator<KeyValuePair<string, object>> GetEnumerator()
    {
        foreach (var key in rows.Keys)
            if (TryGetValue(key, out var entry))
                yield return new(key, entry);
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
