namespace Tools;

/// <summary>Permutations and combinations of the characters of a string.</summary>
public static class StringOperations
{
    /// <summary>All distinct permutations of the characters.</summary>
    public static List<string> GetUniquePermutations(string input, bool excludeInput)
    {
        var (results, characters) = (new List<string>(), input.ToCharArray());
        if (input.Length > 0)
            Permute(0);
        if (excludeInput)
            results.Remove(input);
        return results;

        void Permute(int start)
        {
            if (start == characters.Length - 1)
            {
                results.Add(new string(characters));
                return;
            }

            for (var i = start; i < characters.Length; i++)
            {
                if (characters.AsSpan(start, i - start).Contains(characters[i]))
                    continue;

                (characters[start], characters[i]) = (characters[i], characters[start]);
                Permute(start + 1);
                (characters[start], characters[i]) = (characters[i], characters[start]);
            }
        }
    }

    /// <summary>All permutations, including duplicates. Empty if the predicate excludes any character of the input.</summary>
    public static List<string> PermutationsWithout(string inputString, Func<char, bool> excludePredicate) =>
        inputString.Any(excludePredicate) ? [] : [.. inputString.ToCharArray().GetPermutations().Select(order => string.Concat(order))];

    /// <summary>All non-empty subsequences of the input; at each position, those that keep the character come first.</summary>
    public static List<string> GetAllCombinationsFromRemovingCharacters(string input, bool excludeInput)
    {
        var results = new List<string>();
        Choose("", 0);
        return results;

        void Choose(string kept, int next)
        {
            if (next < input.Length)
            {
                Choose(kept + input[next], next + 1);
                Choose(kept, next + 1);
            }
            else if (kept.Length > 0 && !(excludeInput && kept.Length == input.Length))
                results.Add(kept);
        }
    }
}
