/*
 * Finds the valid name with the fewest edits from a misspelt one, ignoring case, and words it as
 * the end of an error message.
 */
namespace Engine2D;

/// <summary>Suggests corrections for misspelt names.</summary>
public static class Spelling
{
    /// <summary>The end of an unknown-name message: suggests the closest valid name, if any is close enough.</summary>
    public static string Suggest(string name, IEnumerable<string> rightNames) =>
        Nearest(name, rightNames) is { } right ? $"; did you mean \"{right}\"?" : ".";

    public static string? Nearest(string name, IEnumerable<string> rightNames)
    {
        // The limit is exclusive: 5 letters allow max(2, 1) = 2 edits, so the search starts at 3;
        // 12 letters allow 4.
        var (nearest, least) = ((string?)null, Math.Max(2, name.Length / 3) + 1);
        foreach (var right in rightNames)
        {
            // The distance is at least the difference in length, so this name can't beat the best
            // one so far.
            if (Math.Abs(right.Length - name.Length) >= least)
                continue;

            var distance = Distance(name.ToLowerInvariant(), right.ToLowerInvariant());
            if (distance < least)
                (nearest, least) = (right, distance);
        }

        return nearest;
    }

    /// <summary>The edit distance: insertions, deletions, substitutions and swaps of adjacent letters.</summary>
    private static int Distance(string a, string b)
    {
        // Each cell holds the distance between the first i letters of a and the first j letters of
        // b.
        var rows = new int[a.Length + 1, b.Length + 1];
        for (var i = 0; i <= a.Length; i++)
            rows[i, 0] = i;
        for (var j = 0; j <= b.Length; j++)
            rows[0, j] = j;

        for (var i = 1; i <= a.Length; i++)
            for (var j = 1; j <= b.Length; j++)
            {
                var changed = rows[i - 1, j - 1] + (a[i - 1] == b[j - 1] ? 0 : 1);
                rows[i, j] = Math.Min(changed, Math.Min(rows[i - 1, j], rows[i, j - 1]) + 1);
                // A swap costs one edit: "doro" is 1 from "door", not 2.
                if (i > 1 && j > 1 && a[i - 1] == b[j - 2] && a[i - 2] == b[j - 1])
                    rows[i, j] = Math.Min(rows[i, j], rows[i - 2, j - 2] + 1);
            }

        return rows[a.Length, b.Length];
    }
}
